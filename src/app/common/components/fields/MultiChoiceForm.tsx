/*
 * Ties a group of checkboxes to a form, which holds the ticked values as an array. What
 * `useInForm` returns is spread last, so it wins over the caller's props of the same name.
 */
import type { OptionItem } from '@/core/constants/options';

import { type InForm, useInForm } from './inForm';
import { MultiChoicesNB, type MultiChoicesNBProps } from './MultiChoicesNB';
import { requiredRule } from './rules';

type Props<Values extends object, Value> = MultiChoicesNBProps<Value> & InForm<Values, readonly Value[], Value[]>;

export function MultiChoiceForm<Values extends object, Value = OptionItem['value']>({
  control,
  name,
  rule,
  ...props
}: Props<Values, Value>) {
  const bound = useInForm({ control, name, rule }, props, requiredRule(props.required));
  return <MultiChoicesNB {...props} {...bound} />;
}
