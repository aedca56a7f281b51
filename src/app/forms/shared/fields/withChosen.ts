import type { OptionItem } from '@/core/constants/options';

/** An older answer may not be offered any more, or not yet. */
export const withChosen = (data: OptionItem[], chosen?: string | number | null) =>
  chosen === undefined || chosen === null || chosen === '' || data.some(({ value }) => value === chosen)
    ? data
    : [...data, { label: String(chosen), value: chosen }];
