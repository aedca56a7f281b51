import { DAY_BY_MILLISECONDS } from '../constants/dates';
import { LOAI_SU_KIEN } from '../constants/calendar';
import { translate } from '../i18n/translate';

type Place = { soPhong?: string | number; value?: string };

/** One entry of a calendar: a record of the gateway with its kind. */
export type CalendarItem = {
  _id?: string;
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
  [field: string]: unknown;
};

const weekday = (day: number) => day || 7;

/**
 * What to ask the gateway for, to fill the month or the Monday-to-Sunday week of a "YYYY-MM-DD" date. The gateway
 * expects it to start at midnight UTC and to end at midnight of the phone.
 */
export function getStartAndEndOfMonth(isMonth: boolean, date: string) {
  const [year = 0, month = 1, day = 1] = date.split('-').map(Number);
  const monday = day + 1 - weekday(new Date(Date.UTC(year, month - 1, day)).getUTCDay());
  const first = isMonth ? 1 : monday;
  const last = isMonth ? new Date(Date.UTC(year, month, 0)).getUTCDate() : monday + 6;
  return {
    start: new Date(Date.UTC(year, month - 1, first)).toISOString(),
    end: new Date(year, month - 1, last, 23, 59, 59, 999).toISOString(),
  };
}

/** This week on the phone: Monday 00:00 and Sunday 23:59, in milliseconds. */
export function getFirstDayAndLastDayInWeek() {
  const now = new Date();
  const monday = now.getDate() + 1 - weekday(now.getDay());
  const at = (day: number, ...time: [number, number]) =>
    new Date(now.getFullYear(), now.getMonth(), day, ...time).getTime();
  return { firstDayInWeek: at(monday, 0, 0), lastDayInWeek: at(monday + 6, 23, 59) };
}

const MINUTE = DAY_BY_MILLISECONDS / 24 / 60;
const time = (value?: string) => (value ? new Date(value).getTime() : 0);

/** Sorts by start; entries that start in the same minute by end. */
export function compareFunction(a: CalendarItem, b: CalendarItem) {
  const [startA, startB] = [time(a.thoiGianBatDau), time(b.thoiGianBatDau)];
  return Math.floor(startA / MINUTE) === Math.floor(startB / MINUTE)
    ? time(a.thoiGianKetThuc) - time(b.thoiGianKetThuc)
    : startA - startB;
}

/** Sorts the birthdays of one month by their day. */
export function sortDay(a: { ngaySinh?: string }, b: { ngaySinh?: string }) {
  const day = (date = '') => date.split('-').slice(2).join('-');
  const [dayA, dayB] = [day(a.ngaySinh), day(b.ngaySinh)];
  return dayA === dayB ? 0 : dayA < dayB ? -1 : 1;
}

const dayNames = ['Chủ nhật', 'Thứ hai', 'Thứ ba', 'Thứ tư', 'Thứ năm', 'Thứ sáu', 'Thứ bảy'];

/** The name of a weekday as dates number them, Sunday 0. */
export const getDayOfWeek = (day: number) => dayNames[day] ?? '';

/** Where a weekly duty takes place. */
export function renderDiaDiemLT({ diaDiem, diaDiemKhac, thietBiCNC }: CalendarItem): string {
  if (Array.isArray(diaDiem)) {
    if (diaDiem.length) return `${diaDiem.map(({ value }) => value).join(', ')} ${diaDiemKhac ?? ''}`;
  } else if (typeof diaDiem === 'object') {
    if (diaDiem?.soPhong) return `P.${diaDiem.soPhong} - ${diaDiem.value ?? ''}`;
    if (diaDiem?.value) return diaDiem.value;
  }
  return diaDiemKhac || (thietBiCNC ? translate('tavlo:Truc_tuyen') : '--');
}

type Lines = { noiDung?: string; diaDiem?: CalendarItem['diaDiem'] };

const event = ({ tenSuKien, diaDiem }: CalendarItem): Lines => ({ noiDung: tenSuKien, diaDiem });
const duty = (item: CalendarItem): Lines => ({ noiDung: item.noiDungCongViec, diaDiem: renderDiaDiemLT(item) });
const exam = ({ danhSachHocPhan = [], phong }: CalendarItem): Lines => ({
  noiDung: danhSachHocPhan.map(({ ten }) => ten).join(', '),
  diaDiem: phong?.ten,
});
const session = ({ lopHocPhan, phongHoc }: CalendarItem): Lines => ({
  noiDung: lopHocPhan?.hocPhan?.ten,
  diaDiem: phongHoc,
});
const other = (item: CalendarItem): Lines => ({
  noiDung: session(item).noiDung || item.noiDung,
  diaDiem: item.phongHoc || item.diaDiem,
});

const linesOf: Record<string, (item: CalendarItem) => Lines> = {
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
export const renderCalendar = (item: CalendarItem) => (linesOf[item.loaiSuKien ?? ''] ?? other)(item);
