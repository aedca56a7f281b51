/*
 * Works out the attendance and the overtime of a member of staff from the calendar, their leave
 * and their work. Both lists are empty for somebody without a post or with a new one. Days are
 * numbers counted from today, and both lists ask the same holiday check.
 */
import type { OvertimeEntry, TimekeepingHalfDay } from '@/network/records/staff';
import { DAYS_A_WEEK, inDays, onDay, weekday } from '../dates';
import { HALF_DAYS, leaveOn } from './leave';
import type { Person } from './people';
import { workOf } from './work';

/** "MM-DD" */
const HOLIDAYS = ['01-01', '04-30', '05-01', '09-02'];
/**
 * Compares month and day only, so the holidays return each year.
 */
const isOnHoliday = (day: number) => HOLIDAYS.includes(onDay(day).slice(5, 10));
const MONTHS = 3;

/** The last months of somebody who has worked here for longer than this year, the newest half day first. */
export function halfDaysOf(person: Person): TimekeepingHalfDay[] {
  if (!person.post || person.post.isNew) return [];
  // Counts back 93 days from today and drops the weekends, as weekdays run from 0 for Monday.
  // Reversing a copy leaves the shared list of halves in its order.
  return Array.from({ length: MONTHS * 31 }, (_, i) => -i)
    .filter((day) => weekday(day) < 5)
    .flatMap((day) =>
      HALF_DAYS.toReversed().map(({ half: buoi }) => {
        const leave = leaveOn(person, day, buoi);
        const isHoliday = isOnHoliday(day);
        // A holiday goes before leave: a half day of leave on 09-02 is shown as a holiday and not
        // as insured.
        return {
          ngayCong: onDay(day),
          buoi,
          trangThaiChamCong: isHoliday ? 'Nghỉ lễ' : (leave?.state ?? 'Lương theo thời gian'),
          huongBHXH: !isHoliday && !!leave?.isInsured,
        };
      }),
    );
}

/**
 * The start and the length are kept, not the end, so their sum may pass 24: 22 and 4 make hour 26
 * of the same day.
 */
type Shift = { weekday: number; hour: number; hours: number; work: string; place: string };

/** Each week's, counted from the day of its Monday; the second one on Saturday ends after midnight. */
const shiftsOf = (person: Person, monday: number): Shift[] => [
  { weekday: 1, hour: 18, hours: 2, ...workOf(person).overtime },
  { weekday: 5, hour: 8, hours: 4, work: 'Trực tư vấn tuyển sinh', place: 'Hội trường A2' },
  { weekday: 5, hour: 22, hours: 4, work: 'Nâng cấp máy chủ phòng thực hành', place: 'Phòng máy chủ' },
  ...Array.from({ length: DAYS_A_WEEK }, (_, day) => day)
    .filter((day) => isOnHoliday(monday + day))
    .map((day) => ({ weekday: day, hour: 8, hours: 8, work: 'Trực ngày lễ', place: 'Phòng trực ban' })),
];

/**
 * The order decides: Saturday at 22 counts as night, not as weekend, and on a holiday neither
 * matters. Only the hour of the start is looked at.
 */
function kindOf({ weekday: day, hour }: Shift, isHoliday: boolean) {
  if (isHoliday) return 'Làm thêm ngày lễ, Tết';
  if (hour >= 22) return 'Làm thêm buổi đêm';
  return day > 4 ? 'Làm thêm ngày T7,CN' : 'Làm thêm ngày thường';
}

/** The overtime of the last year and the next week. */
export function overtimeOf(person: Person): OvertimeEntry[] {
  if (!person.post || person.post.isNew) return [];
  // Mondays, from the next one backwards: on a Wednesday they are 5, -2, -9 and so on to -366.
  return Array.from({ length: 54 }, (_, week) => (1 - week) * DAYS_A_WEEK - weekday()).flatMap((monday) =>
    shiftsOf(person, monday).map((shift, i): OvertimeEntry => {
      const day = monday + shift.weekday;
      const thoiGianBatDau = inDays(day, shift.hour);
      const thoiGianKetThuc = inDays(day, shift.hour + shift.hours);
      // The index in the id keeps apart the shifts that fall on one day, such as the two on
      // Saturday.
      return {
        _id: `overtime-${day}-${i}`,
        // The times stand beside the days, or in them.
        ...(i === 0
          ? { tuNgay: onDay(day), denNgay: onDay(day), thoiGianBatDau, thoiGianKetThuc, diaDiem: shift.place }
          : { tuNgay: thoiGianBatDau, denNgay: thoiGianKetThuc, phongHoc: shift.place }),
        loaiLamThemGio: kindOf(shift, isOnHoliday(day)),
        soGioLamThem: shift.hours,
        congViecLamThem: shift.work,
        noiDung: shift.work,
      };
    }),
  );
}
