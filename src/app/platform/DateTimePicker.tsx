import { lazy, Suspense, useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

import type { DateTimePickerProps } from './types';

const NativePicker = lazy(() => import('react-native-modal-datetime-picker'));

/** Left without a first day, Android takes 1970 for it as soon as there is a last one. */
const EARLIEST = new Date(1900, 0, 1);

/** The system's own picker, in Vietnamese and with 24 hours. Android names its two buttons itself. */
export function DateTimePicker({ value, confirmText, cancelText, ...props }: DateTimePickerProps) {
  const { isVisible } = props;
  const [opened, setOpened] = useState({ isVisible: false, at: value });
  if (isVisible !== opened.isVisible) setOpened({ isVisible, at: startOf({ value, ...props }) });
  useEffect(() => {
    // Otherwise the keyboard would come back once the picker has closed.
    if (isVisible) Keyboard.dismiss();
  }, [isVisible]);
  return (
    <Suspense>
      <NativePicker
        {...props}
        minimumDate={props.minimumDate ?? EARLIEST}
        date={opened.at}
        locale="vi"
        is24Hour
        confirmTextIOS={confirmText}
        cancelTextIOS={cancelText}
      />
    </Suspense>
  );
}

/** The value, or now, moved within the bounds: iOS doesn't check what is confirmed without a turn of its wheels. */
function startOf({ value = new Date(), minimumDate, maximumDate }: Partial<DateTimePickerProps>) {
  if (minimumDate && value < minimumDate) return minimumDate;
  return maximumDate && value > maximumDate ? maximumDate : value;
}
