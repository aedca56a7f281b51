import { useEffect } from 'react';

import { type FormState, type Rule, useField } from './formState';

/**
 * The names of the values that a field can show, and that can hold what it reports. A form of the server learns its
 * names only while it runs.
 */
type NamesOf<Values, Shown, Reported> = {
  [Name in keyof Values & string]-?: unknown extends Values[Name]
    ? Name
    : [NonNullable<Values[Name]>, Reported] extends [Shown, Values[Name]]
      ? Name
      : never;
}[keyof Values & string];

/** What a field needs to stand in a form. It may show more than it reports: a number of a record comes back as text. */
export type InForm<Values extends object, Shown, Reported extends Shown = Shown> = {
  control: FormState<Values>;
  name: NamesOf<Values, Shown, Reported>;
  /** What this form asks beyond the field's own rules. */
  rule?: Rule<Shown | null>;
};

type Props<Shown, Reported> = {
  /** Put into the form when it holds nothing yet. */
  defaultValue?: Shown | null;
  error?: string;
  onChangeValue?: (value: Reported) => void;
};

/**
 * For the sign that takes an answer back. The form then holds null, and that is sent: the gateway keeps what an edit
 * doesn't name.
 */
export const emptying =
  <Values extends object>({ control, name }: { control: FormState<Values>; name: keyof Values & string }) =>
  () =>
    control.set(name, null as Values[typeof name]);

/** Ties a control to its form. A caller with an `onChangeValue` of its own keeps the value itself. */
export function useInForm<Values extends object, Shown, Reported extends Shown = Shown>(
  { control, name, rule }: InForm<Values, Shown, Reported>,
  props: Props<Shown, Reported>,
  fieldRule: Rule<Shown | null>,
) {
  const { defaultValue, onChangeValue } = props;
  const { value, error, onChange } = useField<Shown | null>(control, name, (held) => fieldRule(held) ?? rule?.(held));

  useEffect(() => {
    const isOwn = !onChangeValue && defaultValue !== undefined && control.get(name) === undefined;
    if (isOwn) control.fill({ [name]: defaultValue } as Partial<Values>);
    // oxlint-disable-next-line react/exhaustive-deps -- only what the field starts with counts
  }, [control, name]);

  return {
    defaultValue: value === undefined ? defaultValue : value,
    error: props.error ?? error,
    onChangeValue: onChangeValue ?? onChange,
  };
}
