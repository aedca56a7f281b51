import type { OvertimeEntry, TimekeepingHalfDay } from '@/network/records/staff';
import { DAYS_A_WEEK, inDays, onDay, weekday } from '../dates';
import type { Person } from './people';

type State = NonNullable<TimekeepingHalfDay['trangThaiChamCong']>;

/** From the first to the last of so many working days ago. */
type Absence = { first: number; last: number; state: State; isInsured?: boolean; onlyMorning?: boolean };

const absences: Absence[] = [
  { first: 3, last: 2, state: 'Nghỉ phép' },
  { first: 7, last: 7, state: 'Nghỉ việc riêng', onlyMorning: true },
  { first: 13, last: 11, state: 'Ốm, điều dưỡng', isInsured: true },
  { first: 21, last: 20, state: 'Hội nghị, học tập' },
  { first: 32, last: 31, state: 'Con ốm', isInsured: true },
  { first: 42, last: 40, state: 'Nghỉ không lương' },
];

/** "MM-DD" */
const HOLIDAYS = ['01-01', '04-30', '05-01', '09-02'];
const MONTHS = 3;

/** 0 is Monday. */
const weekdayOf = (day: number) => (((weekday() + day) % DAYS_A_WEEK) + DAYS_A_WEEK) % DAYS_A_WEEK;

/** The last months of somebody who has worked here for longer than this year, up to today. */
export function halfDaysOf({ post }: Person): TimekeepingHalfDay[] {
  if (!post || post.isNew) return [];
  return Array.from({ length: MONTHS * 31 }, (_, i) => -i)
    .filter((day) => weekdayOf(day) < 5)
    .flatMap((day, ago) =>
      (['Sáng', 'Chiều'] as const).map((buoi) => {
        const absence = absences.find(
          ({ first, last, onlyMorning }) => last <= ago && ago <= first && !(onlyMorning && buoi === 'Chiều'),
        );
        const isHoliday = HOLIDAYS.includes(onDay(day).slice(5, 10));
        return {
          ngayCong: onDay(day),
          buoi,
          trangThaiChamCong: isHoliday ? 'Nghỉ lễ' : (absence?.state ?? 'Lương theo thời gian'),
          huongBHXH: !isHoliday && !!absence?.isInsured,
        };
      }),
    );
}

type Shift = { weekday: number; hour: number; hours: number; work: string; place: string };

/** Each week's; the second one on Saturday ends after midnight. */
const shifts: Shift[] = [
  { weekday: 1, hour: 18, hours: 2, work: 'Chấm bài thi giữa kỳ', place: 'Văn phòng bộ môn' },
  { weekday: 5, hour: 8, hours: 4, work: 'Trực tư vấn tuyển sinh', place: 'Hội trường A2' },
  { weekday: 5, hour: 22, hours: 4, work: 'Nâng cấp máy chủ phòng thực hành', place: 'Phòng máy chủ' },
];

function kindOf({ weekday: day, hour }: Shift) {
  if (hour >= 22) return 'Làm thêm buổi đêm';
  return day > 4 ? 'Làm thêm ngày T7,CN' : 'Làm thêm ngày thường';
}

/** The overtime of the last weeks and the next one. */
export function overtimeOf({ post }: Person): OvertimeEntry[] {
  if (!post || post.isNew) return [];
  return Array.from({ length: MONTHS * 4 + 2 }, (_, week) => 1 - week).flatMap((week) =>
    shifts.map((shift, i): OvertimeEntry => {
      const day = week * DAYS_A_WEEK + shift.weekday - weekday();
      const thoiGianBatDau = inDays(day, shift.hour);
      const thoiGianKetThuc = inDays(day, shift.hour + shift.hours);
      return {
        _id: `overtime-${day}-${i}`,
        tuNgay: thoiGianBatDau,
        denNgay: thoiGianKetThuc,
        thoiGianBatDau,
        thoiGianKetThuc,
        loaiLamThemGio: kindOf(shift),
        soGioLamThem: shift.hours,
        congViecLamThem: shift.work,
        noiDung: shift.work,
        diaDiem: shift.place,
      };
    }),
  );
}
