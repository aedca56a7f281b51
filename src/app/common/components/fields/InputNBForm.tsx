import { type InForm, useInForm } from './inForm';
import { InputNB, type InputNBProps } from './InputNB';
import { inputRule } from './rules';

type Props = InputNBProps & InForm & { min?: number | null; max?: number | null };

export function InputNBForm({ control, name, min, max, ...props }: Props) {
  const bound = useInForm({ control, name }, props, inputRule({ ...props, min, max }));
  return <InputNB takesEmpty {...props} {...bound} />;
}
