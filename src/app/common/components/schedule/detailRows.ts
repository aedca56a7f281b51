/*
 * Turns a calendar entry into the labelled rows of its detail view. The entry's kind picks one
 * builder from a table, and the builder reads the fields it needs and returns them in display
 * order. Nearly every row goes through one helper that translates the label and puts a set text
 * where a value is missing, so builders can pass absent fields on unchecked. Nothing is kept
 * between calls.
 */
import { LOAI_SU_KIEN } from '@/core/constants/calendar';
import { colorDieuKienCongNo, colorDieuKienHocTap, colorTrangThaiThi } from '@/core/constants/exams';
import { chairKind, ELoaiChuTri, ELoaiDoiTuongChuTri, LoaiDoiTuongChuTri } from '@/core/constants/weeklySchedule';
import { translate, type TextName } from '@/core/i18n/translate';
import { isEvent, renderDiaDiemLT } from '@/core/utils/calendar';
import { DATE_TIME, type DateValue, formatDate } from '@/core/utils/dateText';
import { tenGiangVien } from '@/core/utils/person';
import { withCode } from '@/core/utils/text';
import type { CalendarItem } from '@/network/records/calendar';
import type { BadgeScheme } from '@/platform/kit/Badge';

export type Detail = {
  label: string;
  value: string;
  /** The value is a status, shown as a badge of this colour. */
  scheme?: BadgeScheme;
  /** The value stands below the label. */
  multiline?: boolean;
  /** Addresses, in place of the value. */
  documents?: string[];
};

/**
 * Zero counts as a value: a count of 0 shows as "0", while undefined, null and an empty string
 * give the text of Chua_cap_nhat.
 */
const row = (key: TextName, value?: string | number | null): Detail => ({
  label: translate(`tavlo:${key}`),
  value: value || value === 0 ? String(value) : translate('tavlo:Chua_cap_nhat'),
});

/**
 * An absent or empty list gives an empty string, which `row` then shows as missing.
 */
const names = (list: { ten?: string }[] = [], separator = ', ') => list.map(({ ten }) => ten).join(separator);
const at = (time: DateValue) => formatDate(time, DATE_TIME);
/** Never broken between time and date. */
const whole = (time: DateValue) => at(time)?.replace(' ', '\u00a0') ?? '--';
const times = ({ thoiGianBatDau, thoiGianKetThuc }: CalendarItem) => [
  row('Time_start', at(thoiGianBatDau)),
  row('Time_end', at(thoiGianKetThuc)),
];
/** Events have it as text. */
const placeOf = ({ diaDiem }: CalendarItem) => (typeof diaDiem === 'string' ? diaDiem : undefined);

const event = (item: CalendarItem) => [
  row('Event_name', item.tenSuKien),
  row('Event_type', item.loaiSuKien),
  row('Location', placeOf(item)),
  row('Note', item.ghiChu),
  ...times(item),
];

const classMeeting = (item: CalendarItem) => [
  row('Event_type', item.loaiSuKien),
  row('Event_name', item.tenSuKien),
  ...times(item),
  row('Location', placeOf(item)),
  row('Note', item.ghiChu),
];

/**
 * Also serves the kinds that `kinds` doesn't list. Without a lecturer, `&&` hands the absent value
 * to `row` and `tenGiangVien` isn't called.
 */
const session = (item: CalendarItem) => [
  row('Event_type', item.loaiSuKien),
  row('Lop_tin_chi', item.lopHocPhan?.ten),
  row('Course_name', item.lopHocPhan?.hocPhan?.ten),
  ...times(item),
  row('Type_learning', item.loaiHinhHocTap),
  row('Classroom', item.phongHoc),
  row('Teacher', item.giangVien && tenGiangVien(item.giangVien)),
];

/**
 * Spreading a missing value adds no `scheme`, so the text for a missing value stands without a
 * badge. A value that `schemes` doesn't know still gets one, in the 'default' colour.
 */
const status = (key: TextName, value: string | undefined, schemes: Record<string, BadgeScheme>): Detail => ({
  ...row(key, value),
  ...(value && { scheme: schemes[value] ?? 'default' }),
});

/**
 * Staff see the number of students and the invigilators; others see their own conditions and
 * status as badges. The line break puts each course on a line of its own.
 */
const exam = (item: CalendarItem, isStaff: boolean) => [
  row('Event_name', item.loaiSuKien),
  row('Exam_name', names(item.danhSachHocPhan, '\n')),
  ...times(item),
  row('Phong_thi', item.phong?.ten),
  ...(isStaff
    ? [row('So_luong_sinh_vien', item.soLuongSinhVien), row('Giam_thi_coi_thi', names(item.danhSachGiamThi))]
    : [
        status('Dieu_kien_cong_no', item.dieuKienCongNo, colorDieuKienCongNo),
        status('Dieu_kien_hoc_tap', item.dieuKienKetQuaHocTap, colorDieuKienHocTap),
        status('Status', item.trangThai, colorTrangThaiThi),
      ]),
];

const { CHUNG, DON_VI, LANH_DAO, TRUONG_DON_VI } = LoaiDoiTuongChuTri;
/**
 * Typed as plain strings so that `includes` accepts any `loaiDoiTuong`, also one outside the enum.
 */
const withoutParticipants: string[] = [LANH_DAO, TRUONG_DON_VI];
/**
 * A kind without an entry here gets the label 'Implementing' in `duty`.
 */
