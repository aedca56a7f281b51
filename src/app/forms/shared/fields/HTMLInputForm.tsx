import { type InForm, useInForm } from '@/common/components/fields/inForm';
import { requiredRule } from '@/common/components/fields/rules';

import { HTMLInput, type HTMLInputProps } from './HTMLInput';

export function HTMLInputForm({ control, name, ...props }: HTMLInputProps & InForm) {
  const bound = useInForm({ control, name }, props, requiredRule(props.required));
  return <HTMLInput {...props} {...bound} />;
}
