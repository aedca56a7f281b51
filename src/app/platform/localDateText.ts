import type { DateTimeMode } from './types';

const two = (number: number) => String(number).padStart(2, '0');
const dayOf = (date: Date) => `${date.getFullYear()}-${two(date.getMonth() + 1)}-${two(date.getDate())}`;
const timeOf = (date: Date) => `${two(date.getHours())}:${two(date.getMinutes())}`;

/** The date as the browser's inputs write it, by the clock on the wall. */
export function toInputText(date: Date, mode: DateTimeMode): string {
  return { date: dayOf(date), time: timeOf(date), datetime: `${dayOf(date)}T${timeOf(date)}` }[mode];
}

/** What was picked; the other half, day or time, stays that of `start`. */
export function fromInputText(text: string, mode: DateTimeMode, start: Date): Date {
  // A day alone would be read as midnight in Greenwich, which may be another day here.
  return new Date({ date: `${text}T${timeOf(start)}`, time: `${dayOf(start)}T${text}`, datetime: text }[mode]);
}