const unitLabels: Record<string, TextName> = {
  [CHUNG]: 'Implementing_agencies',
  [DON_VI]: 'Unit',
  [LANH_DAO]: 'Fullname',
  [TRUONG_DON_VI]: 'Fullname',
};

/** An entry of the academy's weekly schedule. */
function duty(item: CalendarItem): Detail[] {
  const { loaiDoiTuong = '', chuTri, taiLieu = [], vanBan = [], ghiChu } = item;
  const invited = participants(item);
  // One person's leave has none, a holiday is for everybody.
  const hasParticipants =
    loaiDoiTuong === ELoaiDoiTuongChuTri.NGHI ? !!invited : !withoutParticipants.includes(loaiDoiTuong);
  // A file whose upload failed has no address.
  const documents = (key: TextName, stored: (string | undefined)[]): Detail[] => {
    // The type predicate tells TypeScript that the undefined addresses are gone. With none left,
    // the empty array makes the row vanish when it is spread.
    const addresses = stored.filter((address): address is string => !!address);
    return addresses.length ? [{ ...row(key), documents: addresses }] : [];
  };
  // Where only people chair, or only units, a row for the others would say that these are still to be named.
  const [people, units] = [chairs(chuTri).join('\n'), chairingUnits(chuTri)];
  // Chairing people alone give only the first of the two chair rows, units alone only the second,
  // and both give both. With neither, both rows appear with the text for a missing value.
  return [
    row('time', `${whole(item.thoiGianBatDau)} - ${whole(item.thoiGianKetThuc)}`),
    { ...row('Work_detail', item.noiDungCongViec || '--'), multiline: true },
    ...(people || !units ? [row('Chu_tri', people)] : []),
    ...(units || !people ? [row(unitLabels[loaiDoiTuong] ?? 'Implementing', units)] : []),
    ...(hasParticipants ? [{ ...row('Participants', invited), multiline: true }] : []),
    ...documents(
      'Document',
      taiLieu.map(({ url }) => url),
    ),
    ...documents('DocumentVB', vanBan),
    row('Location', renderDiaDiemLT(item)),
    ...(ghiChu ? [row('Other_notes', ghiChu)] : []),
  ];
}

/**
 * `chairs` passes one name at a time, `participants` the whole joined list, which is thus
 * addressed once.
 */
const comrade = (name: string) => translate('tavlo:Dong_chi', { name });

/**
 * Units are dropped here, since `flatMap` flattens the empty array to nothing; `chairingUnits`
 * picks them up. A chair without a name shows as '--'.
 */
const chairs = (list: CalendarItem['chuTri'] = []) =>
  list.flatMap(({ ten = '--', ...chair }) => {
    const kind = chairKind(chair);
    if (kind === ELoaiChuTri.CA_NHAN) return comrade(ten);
    return kind === ELoaiChuTri.KHAC ? ten : [];
  });

/**
 * A unit "Khoa A" with the short name "KA" reads "Khoa A (KA)". No units give an empty string, on
 * which the choice of rows in `duty` relies.
 */
const chairingUnits = (list: CalendarItem['chuTri'] = []) =>
  list
    .filter((chair) => chairKind(chair) === ELoaiChuTri.DON_VI)
    .map(({ ten, tenVietTat }) => (tenVietTat ? `${ten} (${tenVietTat})` : ten))
    .join(', ');

/**
 * Gives an empty string when nobody is invited, which `duty` tests for leave. When all staff are
 * invited, the lists of names are not read.
 */
function participants(item: CalendarItem) {
  if (item.tatCaCanBo) return translate('tavlo:All_can_bo');
  const people = item.thanhPhanNguoiThamDu?.map(({ ten, maDinhDanh }) => withCode(ten, maDinhDanh)).join(', ');
  const units = item.thanhPhanThamDu?.map(({ tenDonVi, maDonVi }) => withCode(tenDonVi, maDonVi)).join(', ');
  const councils = item.danhSachHoiDongNhom?.map(({ ten = '--' }) => ten).join(', ');
  // An empty list of people joins to an empty string and so gets no form of address. Parts that
  // are missing or blank are filtered out, so no stray commas remain.
  return [people && comrade(people), units, councils, item.thanhPhanThamDuKhac]
    .filter((part) => part?.trim())
    .join(', ');
}

/**
 * Of these builders only `exam` reads `isStaff`. A lookup can miss although the type doesn't say
 * so, hence the fallback in `detailRows`.
 */
const kinds: Record<string, (item: CalendarItem, isStaff: boolean) => Detail[]> = {
  [LOAI_SU_KIEN.CA_NHAN]: event,
  [LOAI_SU_KIEN.CHUNG]: event,
  [LOAI_SU_KIEN.HOP_LOP]: classMeeting,
  [LOAI_SU_KIEN.LICH_THI]: exam,
  [LOAI_SU_KIEN.LICH_COI_THI]: exam,
  [LOAI_SU_KIEN.LICH_LAM_VIEC_TUAN]: duty,
  [LOAI_SU_KIEN.LICH_TUAN]: duty,
};

const nothing: CalendarItem = { loaiSuKien: '' };

/** All that the detail of a calendar's entry tells. */
export function detailRows(item = nothing, isStaff = false) {
  const ofKind = kinds[item.loaiSuKien] ?? session;
  // `isEvent` outranks the table: an entry it accepts gets the rows of `event` even if its kind
  // names another builder. Class meetings are the exception and keep their own order of rows.
  return (isEvent(item) && ofKind !== classMeeting ? event : ofKind)(item, isStaff);
}
