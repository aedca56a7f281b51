import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { EKieuDuLieu } from '@/core/constants/formFields';
import { translate } from '@/core/i18n/translate';
import { isNumber, type NumberKind, numberKinds, readNumber, withThousands } from '@/core/utils/numbers';
import type { FormFieldConfig } from '@/network/records/forms';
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
  /** What is typed, such as an 'amount'. A number is left alone until the field is left, which shows how it was read. */
  type?: NumberKind | FormFieldConfig['kieuDuLieu'];
  /** For texts that aren't only words, such as phone numbers. */
  keyboardType?: InputProps['keyboardType'];
  maxLength?: number;
  isDisabled?: boolean;
  onChangeValue?: (text: string) => void;
  onBlur?: () => void;
};

/** Of two numbers, or of a first and a last day, there are more digits. */
const phoneNumber = /^\D*(0|\+)\d([\s().-]*\d){7,13}\D*$/;
const severalNumbers = /\d.*[^\d.,\s]\s*\d|^\D*\d{1,8},\s+\d/;

/** A whole number may come with its unit, as in "12 tiết", and be a phone's. But "2-3" isn't 23, nor "2, 3" 2.3. */
function digitsIn(text: string) {
  if (phoneNumber.test(text)) return text.replace(/\D/g, '');
  return severalNumbers.test(text) ? text : text.replace(/[^\d.,]/g, '');
}

/**
 * What the form gets: no blank at either end, which keyboards put behind a tapped word. Plain digits stay, since some are
 * a phone's, and so does what the rules have to refuse.
 */
function heldOf(typed: string, type: InputNBProps['type']) {
  const text = typed.trim();
  if (!isNumber(type)) return text;
  const digits = type === EKieuDuLieu.NUMBER ? digitsIn(text) : text;
  // The field itself writes dots into an amount, and a digit more may stand between them. Behind a comma they mean decimals.
  const number = readNumber(type === 'amount' ? digits.replace(/(?<!,.*)\./g, '') : digits, type);
  // Two phone numbers with a comma between them aren't one with decimals.
  return /^(\d*|0\d{8}.*)$/.test(digits) || Number.isNaN(number) ? digits : String(number);
}

/** Only an amount has dots: elsewhere, a digit less would turn "1.200" into 1.2. */
function shownOf(held: string, type: InputNBProps['type']) {
  const number = readNumber(held);
  if (!isNumber(type) || Number.isNaN(number)) return held;
  if (type === 'amount') return withThousands(number);
  // A stored phone number may have blanks.
  return /^(\d*$|0\d)/.test(held) ? held : String(number).replace('.', ',');
}

export function InputNB(props: InputNBProps) {
  const { defaultValue, placeholder = translate('tavlo:Enter_here'), textArea = false, type, ...rest } = props;
  const { takesEmpty = false, keyboardType, maxLength, isDisabled = false, onChangeValue, onBlur, ...frame } = rest;
  const [held, setHeld] = useSeededState(String(defaultValue ?? ''), (seed) => takesEmpty || seed !== '');
  // A text that changed under the hand of whoever types would send the next digits to another place.
  const [typed, setTyped] = useState<string>();
  const isTyping = typed !== undefined && heldOf(typed, type) === held;
  const Control = textArea ? TextArea : Input;
  return (
    <FieldFrame {...frame}>
      {isDisabled ? (
        <FixedText text={shownOf(held, type)} isInvalid={!!frame.error} />
      ) : (
        <Control
          value={isTyping ? typed : shownOf(held, type)}
          placeholder={placeholder}
          keyboardType={keyboardType ?? (isNumber(type) ? numberKinds[type].keyboardType : 'default')}
          maxLength={maxLength}
          onBlur={() => {
            setTyped(undefined);
            onBlur?.();
          }}
          onChangeText={(text) => {
            const next = heldOf(text, type);
            setTyped(text);
            setHeld(next);
            onChangeValue?.(next);
          }}
        />
      )}
      <LengthNote text={isTyping ? typed : held} maxLength={maxLength} />
    </FieldFrame>
  );
}

/** A longer text is cut off where it is pasted, which nobody would notice. */
export const LengthNote = ({ text, maxLength = Infinity }: { text: string; maxLength?: number }) =>
  text.length >= maxLength && (
    <Text fontSize="xs" color="gray.500">
      Đã đủ {maxLength} ký tự, không nhận thêm
    </Text>
  );

/** An input that can't be edited would cut off a long name. */
export const FixedText = ({ text, isInvalid = false }: { text: string; isInvalid?: boolean }) => (
  <Box bg="gray.200" borderColor={isInvalid ? 'red.600' : 'gray.300'} style={styles.fixed}>
    <Text selectable>{text}</Text>
  </Box>
);

const styles = StyleSheet.create({
  fixed: { minHeight: 44, paddingHorizontal: 12, paddingVertical: 10, borderWidth: 1, borderRadius: 8 },
});
