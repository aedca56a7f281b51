import type { OptionItem } from '@/core/constants/options';

/** The chosen values: any number of them in multiple mode, else exactly one, which is empty for no choice. */
export type Picked = readonly string[];

export const valueOf = ({ value }: OptionItem) => String(value ?? '');

/** The selection that a default stands for. What is neither a text nor a list of texts chooses nothing. */
export function startOf(defaultValue: unknown, isMultiple: boolean): Picked {
  const values = [defaultValue || []].flat();
  const preset = values.every((value) => typeof value === 'string') ? values : [];
  return isMultiple ? preset : [preset[0] ?? ''];
}

/** The selection after a tap on a value; a second tap takes it back. */
export function pick(picked: Picked, value: string, isMultiple: boolean): Picked {
  const others = picked.filter((other) => other !== value);
  const isNew = others.length === picked.length;
  if (isMultiple) return isNew ? [...picked, value] : others;
  return [isNew ? value : ''];
}

/** The only choice's label, or how many there are; nothing when there is none that an option has. */
export function describe(picked: Picked, data: readonly OptionItem[], multipleText: string) {
  if (picked.length > 1) return multipleText.replace('%d', String(picked.length));
  return picked[0] ? data.find((option) => valueOf(option) === picked[0])?.label : undefined;
}
