import type { DateTimeMode } from './types';

const two = (number: number) => String(number).padStart(2, '0');
const dayOf = (date: Date) => `${date.getFullYear()}-${two(date.getMonth() + 1)}-${two(date.getDate())}`;
const timeOf = (date: Date) => `${two(date.getHours())}:${two(date.getMinutes())}`;

/** The date as the browser's inputs write it, by the clock on the wall. */
export function toInputText(date: Date, mode: DateTimeMode): string {
  return { date: dayOf(date), time: timeOf(date), datetime: `${dayOf(date)}T${timeOf(date)}` }[mode];
}

/** At ten in Greenwich, it is the same day at the university and from Hawaii to New Zealand. The phone's noon isn't. */
export const momentOn = (day: string) => new Date(`${day}T10:00:00Z`);

/** The picked date. Where only the time is picked, the day stays that of `start`. */
export const fromInputText = (text: string, mode: DateTimeMode, start: Date): Date =>
  mode === 'date' ? momentOn(text) : new Date(mode === 'time' ? `${dayOf(start)}T${text}` : text);

/** The first and last moment that can be picked, as input texts. A year that is still being typed reads as 0202. */
export const boundsOf = (mode: DateTimeMode, first = new Date(1900, 0, 1), last = new Date(9999, 11, 31, 23, 59)) =>
  mode === 'time' ? { min: '00:00', max: '23:59' } : { min: toInputText(first, mode), max: toInputText(last, mode) };

/** Whether the input holds a whole moment within its bounds; a year of five digits makes a longer text. */
export const isPickable = (text: string, { min, max }: ReturnType<typeof boundsOf>) =>
  text.length === min.length && min <= text && text <= max;

/** The input's text as the app writes moments: browsers in English put the month before the day. */
export function writtenText(text: string) {
  const [day = '', time] = text.split('T');
  const date = day.split('-').reverse().join('/');
  return time ? `${time} ${date}` : date;
}
