/*
 * Lets a date, a time or both be chosen in a modal with the browser's own input. The input keeps
 * its own content and reports edits as text; that text is checked against the bounds and turned
 * into a date once the confirm button is pressed. Cancelling and closing the modal both end in
 * onCancel.
 */
import { type CSSProperties, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from './kit/Button';
import { Modal } from './kit/Modal';
import { Text } from './kit/Text';
import { boundsOf, fromInputText, isPickable, toInputText, writtenText } from './localDateText';
import type { DateTimeMode, DateTimePickerProps } from './types';

const inputs: Record<DateTimeMode, { type: string; label: string }> = {
  date: { type: 'date', label: 'Ngày' },
  time: { type: 'time', label: 'Giờ' },
  datetime: { type: 'datetime-local', label: 'Ngày và giờ' },
};

export function DateTimePicker({ isVisible, onCancel, ...props }: DateTimePickerProps) {
  return (
    <Modal isOpen={isVisible} onClose={onCancel}>
      <Card {...props} onCancel={onCancel} />
    </Modal>
  );
}

function Card(props: Omit<DateTimePickerProps, 'isVisible'>) {
  const { mode, value, minimumDate, maximumDate, confirmText, cancelText, onConfirm, onCancel } = props;
  // Kept from the first render, so that a missing value doesn't become a new moment with each one;
  // confirming hands it to fromInputText along with the text.
  const [start] = useState(() => value ?? new Date());
  const bounds = boundsOf(mode, minimumDate, maximumDate);
  // Bounds are compared as text, which for a date has the form 2026-12-23 and so sorts by time:
  // with a first day of 2026-12-28, the input starts at 2026-12-28.
  const [text, setText] = useState(() => {
    const now = toInputText(start, mode);
    return now < bounds.min ? bounds.min : now > bounds.max ? bounds.max : now;
  });
  const [startText] = useState(text);
  // Decides both whether the date is written out and whether the confirm button can be pressed.
  const isReady = isPickable(text, bounds);
  const { type, label } = inputs[mode];
  return (
    <View style={styles.card}>
      <input
        type={type}
        aria-label={label}
        // Never set again: Firefox would then empty a date of which one part is deleted.
        defaultValue={startText}
        {...bounds}
        onChange={(event) => setText(event.target.value)}
        style={inputStyle}
      />
      {mode !== 'time' && <Text style={styles.written}>{isReady ? writtenText(text) : '--'}</Text>}
      <View style={styles.buttons}>
        <Button flex={1} variant="outline" onPress={onCancel}>
          {cancelText}
        </Button>
        <Button flex={1} isDisabled={!isReady} onPress={() => onConfirm(fromInputText(text, mode, start))}>
          {confirmText}
        </Button>
      </View>
    </View>
  );
}

const inputStyle: CSSProperties = {
  font: '16px BeVietnamPro-Regular, sans-serif',
  height: 48,
  padding: '0 8px',
  border: '1px solid #c0c4cb',
  borderRadius: 8,
};

const styles = StyleSheet.create({
  card: { width: 311, gap: 20, padding: 20, borderRadius: 12, backgroundColor: 'white' },
  written: { textAlign: 'center' },
  buttons: { flexDirection: 'row', gap: 12 },
});
