import { type DateValue, readDate } from './dateText';
import { addDays, type Day, firstOfMonth, mondayOf, today } from './days';

/** A start and an end as records or forms hold them, either of which may be open. */
export type AnyPeriod = { thoiGianBatDau?: DateValue; thoiGianKetThuc?: DateValue };

/** Whether a moment lies in the period. Both ends belong to it, and a missing one limits nothing. */
export function isOpenNow({ thoiGianBatDau, thoiGianKetThuc }: AnyPeriod, now = new Date()) {
  const [from, to] = [readDate(thoiGianBatDau), readDate(thoiGianKetThuc)];
  return (!from || from <= now) && (!to || now <= to);
}

/**
 * What to ask the gateway for, to fill the month or the Monday-to-Sunday week of a day. The gateway expects it to start
 * at midnight UTC and to end at midnight of the phone.
 */
export function getStartAndEndOfMonth(isMonth: boolean, day: Day) {
  const first = isMonth ? firstOfMonth(day) : mondayOf(day);
  const next = isMonth ? firstOfMonth(day, 1) : addDays(first, 7);
  return { start: `${first}T00:00:00.000Z`, end: new Date(`${addDays(next, -1)}T23:59:59.999`).toISOString() };
}

/** This week on the phone: Monday 00:00 and Sunday 23:59, in milliseconds. */
export function getFirstDayAndLastDayInWeek() {
  const monday = mondayOf(today());
  const at = (day: Day, time: string) => new Date(`${day}T${time}`).getTime();
  return { firstDayInWeek: at(monday, '00:00'), lastDayInWeek: at(addDays(monday, 6), '23:59') };
}
