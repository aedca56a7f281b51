import { type InForm, useInForm } from './inForm';
import { InputNB, type InputNBProps } from './InputNB';
import { inputRule } from './rules';

type Props = InputNBProps &
  InForm & {
    min?: number | null;
    max?: number | null;
    /** Blanks alone are no answer, such as for a title. */
    refusesBlanks?: boolean;
  };

export function InputNBForm({ control, name, min, max, refusesBlanks, ...props }: Props) {
  const bound = useInForm({ control, name }, props, inputRule({ ...props, min, max, refusesBlanks }));
  return <InputNB takesEmpty {...props} {...bound} />;
}
