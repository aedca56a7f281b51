import { readDate } from '@/core/utils/dateText';
import { addDays, type Day, firstOfMonth, mondayOf, today } from '@/core/utils/days';
import type { Filter } from '@/network/http/types';

/** What to ask for to see the notifications of today, this week or this month: a choice of `ARRAY_FILTER`. */
export function createdWithin(choice: number): { filters?: Filter[] } {
  const days = daysOf(choice);
  if (!days) return {};
  const [first, last] = days;
  const values = [momentOf(first, '00:00'), momentOf(last, '23:59')];
  return { filters: [{ values, field: 'createdAt', operator: 'between' }] };
}

function daysOf(choice: number): [first: Day, last: Day] | undefined {
  const day = today();
  const monday = mondayOf(day);
  const first = firstOfMonth(day);
  const ranges: [Day, Day][] = [
    [day, day],
    [monday, addDays(monday, 6)],
    [first, addDays(firstOfMonth(day, 1), -1)],
  ];
  return ranges[choice - 1];
}

const momentOf = (day: Day, time: string) => readDate(`${day} ${time}`)?.toISOString();
