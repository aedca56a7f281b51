import { translate } from '@/core/i18n/translate';
import { Input, type InputProps, TextArea } from '@/platform/kit/Input';

import { FieldFrame, type FieldFrameProps } from './FieldFrame';

type Props = Omit<InputProps, 'isReadOnly'> &
  Pick<FieldFrameProps, 'label' | 'hint' | 'required' | 'error'> & {
    /** Four lines under the label, in place of a short box beside it. */
    textArea?: boolean;
    isDisabled?: boolean;
  };

/** A compact field that leaves its value to the caller. */
export function InputLabel({ label, hint, required, error, textArea = false, isDisabled = false, ...input }: Props) {
  const common: InputProps = {
    placeholder: translate('tavlo:Nhap'),
    ...input,
    ...(isDisabled && { placeholder: '', isReadOnly: true }),
  };
  return (
    <FieldFrame label={label} hint={hint} required={required} error={error} inRow={!textArea}>
      {textArea ? (
        <TextArea {...common} />
      ) : (
        <Input width={96} {...common} style={[{ textAlign: 'center' }, common.style]} />
      )}
    </FieldFrame>
  );
}
