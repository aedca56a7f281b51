import type { OptionItem } from './options';

/** Weekday names, Sunday first, as dates number the days. */
export const ARRAY_DAY = ['Chủ Nhật', 'Thứ 2', 'Thứ 3', 'Thứ 4', 'Thứ 5', 'Thứ 6', 'Thứ 7'];
export const ARRAY_SHORT_DAY = ['CN', 'T2', 'T3', 'T4', 'T5', 'T6', 'T7'];

const months = Array.from({ length: 12 }, (_, i) => i + 1);
export const ARRAY_MONTH = months.map((month) => `Tháng ${month}`);
export const LIST_VALUE_MONTH = months.map((month) => String(month).padStart(2, '0'));

/** Months as choices, stored as "01" to "12"; the personnel record stores them without the zero. */
export const MONTH_OPTIONS = LIST_VALUE_MONTH.map((value, i): OptionItem => ({ label: ARRAY_MONTH[i]!, value }));
export const MONTH_OPTIONS_NS = months.map((month, i): OptionItem => ({
  label: ARRAY_MONTH[i]!,
  value: String(month),
}));

export const DAY_BY_MILLISECONDS = 86_400_000;

/** Weekday numbers of the week computations: here a week ends with Sunday. */
export const DAY_IN_WEEK = { MON: 1, TUE: 2, WED: 3, THUR: 4, FRI: 5, SAT: 6, SUN: 7 } as const;

/** The end of a date range that is being edited. */
export const TIME_FROM_TO = { START: 0, END: 1 } as const;
