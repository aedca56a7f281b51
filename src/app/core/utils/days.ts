import { DAY_BY_MILLISECONDS } from '../constants/dates';
import { type DateValue, readDate } from './dateText';

/** A day as text, "YYYY-MM-DD". It has no hour, so no time zone can move it. */
export type Day = string;

// Not Date.parse: phones refuse 29 February in most years.
function timeOf(day: Day) {
  const [year = 0, month = 1, date = 1] = day.split('-').map(Number);
  return Date.UTC(year, month - 1, date);
}
const dayAt = (time: number): Day => new Date(time).toISOString().slice(0, 10);

/** The day on which a moment falls by the phone's clock. */
export function dayOf(moment: DateValue): Day | undefined {
  const date = readDate(moment);
  return date && dayAt(date.getTime() - date.getTimezoneOffset() * 60_000);
}
export const today = () => dayOf(new Date())!;

/** Sunday is 0. */
export const weekday = (day: Day) => new Date(timeOf(day)).getUTCDay();
export const addDays = (day: Day, count: number) => dayAt(timeOf(day) + count * DAY_BY_MILLISECONDS);
export const mondayOf = (day: Day) => addDays(day, -((weekday(day) + 6) % 7));

/** Counted from Sunday to Saturday; the week that holds 1 January is the first of its year. */
export function weekNumber(day: Day) {
  const saturday = addDays(day, 6 - weekday(day));
  const year = Number(saturday.slice(0, 4));
  const days = (timeOf(saturday) - Date.UTC(year, 0, 1)) / DAY_BY_MILLISECONDS + 1;
  return { year, week: Math.ceil(days / 7) };
}

/** The first day of the month that lies so many months later. */
export function firstOfMonth(day: Day, later = 0) {
  const [year = 0, month = 1] = day.split('-').map(Number);
  return dayAt(Date.UTC(year, month - 1 + later, 1));
}

/**
 * "DD/MM/YYYY", also for days that a year doesn't have, such as a birthday on 29 February. A moment's text is read by the
 * day that it begins with.
 */
export const dayText = (day: Day) => day.slice(0, 10).split('-').reverse().join('/');
