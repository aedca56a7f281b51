import { type InForm, useInForm } from './inForm';
import { MultiChoicesNB, type MultiChoicesNBProps } from './MultiChoicesNB';
import { requiredRule } from './rules';

export function MultiChoiceForm({ control, name, ...props }: MultiChoicesNBProps & InForm) {
  const bound = useInForm({ control, name }, props, requiredRule(props.required));
  return <MultiChoicesNB {...props} {...bound} />;
}
