import type { TimekeepingHalfDay } from '@/network/records/staff';
import { daily, DAYS_A_WEEK, inDays, weekday } from '../dates';
import { chance } from './chance';
import { allClasses, practiceGroups } from './classes';
import type { Person } from './people';
import { lessonsOf, startOf } from './timetable';

/** From the first to the last of so many working days ago. */
type Leave = {
  first: number;
  last: number;
  state: NonNullable<TimekeepingHalfDay['trangThaiChamCong']>;
  isInsured?: boolean;
  onlyMorning?: boolean;
};

const leaves: Leave[] = [
  { first: 3, last: 2, state: 'Nghỉ phép' },
  { first: 8, last: 7, state: 'Nghỉ việc riêng', onlyMorning: true },
  { first: 13, last: 11, state: 'Ốm, điều dưỡng', isInsured: true },
  { first: 21, last: 20, state: 'Hội nghị, học tập' },
  { first: 32, last: 31, state: 'Con ốm', isInsured: true },
  { first: 42, last: 40, state: 'Nghỉ không lương' },
  { first: 47, last: 47, state: 'Nghỉ bù' },
  { first: 52, last: 52, state: 'Lao động nghĩa vụ', onlyMorning: true },
  { first: 57, last: 56, state: 'Tai nạn', isInsured: true },
  { first: 61, last: 61, state: 'Ngưng việc' },
];

/** Half a year of working days. Everybody's leave comes round again after it; colleagues take theirs at other times. */
const CYCLE = 130;
const WORKING_DAYS = 5;

/** The halves of a working day, with their hours. */
export const HALF_DAYS = [
  { half: 'Sáng', from: 8, to: 12 },
  { half: 'Chiều', from: 13, to: 17 },
] as const;

/** The half days on which somebody teaches, as in "gv001 -2 Sáng": nobody is away then. */
const taughtHalfDays = daily(() => {
  const running = allClasses().filter(({ ago }) => !ago);
  const groups = running.flatMap((held) => [held, ...practiceGroups(held)]);
  const halfOf = (hour: number) => HALF_DAYS.find(({ to }) => hour < to)?.half;
  return new Set(
    groups.flatMap((held) =>
      lessonsOf(held).map(({ day, period }) => `${held.lecturer.username} ${day} ${halfOf(startOf(period)[0])}`),
    ),
  );
});

/** Why somebody isn't there on that half of the day, counted from today. */
export function leaveOn({ username, post }: Person, day: number, half: 'Sáng' | 'Chiều') {
  if (!post || post.isNew || weekday(day) >= WORKING_DAYS) return undefined;
  if (taughtHalfDays().has(`${username} ${day} ${half}`)) return undefined;
  const shift = username === 'gv001' ? 0 : Math.floor(chance(`${username} leave`) * CYCLE);
  const ago = (workingDay(0) - workingDay(day) + shift + CYCLE) % CYCLE;
  return leaves.find(
    ({ first, last, onlyMorning }) => last <= ago && ago <= first && !(onlyMorning && half === 'Chiều'),
  );
}

/** The half days of leave in the week with that Monday. */
export const leaveInWeek = (person: Person, monday: number) =>
  Array.from({ length: WORKING_DAYS }, (_, i) => monday + i).flatMap((day) =>
    HALF_DAYS.filter(({ half }) => leaveOn(person, day, half)).map(({ from, to }) => ({
      thoiGianBatDau: inDays(day, from),
      thoiGianKetThuc: inDays(day, to),
    })),
  );

/** Counted from this Monday. A weekend belongs to its Friday. */
const workingDay = (day: number) =>
  Math.floor((day + weekday()) / DAYS_A_WEEK) * WORKING_DAYS + Math.min(weekday(day), WORKING_DAYS - 1);
