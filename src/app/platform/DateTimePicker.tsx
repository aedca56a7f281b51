import { lazy, Suspense } from 'react';

import type { DateTimePickerProps } from './types';

const NativePicker = lazy(() => import('react-native-modal-datetime-picker'));

/** The system's own picker, in Vietnamese and with 24 hours. Android names its two buttons itself. */
export function DateTimePicker({ value, confirmText, cancelText, ...props }: DateTimePickerProps) {
  return (
    <Suspense>
      <NativePicker
        {...props}
        date={value}
        locale="vi"
        is24Hour
        confirmTextIOS={confirmText}
        cancelTextIOS={cancelText}
      />
    </Suspense>
  );
}
