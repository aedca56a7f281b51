import { translate } from '@/core/i18n/translate';
import { HEIGHT, WIDTH } from '@/core/utils/sizing';
import { Box } from '@/platform/kit/Box';
import { Input, type InputProps, TextArea } from '@/platform/kit/Input';

import { TextLabelQuyTrinh } from './TextLabelQuyTrinh';

type Props = Omit<InputProps, 'isReadOnly'> & {
  label?: string;
  /** After the label, in a lighter colour. */
  hint?: string;
  /** Four lines under the label, in place of a short box beside it. */
  textArea?: boolean;
  isDisabled?: boolean;
};

/** A compact field that leaves its value and its message to the caller. */
export function InputLabel({ label, hint, textArea = false, isDisabled = false, ...input }: Props) {
  const common: InputProps = {
    accessibilityLabel: label,
    placeholder: translate('tavlo:Nhap'),
    ...input,
    ...(isDisabled && { placeholder: '', isReadOnly: true }),
  };
  if (textArea) {
    return (
      <Box>
        <TextLabelQuyTrinh label={label} hint={hint} flex={0} style={{ marginBottom: HEIGHT(4) }} />
        <TextArea {...common} />
      </Box>
    );
  }
  return (
    <Box baseStyle={{ flexDirection: 'row', alignItems: 'center', gap: WIDTH(12) }}>
      <TextLabelQuyTrinh label={label} hint={hint} />
      <Input width={96} {...common} style={[{ textAlign: 'center' }, common.style]} />
    </Box>
  );
}
