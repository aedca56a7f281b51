import type { OptionItem } from '@/core/constants/options';

import { type InForm, useInForm } from './inForm';
import { requiredRule } from './rules';
import { SingleSelect, type SingleSelectProps } from './SingleSelect';

type Props<Value> = SingleSelectProps<Value> & InForm;

export function SingleSelectForm<Value = OptionItem['value']>({ control, name, ...props }: Props<Value>) {
  const bound = useInForm({ control, name }, props, requiredRule(props.required));
  return <SingleSelect {...props} {...bound} />;
}
