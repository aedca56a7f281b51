import { useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { translate } from '@/core/i18n/translate';
import { DATE, type DateValue, formatDate, readDate, TIME } from '@/core/utils/dateText';
import { WIDTH } from '@/core/utils/sizing';
import { DateTimePicker } from '@/platform/DateTimePicker';
import { KitIcon } from '@/platform/kit/icons';
import { Pressable } from '@/platform/kit/Pressable';
import { Text } from '@/platform/kit/Text';
import type { DateTimeMode } from '@/platform/types';

import { FieldFrame } from './FieldFrame';
import { type InForm, useInForm } from './inForm';

type Props = InForm & {
  defaultValue?: DateValue;
  mode?: DateTimeMode;
  isRequired?: boolean;
  label?: string;
  placeholder?: string;
  isDisabled?: boolean;
  minDate?: Date;
  maxDate?: Date;
  error?: string;
  customContainerStyle?: StyleProp<ViewStyle>;
};

const formats: Record<DateTimeMode, string[]> = { date: [DATE], time: [TIME], datetime: [TIME, DATE] };

/** A date, a time or both; the form gets a `Date`. */
export function DatePickerForm({ control, name, ...props }: Props) {
  const { mode = 'datetime', isRequired, label, placeholder, isDisabled = false, minDate, maxDate } = props;
  const [isOpen, setIsOpen] = useState(false);
  // Records come with null for an empty date, which is an answer.
  const { defaultValue, error, onChangeValue } = useInForm<DateValue, Date>({ control, name }, props, (value) =>
    isRequired && value === undefined ? translate('tavlo:Required') : undefined,
  );

  const date = readDate(defaultValue);
  const texts = date
    ? formats[mode].map((format) => formatDate(date, format))
    : [isDisabled ? '--' : placeholder || 'Chọn'];
  const background = !date && isDisabled ? 'gray.200' : '#ABABAB66';

  return (
    <FieldFrame inRow label={label} required={isRequired} error={error} style={props.customContainerStyle}>
      <Pressable
        baseStyle={styles.display}
        isDisabled={isDisabled}
        accessibilityLabel={[label, ...texts].filter(Boolean).join(' ')}
        onPress={() => setIsOpen(true)}
      >
        {texts.map((text) => (
          <Text
            key={text}
            fontSize="xs"
            color="black"
            style={[styles.chip, { backgroundColor: background }, !!error && styles.wrong]}
          >
            {text}
          </Text>
        ))}
        <KitIcon name="chevronDown" size={WIDTH(22)} color={isDisabled ? 'gray.200' : 'black'} />
      </Pressable>
      <DateTimePicker
        isVisible={isOpen}
        mode={mode}
        value={date}
        minimumDate={minDate}
        maximumDate={maxDate}
        confirmText={translate('tavlo:Agree')}
        cancelText={translate('tavlo:Cancel')}
        onCancel={() => setIsOpen(false)}
        onConfirm={(picked) => {
          setIsOpen(false);
          onChangeValue(picked);
        }}
      />
    </FieldFrame>
  );
}

const styles = StyleSheet.create({
  display: { flexDirection: 'row', alignItems: 'center', gap: WIDTH(6), minHeight: 36 },
  chip: { paddingHorizontal: WIDTH(8), lineHeight: 24, borderRadius: 4, overflow: 'hidden' },
  wrong: { borderWidth: 1, borderColor: 'rgb(255, 59, 48)' },
});
