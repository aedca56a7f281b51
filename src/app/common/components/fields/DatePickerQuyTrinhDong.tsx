/*
 * Shows a date as a chip that opens the picker, and keeps the picked date in its own state, so it
 * is seen even if the caller doesn't hand it back. A confirmed date goes into that state and then
 * to `onDateChange`; cancelling just closes the picker. A later `defaultValue` takes the place of
 * what was picked.
 */
import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { translate } from '@/core/i18n/translate';
import { DATE, type DateValue, formatDate, readDate, TIME } from '@/core/utils/dateText';
import { DateTimePicker } from '@/platform/DateTimePicker';
import type { DateTimeMode } from '@/platform/types';

import { ChipButton } from './ChipButton';
import { FieldFrame } from './FieldFrame';
import { useSeededState } from './useSeededState';

export type DatePickerProps = {
  /** A later one replaces what is shown, also when it is empty. */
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
  /** Offers to take the date back, unless it is required. */
  onClear?: () => void;
};

/**
 * One text on the chip for each format: 'datetime' gives two, the time before the date.
 */
const formats: Record<DateTimeMode, string[]> = { date: [DATE], time: [TIME], datetime: [TIME, DATE] };

/** A date, a time or both. */
export function DatePickerQuyTrinhDong(props: DatePickerProps & { onDateChange?: (date: Date) => void }) {
  const { defaultValue, mode = 'datetime', label, isDisabled, error, onDateChange, onClear } = props;
  const [isOpen, setIsOpen] = useState(false);
  const [value, setValue] = useSeededState(defaultValue);
  // Both the chip and the picker work from this reading, so a stored text and a picked `Date` are
  // treated alike. Without a date the chip gets no texts, just the placeholder.
  const date = readDate(value);
  return (
    <FieldFrame inRow label={label} required={props.isRequired} error={error} style={props.customContainerStyle}>
      <ChipButton
        texts={date && formats[mode].map((format) => formatDate(date, format)!)}
        placeholder={props.placeholder}
        isDisabled={isDisabled}
        onPress={() => setIsOpen(true)}
        onClear={onClear}
      />
      <DateTimePicker
        isVisible={isOpen}
        mode={mode}
        value={date}
        minimumDate={props.minDate}
        maximumDate={props.maxDate}
        confirmText={translate('tavlo:Agree')}
        cancelText={translate('tavlo:Cancel')}
        onCancel={() => setIsOpen(false)}
        onConfirm={(picked) => {
          setIsOpen(false);
          setValue(picked);
          onDateChange?.(picked);
        }}
      />
    </FieldFrame>
  );
}
