import type { OptionItem } from '@/core/constants/options';

type Value = OptionItem['value'];

/** Older answers may not be offered any more, or not yet. */
export function withChosen(data: OptionItem[], chosen?: Value | Value[] | null): OptionItem[] {
  const isMissing = (one: Value) => one !== '' && !data.some(({ value }) => value === one);
  const missing = [chosen ?? []].flat().filter(isMissing);
  return missing.length ? [...data, ...missing.map((value) => ({ label: String(value), value }))] : data;
}
