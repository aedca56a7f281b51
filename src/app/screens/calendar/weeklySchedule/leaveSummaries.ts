import { formatDate } from '@/core/utils/dateText';
import { sum } from '@/core/utils/numbers';
import { groupBy } from '@/core/utils/records';
import type { LeaveEntry } from '@/network/records/weeklySchedule';

const HOUR = 3_600_000;
const WORKING_HOURS = 8;

type Stretch = { start: Date; hours: number };

/** Somebody's leave of one week, in words. */
type LeaveSummary = { ten?: string; tenDonVi?: string; totalDaysOff?: string; restTimes: string };

/** Adds up the leave of each person. Whose leave begins first comes first. */
export function leaveSummaries(entries: readonly LeaveEntry[]): LeaveSummary[] {
  const inOrder = entries
    .filter(({ chuTri }) => chuTri?.[0])
    .sort((a, b) => Number(dateOf(a.thoiGianBatDau)) - Number(dateOf(b.thoiGianBatDau)));
  return [...groupBy(inOrder, personOn).values()].map((leaves) => {
    const { ten, tenDonVi } = leaves[0]!.chuTri![0]!;
    const stretches = leaves.map(stretchOf);
    const days = hoursOf(stretches) / WORKING_HOURS;
    return {
      ten: ten && `Đ/c ${ten}`,
      tenDonVi,
      totalDaysOff: Number.isNaN(days) ? undefined : `${days} ngày`,
      restTimes: timesOf(stretches, days).join(', '),
    };
  });
}

/** What tells people apart, as far as the entry has it. */
function personOn(leave: LeaveEntry) {
  const { ssoId, maDinhDanh, ten } = leave.chuTri?.[0] ?? {};
  return ssoId || maDinhDanh || ten || leave;
}

const dateOf = (time?: string) => new Date(time ?? Number.NaN);

function stretchOf({ thoiGianBatDau, thoiGianKetThuc }: LeaveEntry): Stretch {
  const start = dateOf(thoiGianBatDau);
  return { start, hours: (Number(dateOf(thoiGianKetThuc)) - Number(start)) / HOUR };
}

const hoursOf = (stretches: Stretch[]) => sum(stretches.map(({ hours }) => hours));

/** Which mornings, afternoons or whole days. Nothing for other leave of less than a day. */
function timesOf(stretches: Stretch[], days: number) {
  const halfDays = stretches.map(
    ({ start }) => `${start.getHours() < 12 ? 'Buổi sáng' : 'Buổi chiều'} ${dayAndMonth(start)}`,
  );
  if (days === 0.5) return halfDays;
  if (!(days >= 1)) return [];
  const times = stretches.map(({ start }, i) => {
    const sameDay = stretches.filter((other) => dayAndMonth(other.start) === dayAndMonth(start));
    return hoursOf(sameDay) === WORKING_HOURS ? `Cả ngày ${dayAndMonth(start)}` : halfDays[i]!;
  });
  return [...new Set(times)];
}

const dayAndMonth = (date: Date) => formatDate(date, 'D/M');
