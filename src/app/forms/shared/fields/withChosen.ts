import type { OptionItem } from '@/core/constants/options';

/** The choices, with what is chosen already among them: an older answer may not be offered any more, or not yet. */
export function withChosen<Value extends OptionItem['value']>(
  data: OptionItem<Value>[],
  chosen?: Value | Value[] | null,
) {
  const isMissing = (one: Value) => one !== '' && !data.some(({ value }) => value === one);
  const missing = ([chosen ?? []].flat() as Value[]).filter(isMissing);
  return missing.length ? [...data, ...missing.map((value) => ({ label: String(value), value }))] : data;
}
