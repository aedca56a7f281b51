import type { OptionItem } from './options';

/** Weekday names, Sunday first, as dates number the days. */
export const ARRAY_SHORT_DAY = ['CN', 'T2', 'T3', 'T4', 'T5', 'T6', 'T7'];

const months = Array.from({ length: 12 }, (_, i) => i + 1);
export const ARRAY_MONTH = months.map((month) => `Tháng ${month}`);
export const LIST_VALUE_MONTH = months.map((month) => String(month).padStart(2, '0'));

/** Months as choices, stored as "01" to "12". */
export const MONTH_OPTIONS = LIST_VALUE_MONTH.map((value, i): OptionItem => ({ label: ARRAY_MONTH[i]!, value }));

export const DAY_BY_MILLISECONDS = 86_400_000;
