/*
 * Serves a person's timekeeping: the half days recorded in a month, a summary of them in days, and
 * overtime entries by month or week. The query's condition steers it all: the presence of `loai`
 * switches one route from the summary to overtime, and its value picks the span of time. Records
 * are read for the owner of the call only.
 */
import type { OvertimeEntry, TimekeepingHalfDay, TimekeepingSummary } from '@/network/records/staff';
import { halfDaysOf, overtimeOf } from '../data/timekeeping';
import { DAYS_A_WEEK, daysTo, mondayOfWeek, now, onDay } from '../dates';
import type { Call, Routes } from '../routes';

type Asked = { nam: number; thang: number; tuan?: number; loai?: string; ssoId?: string };
const asked = ({ query }: Call) => (query.condition ?? {}) as Asked;

/**
 * The month is padded because days are compared as text: year 2024 and month 3 must give '2024-03'
 * to fit '2024-03-15'.
 */
const isInMonth = (day: string, { nam, thang }: Asked) => day.startsWith(`${nam}-${String(thang).padStart(2, '0')}`);

const halfDays = (call: Call) => halfDaysOf(call.owner).filter(({ ngayCong = '' }) => isInMonth(ngayCong, asked(call)));

/** There is none of a month in which nothing was recorded. */
function summary(call: Call): TimekeepingSummary | null {
  const recorded = halfDays(call);
  // Each record is half a day, so 5 fitting records count as 2.5 days. A record may count under
  // more than one heading.
  const daysWith = (fits: (halfDay: TimekeepingHalfDay) => boolean) => recorded.filter(fits).length / 2;
  if (!recorded.length) return null;
  return {
    ssoId: call.owner.ssoId,
    soCongHuongTheoThoiGian: daysWith(({ trangThaiChamCong }) => trangThaiChamCong === 'Lương theo thời gian'),
    soCongNghiKhongLuong: daysWith(({ trangThaiChamCong }) => trangThaiChamCong === 'Nghỉ không lương'),
    soCongHuongBHXH: daysWith(({ huongBHXH }) => !!huongBHXH),
  };
}

function overtime(call: Call): OvertimeEntry[] {
  const entries = overtimeOf(call.owner);
  // This kind lists overtime that has ended and began in the month asked for. Without an end time
  // of its own, an entry is judged by denNgay.
  if (asked(call).loai === 'lam-ngoai-gio') {
    return entries.filter(
      ({ tuNgay = '', denNgay = '', thoiGianKetThuc = denNgay }) =>
        thoiGianKetThuc < now() && isInMonth(onDay(daysTo(tuNgay)), asked(call)),
    );
  }
  // Any other kind is listed by week, the first one if none is named. For month 12 of 2024 and
  // week 1, the year handed on is 2025.
  const { nam, thang, tuan = 1 } = asked(call);
  // Month and year are those of the Monday, so the first week of a year may still lie in December.
  const monday = mondayOfWeek(tuan, thang === 12 && tuan === 1 ? nam + 1 : nam);
  // The window is half open: the Monday after it belongs to the next week, so no entry falls into
  // two weeks.
  return entries.filter(({ tuNgay = '' }) => daysTo(tuNgay) >= monday && daysTo(tuNgay) < monday + DAYS_A_WEEK);
}

/**
 * Another person's id, or none, gives an empty list and not an error.
 */
export const routes: Routes = {
  'GET /tcns/bang-cham-cong/cham-cong/me': (call) =>
    asked(call).loai ? { danhSachDon: overtime(call) } : summary(call),
  // They are found by the person's id alone.
  'GET /tcns/cham-cong/many': (call) => (asked(call).ssoId === call.owner.ssoId ? halfDays(call) : []),
};
