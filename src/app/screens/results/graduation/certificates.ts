/*
 * Turns the two lists in a certificate kind's record, those held and those accepted, into rows of
 * one shape that a single card can draw. Missing lists give no rows. How a result reads depends on
 * the certificate's method: pass or fail, levels, or a range of scores.
 */
import type { OutputStandardStatus, RequiredCertificate } from '@/network/records/results';

/**
 * Judged by the kind and not by each certificate, so all rows of one list agree on whether they
 * show a language.
 */
const isLanguage = ({ maLoaiChungChi }: OutputStandardStatus) => maLoaiChungChi === 'NN';

export type CertificateRow = {
  ten: string;
  /** The language, or the certificate's code. */
  ngoaiNgu?: string;
  /**
   * Pairs of label and value, in the order in which the card shows them.
   */
  lines: [label: string, value: string | number][];
  /** What counts most: the level that the student reached, or the least that is asked for. */
  result?: [label: string, value: string | number];
};

/** The certificates that the student holds. */
export const listCCMe = (kind: OutputStandardStatus): CertificateRow[] =>
  (kind.chungChiDaDat ?? []).map(({ chungChi, maChungChi, ngayCap, ngayHetHan, donViCap, diem }) => {
    const name = chungChi?.loaiChungChi?.ten || '--';
    // For a language certificate without a code this is '--', which still shows in the title and
    // the badge. For other kinds it is undefined and the title is the name alone.
    const code = isLanguage(kind) ? maChungChi || '--' : undefined;
    // A certificate that is only passed or failed reads 'Đạt' whatever `diem` holds; for the
    // others a missing score, or one of 0, reads '--'.
    return {
      ten: code ? `${name} - ${code}` : name,
      ngoaiNgu: code,
      lines: [
        ['Ngày cấp', ngayCap || '--'],
        ['Thời hạn CC', chungChi?.chungChiCoThoiHan ? ngayHetHan || '--' : 'Không'],
        ['Đơn vị cấp', donViCap || '--'],
      ],
      result: ['Trình độ', chungChi?.phuongThucTinhDiem === 'Đạt' ? 'Đạt' : diem || '--'],
    };
  });

/** The certificates of which one is enough. */
export const listCDR = (kind: OutputStandardStatus): CertificateRow[] =>
  (kind.danhSachChungChiCtdtCdr ?? []).map((required) => {
    // Undefined and 0 both mean that no least result is shown.
    const least = leastOf(required);
    return {
      ten: required.chungChi?.ten ?? '',
      ngoaiNgu: isLanguage(kind) ? required.chungChi?.maNgonNgu : undefined,
      lines: [['Phương thức tính điểm', methodOf(required)]],
      result: least ? ['Điều kiện đạt tối thiểu', least] : undefined,
    };
  });

/**
 * Levels are listed by name, as in "Theo bậc: A, B, C". Any other method reads as a range, where a
 * minimum of 0 is kept: "Thang điểm: 0 - 9".
 */
function methodOf({ chungChi }: RequiredCertificate) {
  const { phuongThucTinhDiem: method, bac, min, max } = chungChi ?? {};
  if (method === 'Đạt') return method;
  if (method === 'Theo bậc') return `${method}: ${bac?.map(({ ten }) => ten).join(', ') ?? '--'}`;
  return `${method || '--'}: ${min ?? '--'} - ${max ?? '--'}`;
}

/**
 * With levels, `chuanDauRa` is the order of one and has to be translated into its name: 2 gives
 * 'B'. An order that no level has gives undefined. With other methods it is already the value to
 * show.
 */
const leastOf = ({ chungChi, chuanDauRa }: RequiredCertificate) =>
  chungChi?.phuongThucTinhDiem === 'Theo bậc'
    ? chungChi.bac?.find(({ order }) => order === chuanDauRa)?.ten
    : chuanDauRa;
