import { compareFunction } from '@/core/utils/calendar';
import { dayOf } from '@/core/utils/days';
import type { CalendarItem } from '@/network/records/calendar';

const SHOWN = 2;

/**
 * The entries that come next. What is over is left out, and what began on an earlier day comes last: an event of several
 * weeks would hide all else.
 */
export function nextOf(entries: readonly CalendarItem[], now: number) {
  const day = dayOf(now)!;
  const isOver = ({ thoiGianKetThuc: end }: CalendarItem) => !!end && new Date(end).getTime() <= now;
  const isOld = ({ thoiGianBatDau: start }: CalendarItem) => Number((dayOf(start) ?? day) < day);
  return entries
    .filter((entry) => !isOver(entry))
    .sort((a, b) => isOld(a) - isOld(b) || compareFunction(a, b))
    .slice(0, SHOWN);
}
