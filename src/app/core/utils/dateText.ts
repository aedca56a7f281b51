import dayjs from 'dayjs';

export const DATE = 'DD/MM/YYYY';
export const TIME = 'HH:mm';
export const DATE_TIME = `${TIME} ${DATE}`;

export type DateValue = string | number | Date | null | undefined;

/** "25/12/1999", as older records have it. Read by itself, a text with slashes begins with the month. */
const dayFirst = /^(\d{1,2})\/(0?[1-9]|1[0-2])\/(\d{4})/;

/** Nothing for a missing date, which dayjs would take for now, and for a text that is none. */
export function readDate(value: DateValue): Date | undefined {
  const read = typeof value === 'string' ? value.replace(dayFirst, '$3-$2-$1') : value;
  const date = read ? dayjs(read) : undefined;
  return date?.isValid() ? date.toDate() : undefined;
}

/** How months and years are stored. On America's west coast, this is still the day before. */
const firstOfMonth = /(-01)T07:00:00\.000Z$/;

/** A date as text by the phone's clock; nothing when there is none. */
export function formatDate(value: DateValue, format = DATE): string | undefined {
  const isMonth = typeof value === 'string' && /^(MM\/)?YYYY$/.test(format);
  const date = readDate(isMonth ? value.replace(firstOfMonth, '$1') : value);
  return date && dayjs(date).format(format);
}
