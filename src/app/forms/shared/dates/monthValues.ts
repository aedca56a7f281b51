import { type DateValue, formatDate } from '@/core/utils/dateText';

// The gateway knows months and years by their first day, at this hour.
export const monthValue = (year: number, month: string) => `${year}-${month}-01T07:00:00.000Z`;
export const yearValue = (year: number) => monthValue(year, '01');

/** The year, and the month from "01" to "12", of a value in any form; of today when there is none. */
export function monthOf(value: DateValue) {
  const textOf = (date: DateValue) => formatDate(date, 'MM/YYYY');
  const [month = '', year] = (textOf(value) ?? textOf(new Date())!).split('/');
  return { year: Number(year), month };
}

/** A form's bound as a year; nothing when it can't be one. */
const yearOf = (bound: string | number) => {
  const year = Number(bound);
  return year > 0 && year < 10_000 ? Math.trunc(year) : undefined;
};

/** The last hundred years, unless the form names bounds. */
export function getYearList(min?: string | number | null, max?: string | number | null) {
  const now = new Date().getFullYear();
  const first = min ? (yearOf(min) ?? now - 50) : now - 100;
  const last = max ? (yearOf(max) ?? now + 50) : now;
  return Array.from({ length: Math.max(last - first + 1, 0) }, (_, i) => first + i);
}
