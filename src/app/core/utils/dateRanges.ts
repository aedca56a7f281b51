import { type DateValue, readDate } from './dateText';

/** A start and an end as records or forms hold them, either of which may be open. */
export type AnyPeriod = { thoiGianBatDau?: DateValue; thoiGianKetThuc?: DateValue };

/** Whether a moment lies in the period. Both ends belong to it, and a missing one limits nothing. */
export function isOpenNow({ thoiGianBatDau, thoiGianKetThuc }: AnyPeriod, now = new Date()) {
  const [from, to] = [readDate(thoiGianBatDau), readDate(thoiGianKetThuc)];
  return (!from || from <= now) && (!to || now <= to);
}

const weekday = (day: number) => day || 7;

/**
 * What to ask the gateway for, to fill the month or the Monday-to-Sunday week of a "YYYY-MM-DD" date. The gateway
 * expects it to start at midnight UTC and to end at midnight of the phone.
 */
export function getStartAndEndOfMonth(isMonth: boolean, date: string) {
  const [year = 0, month = 1, day = 1] = date.split('-').map(Number);
  const monday = day + 1 - weekday(new Date(Date.UTC(year, month - 1, day)).getUTCDay());
  const first = isMonth ? 1 : monday;
  const last = isMonth ? new Date(Date.UTC(year, month, 0)).getUTCDate() : monday + 6;
  return {
    start: new Date(Date.UTC(year, month - 1, first)).toISOString(),
    end: new Date(year, month - 1, last, 23, 59, 59, 999).toISOString(),
  };
}

/** This week on the phone: Monday 00:00 and Sunday 23:59, in milliseconds. */
export function getFirstDayAndLastDayInWeek() {
  const now = new Date();
  const monday = now.getDate() + 1 - weekday(now.getDay());
  const at = (day: number, ...time: [number, number]) =>
    new Date(now.getFullYear(), now.getMonth(), day, ...time).getTime();
  return { firstDayInWeek: at(monday, 0, 0), lastDayInWeek: at(monday + 6, 23, 59) };
}
