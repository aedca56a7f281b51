/*
 * Ties `InputNB` to a form and checks its text with `inputRule`. An empty value from the form
 * empties the box too, because `takesEmpty` is on unless the caller sets it otherwise.
 */
import { type InForm, useInForm } from './inForm';
import { InputNB, type InputNBProps } from './InputNB';
import { inputRule } from './rules';

type Props<Values extends object> = InputNBProps &
  InForm<Values, string | number, string> & {
    min?: number | null;
    max?: number | null;
  };

export function InputNBForm<Values extends object>({ control, name, rule, min, max, ...props }: Props<Values>) {
  const bound = useInForm({ control, name, rule }, props, inputRule({ ...props, min, max }));
  return <InputNB takesEmpty {...props} {...bound} />;
}
