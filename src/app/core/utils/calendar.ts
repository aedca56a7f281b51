import { LOAI_SU_KIEN } from '../constants/calendar';
import { translate } from '../i18n/translate';
import { formatDate } from './dateText';

type Place = { soPhong?: string | number; value?: string };

/** What these functions read of a calendar's entries. */
export type CalendarEntry = {
  /** One of `LOAI_SU_KIEN`. */
  loaiSuKien?: string;
  thoiGianBatDau?: string;
  thoiGianKetThuc?: string;
  tenSuKien?: string;
  noiDung?: string;
  noiDungCongViec?: string;
  danhSachHocPhan?: { ten?: string }[];
  lopHocPhan?: { hocPhan?: { ten?: string } };
  phong?: { ten?: string };
  phongHoc?: string;
  diaDiem?: string | Place | Place[];
  diaDiemKhac?: string;
  thietBiCNC?: boolean;
};

const MINUTE = 60_000;
/** Entries without a time come last, so that they don't stand before what really comes next. */
const time = (value?: string) => (value ? new Date(value).getTime() : Number.MAX_SAFE_INTEGER);

/** Sorts by start; entries that start in the same minute by end. */
export function compareFunction(a: CalendarEntry, b: CalendarEntry) {
  const [startA, startB] = [time(a.thoiGianBatDau), time(b.thoiGianBatDau)];
  return Math.floor(startA / MINUTE) === Math.floor(startB / MINUTE)
    ? time(a.thoiGianKetThuc) - time(b.thoiGianKetThuc)
    : startA - startB;
}

/** Sorts the birthdays of one month by their day. */
export function sortDay(a: { ngaySinh?: string }, b: { ngaySinh?: string }) {
  const day = ({ ngaySinh }: typeof a) => Number(formatDate(ngaySinh, 'D') ?? 0);
  return day(a) - day(b);
}

const dayNames = ['Chủ nhật', 'Thứ hai', 'Thứ ba', 'Thứ tư', 'Thứ năm', 'Thứ sáu', 'Thứ bảy'];

/** The name of a weekday as dates number them, Sunday 0. */
export const getDayOfWeek = (day: number) => dayNames[day] ?? '';

/** Where a weekly duty takes place. */
export function renderDiaDiemLT({ diaDiem, diaDiemKhac, thietBiCNC }: CalendarEntry): string {
  if (Array.isArray(diaDiem)) {
    if (diaDiem.length) return `${diaDiem.map(({ value }) => value).join(', ')} ${diaDiemKhac ?? ''}`;
  } else if (typeof diaDiem === 'object') {
    if (diaDiem?.soPhong) return `P.${diaDiem.soPhong} - ${diaDiem.value ?? ''}`;
    if (diaDiem?.value) return diaDiem.value;
  }
  return diaDiemKhac || (thietBiCNC ? translate('tavlo:Truc_tuyen') : '--');
}

type Lines = { noiDung?: string; diaDiem?: CalendarEntry['diaDiem'] };

const event = ({ tenSuKien, diaDiem }: CalendarEntry): Lines => ({ noiDung: tenSuKien, diaDiem });
const duty = (item: CalendarEntry): Lines => ({ noiDung: item.noiDungCongViec, diaDiem: renderDiaDiemLT(item) });
const exam = ({ danhSachHocPhan = [], phong }: CalendarEntry): Lines => ({
  noiDung: danhSachHocPhan.map(({ ten }) => ten).join(', '),
  diaDiem: phong?.ten,
});
const session = ({ lopHocPhan, phongHoc }: CalendarEntry): Lines => ({
  noiDung: lopHocPhan?.hocPhan?.ten,
  diaDiem: phongHoc,
});
const other = (item: CalendarEntry): Lines => ({
  noiDung: session(item).noiDung || item.noiDung,
  diaDiem: item.phongHoc || item.diaDiem,
});

const linesOf: Record<string, (item: CalendarEntry) => Lines> = {
  [LOAI_SU_KIEN.CA_NHAN]: event,
  [LOAI_SU_KIEN.CHUNG]: event,
  [LOAI_SU_KIEN.HOP_LOP]: event,
  [LOAI_SU_KIEN.LICH_TUAN]: duty,
  [LOAI_SU_KIEN.LICH_LAM_VIEC_TUAN]: duty,
  [LOAI_SU_KIEN.LICH_THI]: exam,
  [LOAI_SU_KIEN.LICH_COI_THI]: exam,
  [LOAI_SU_KIEN.LICH_HOC]: session,
  [LOAI_SU_KIEN.LICH_GIANG_DAY]: session,
};

/** The two lines that a calendar shows of an entry: what and where. */
export const renderCalendar = (item: CalendarEntry) =>
  (isEvent(item) ? event : (linesOf[item.loaiSuKien ?? ''] ?? other))(item);

/** Some lessons and exams come from the event service, which tells of them as of any event. */
export const isEvent = ({ tenSuKien }: CalendarEntry) => Boolean(tenSuKien);
