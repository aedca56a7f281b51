/*
 * Binds the HTML field to one value of a form. What `useInForm` returns is spread after the
 * caller's props, so it wins where both set the same one.
 */
import { type InForm, useInForm } from '@/common/components/fields/inForm';
import { requiredRule } from '@/common/components/fields/rules';

import { HTMLInput, type HTMLInputProps } from './HTMLInput';

type Props<Values extends object> = HTMLInputProps & InForm<Values, string>;

export function HTMLInputForm<Values extends object>({ control, name, rule, ...props }: Props<Values>) {
  const bound = useInForm({ control, name, rule }, props, requiredRule(props.required));
  return <HTMLInput {...props} {...bound} />;
}
