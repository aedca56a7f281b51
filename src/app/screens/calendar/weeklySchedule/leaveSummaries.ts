import { formatDate } from '@/core/utils/dateText';
import { addDays, type Day, dayOf } from '@/core/utils/days';
import { sum } from '@/core/utils/numbers';
import { groupBy } from '@/core/utils/records';
import type { LeaveEntry } from '@/network/records/weeklySchedule';

const HOUR = 3_600_000;
const WORKING_HOURS = 8;
const NOON = 12;
const WORKING_DAYS = [0, 1, 2, 3, 4];
/** When the halves of a working day begin and end. */
const HALVES = [
  { from: 8, to: 12 },
  { from: 13, to: 17 },
];

/** What one entry takes of one day. */
type Part = { day: Day; isAfternoon: boolean; hours: number };

/** Somebody's leave of one week, in words. */
type LeaveSummary = { ten?: string; tenDonVi?: string; totalDaysOff?: string; restTimes: string };

/** Adds up the leave of each person in the week with that Monday. Whose leave begins first comes first. */
export function leaveSummaries(entries: readonly LeaveEntry[], monday: Day): LeaveSummary[] {
  const inOrder = entries
    .filter(({ chuTri }) => chuTri?.[0])
    .sort((a, b) => Number(dateOf(a.thoiGianBatDau)) - Number(dateOf(b.thoiGianBatDau)));
  return [...groupBy(inOrder, personOn).values()].map((leaves) => {
    const { ten, tenDonVi } = leaves[0]!.chuTri![0]!;
    const parts = leaves.flatMap((leave) => partsOf(leave, monday));
    const days = sum([...new Set(parts.map(({ day }) => day))].map((day) => hoursOn(day, parts))) / WORKING_HOURS;
    return {
      ten: ten && `Đ/c ${ten}`,
      tenDonVi,
      totalDaysOff: Number.isNaN(days) ? undefined : `${days} ngày`,
      restTimes: timesOf(parts, days).join(', '),
    };
  });
}

/** What tells people apart, as far as the entry has it. */
function personOn(leave: LeaveEntry) {
  const { ssoId, maDinhDanh, ten } = leave.chuTri?.[0] ?? {};
  return ssoId || maDinhDanh || ten || leave;
}

const dateOf = (time?: string) => new Date(time ?? Number.NaN);

function partsOf({ thoiGianBatDau, thoiGianKetThuc }: LeaveEntry, monday: Day): Part[] {
  const [start, end] = [dateOf(thoiGianBatDau), dateOf(thoiGianKetThuc)];
  const [first = '', last = ''] = [dayOf(start), dayOf(end)];
  if (!(first < last)) {
    return [{ day: first, isAfternoon: start.getHours() >= NOON, hours: (Number(end) - Number(start)) / HOUR }];
  }
  // Of a longer stretch, the halves of this week's working days count.
  return WORKING_DAYS.map((i) => addDays(monday, i)).flatMap((day) => {
    if (day < first || last < day) return [];
    const from = day === first ? start.getHours() : 0;
    const to = day === last ? end.getHours() : 24;
    return HALVES.filter((half) => from < half.to && half.from < to).map((half) => ({
      day,
      isAfternoon: half.from >= NOON,
      hours: half.to - half.from,
    }));
  });
}

/** A day has no more hours of leave than of work. */
const hoursOn = (day: Day, parts: Part[]) =>
  Math.min(sum(parts.filter((part) => part.day === day).map(({ hours }) => hours)), WORKING_HOURS);

/** Which mornings, afternoons or whole days. Nothing for other leave of less than a day. */
function timesOf(parts: Part[], days: number) {
  const halfDays = parts.map(
    ({ day, isAfternoon }) => `${isAfternoon ? 'Buổi chiều' : 'Buổi sáng'} ${dayAndMonth(day)}`,
  );
  if (days === 0.5) return halfDays;
  if (!(days >= 1)) return [];
  const times = parts.map(({ day }, i) =>
    hoursOn(day, parts) === WORKING_HOURS ? `Cả ngày ${dayAndMonth(day)}` : halfDays[i]!,
  );
  return [...new Set(times)];
}

const dayAndMonth = (day: Day) => formatDate(day, 'D/M');
