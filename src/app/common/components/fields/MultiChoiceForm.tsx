import type { OptionItem } from '@/core/constants/options';

import { type InForm, useInForm } from './inForm';
import { MultiChoicesNB, type MultiChoicesNBProps } from './MultiChoicesNB';
import { requiredRule } from './rules';

type Props<Values extends object> = MultiChoicesNBProps & InForm<Values, readonly OptionItem['value'][]>;

export function MultiChoiceForm<Values extends object>({ control, name, rule, ...props }: Props<Values>) {
  const bound = useInForm({ control, name, rule }, props, requiredRule(props.required));
  return <MultiChoicesNB {...props} {...bound} />;
}
