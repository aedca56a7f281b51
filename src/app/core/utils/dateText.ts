import dayjs from 'dayjs';

export const DATE = 'DD/MM/YYYY';
export const TIME = 'HH:mm';
export const DATE_TIME = `${TIME} ${DATE}`;

export type DateValue = string | number | Date | null | undefined;

/** Nothing for a missing date, which dayjs would take for now, and for a text that is none. */
export function readDate(value: DateValue): Date | undefined {
  const date = value ? dayjs(value) : undefined;
  return date?.isValid() ? date.toDate() : undefined;
}

/** A date as text by the phone's clock; nothing when there is none. */
export function formatDate(value: DateValue, format = DATE): string | undefined {
  const date = readDate(value);
  return date && dayjs(date).format(format);
}
