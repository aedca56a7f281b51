import type { Marks } from '@/common/components/calendar/CalendarPage';
import { EMapColorTrangThaiChamCong } from '@/core/constants/personnel';
import { type Day, dayOf } from '@/core/utils/days';
import type { TimekeepingHalfDay } from '@/network/records/staff';

/** A dot for each half day, the morning's first. An unknown state keeps its place, unseen. */
export function halfDayMarks(halfDays: readonly TimekeepingHalfDay[]): Marks {
  const marks: Record<Day, string[]> = {};
  for (const { ngayCong, buoi, trangThaiChamCong = '' } of halfDays) {
    const dots = (marks[dayOf(ngayCong) ?? ''] ??= []);
    const color = EMapColorTrangThaiChamCong[trangThaiChamCong] ?? 'transparent';
    if (buoi === 'Sáng') dots.unshift(color);
    else dots.push(color);
  }
  return marks;
}
