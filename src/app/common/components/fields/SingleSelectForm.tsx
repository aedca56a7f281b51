/*
 * Ties a SingleSelect to a form: useInForm supplies its value, message and handler, which are
 * spread last and so win over the caller's props.
 */
import type { OptionItem } from '@/core/constants/options';

import { emptying, type InForm, useInForm } from './inForm';
import { requiredRule } from './rules';
import { SingleSelect, type SingleSelectProps } from './SingleSelect';

type Props<Values extends object, Value> = SingleSelectProps<Value> & InForm<Values, Value>;

export function SingleSelectForm<Values extends object, Value = OptionItem['value']>({
  control,
  name,
  rule,
  ...props
}: Props<Values, Value>) {
  const bound = useInForm({ control, name, rule }, props, requiredRule(props.required));
  // A caller's own onClear replaces the emptying, since props come after it.
  return <SingleSelect onClear={emptying({ control, name })} {...props} {...bound} />;
}
