import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { EKieuDuLieu } from '@/core/constants/formFields';
import { translate } from '@/core/i18n/translate';
import { decimalText, readDecimal, readQuantity, shownAmount, typedAmount, withThousands } from '@/core/utils/numbers';
import { Box } from '@/platform/kit/Box';
import { Input, type InputProps, TextArea } from '@/platform/kit/Input';
import { Text } from '@/platform/kit/Text';

import { FieldFrame, type FieldFrameProps } from './FieldFrame';
import { useSeededState } from './useSeededState';

export type InputNBProps = Omit<FieldFrameProps, 'children' | 'action' | 'inRow'> & {
  /** A later one replaces what is shown; an empty one only with `takesEmpty`. */
  defaultValue?: string | number | null;
  takesEmpty?: boolean;
  placeholder?: string;
  /** Four lines in place of one. */
  textArea?: boolean;
  /** An `EKieuDuLieu` text: only numbers can be typed into their kinds. */
  type?: string;
  /** An amount in đồng: of "350.000" the dot is no decimal point, and thousands show while they are typed. */
  isMoney?: boolean;
  /** An area or a count: dots before three digits part its thousands. */
  isQuantity?: boolean;
  /** For texts that aren't only words, such as phone numbers. */
  keyboardType?: InputProps['keyboardType'];
  maxLength?: number;
  isDisabled?: boolean;
  onChangeValue?: (text: string) => void;
  onBlur?: () => void;
};

type Kind = {
  keyboardType: InputProps['keyboardType'];
  /** The value that is typed. */
  clean: (typed: string) => string;
  /** What stands in the field for a value, if that isn't the value itself. */
  show?: (value: string) => string;
  /** Leaves alone what is typed until the field is left, when people see how it was understood. */
  waits?: boolean;
};

/** What isn't a number stays as it is typed, for the rules to refuse. */
const ifNumber = (read: (text: string) => number, write: (number: number) => string) => (text: string) => {
  const number = read(text);
  return !text.trim() || Number.isNaN(number) ? text : write(number);
};

// What is typed becomes what is saved, so people see at once how their comma is read. Dots before it part thousands.
const withPoint = (text: string) => text.replace(/\.(?=\d{3}(\.\d{3})*,)/g, '').replaceAll(',', '.');
const kinds: Record<string, Kind> = {
  [EKieuDuLieu.NUMBER]: { keyboardType: 'numeric', clean: (text) => withPoint(text).replace(/[^\d.]/g, '') },
  [EKieuDuLieu.DECIMAL]: {
    keyboardType: 'decimal-pad',
    clean: ifNumber(readDecimal, String),
    show: decimalText,
    waits: true,
  },
};
const money: Kind = { keyboardType: 'numeric', clean: typedAmount, show: shownAmount };
const quantity: Kind = {
  keyboardType: 'decimal-pad',
  clean: ifNumber(readQuantity, String),
  show: ifNumber(Number, withThousands),
  waits: true,
};
const plain: Kind = { keyboardType: 'default', clean: (text) => text };

export function InputNB(props: InputNBProps) {
  const { defaultValue, placeholder = translate('tavlo:Enter_here'), textArea = false, type = '', ...rest } = props;
  const { takesEmpty = false, isMoney, isQuantity, keyboardType, maxLength, isDisabled = false, ...others } = rest;
  const { onChangeValue, onBlur, ...frame } = others;
  const [text, setText] = useSeededState(String(defaultValue ?? ''), (seed) => takesEmpty || seed !== '');
  const kind = isMoney ? money : isQuantity ? quantity : (kinds[type] ?? plain);
  const [typed, setTyped] = useState<string>();
  const isTyping = kind.waits && typed !== undefined && kind.clean(typed) === text;
  const shown = isTyping ? typed : (kind.show?.(text) ?? text);
  const Control = textArea ? TextArea : Input;
  return (
    <FieldFrame {...frame}>
      {isDisabled ? (
        <FixedText text={shown} isInvalid={!!frame.error} />
      ) : (
        <Control
          value={shown}
          placeholder={placeholder}
          keyboardType={keyboardType ?? kind.keyboardType}
          maxLength={maxLength}
          // Between the dots of its thousands, a digit more or less would turn "1.200" into 1.2.
          onFocus={() => kind.waits && setTyped(shown.replaceAll('.', ''))}
          onBlur={() => {
            setTyped(undefined);
            onBlur?.();
          }}
          onChangeText={(changed) => {
            const next = kind.clean(changed);
            setTyped(changed);
            setText(next);
            onChangeValue?.(next);
          }}
        />
      )}
    </FieldFrame>
  );
}

/** An input that can't be edited would cut off a long name. */
export const FixedText = ({ text, isInvalid = false }: { text: string; isInvalid?: boolean }) => (
  <Box bg="gray.200" borderColor={isInvalid ? 'red.600' : 'gray.300'} style={styles.fixed}>
    <Text selectable>{text}</Text>
  </Box>
);

const styles = StyleSheet.create({
  fixed: { minHeight: 44, paddingHorizontal: 12, paddingVertical: 10, borderWidth: 1, borderRadius: 8 },
});
