import { type FormState, type Rule, useField } from './formState';

/** What a field needs to stand in a form. */
export type InForm = { control: FormState; name: string };

type Props<Shown, Reported> = {
  defaultValue?: Shown | null;
  error?: string;
  onChangeValue?: (value: Reported) => void;
};

/**
 * Ties a control to its form: it shows what the form holds, and `defaultValue` until it holds something. A caller with
 * an `onChangeValue` of its own keeps the value itself.
 */
export function useInForm<Shown, Reported extends Shown>(
  { control, name }: InForm,
  props: Props<Shown, Reported>,
  rule: Rule<Shown | null>,
) {
  const { value, error, onChange } = useField(control, name, rule);
  return {
    defaultValue: value === undefined ? props.defaultValue : value,
    error: props.error ?? error,
    onChangeValue: props.onChangeValue ?? onChange,
  };
}
