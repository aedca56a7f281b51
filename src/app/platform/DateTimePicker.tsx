import { lazy, Suspense, useEffect, useRef, useState } from 'react';
import { Keyboard } from 'react-native';

import { momentOn, toInputText } from './localDateText';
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
  const wheels = useWheels(props);
  return (
    <Suspense>
      <NativePicker
        {...props}
        {...wheels}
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

/** The longest that a wheel turns on, in milliseconds. */
const TURNING = 2000;

/**
 * An iPhone's wheel tells its date only once it stands still. Whoever agrees before that means the date at which it
 * stops, so the answer waits for it.
 */
function useWheels({ isVisible, mode, onConfirm }: Pick<DateTimePickerProps, 'isVisible' | 'mode' | 'onConfirm'>) {
  const wheels = useRef<{ turning: number; agreed?: Date; rest?: ReturnType<typeof setTimeout> }>({ turning: 0 });
  useEffect(
    () => () => {
      clearTimeout(wheels.current.rest);
      wheels.current = { turning: 0 };
    },
    [isVisible],
  );
  const settle = () => {
    const { agreed, rest } = wheels.current;
    clearTimeout(rest);
    wheels.current = { turning: 0 };
    if (agreed) onConfirm(mode === 'date' ? momentOn(toInputText(agreed, mode)) : agreed);
  };
  return {
    onTouchEnd() {
      const now = wheels.current;
      now.turning++;
      clearTimeout(now.rest);
      // One that comes back to where it was tells nothing.
      now.rest = setTimeout(settle, TURNING);
    },
    onChange(date: Date) {
      const now = wheels.current;
      if (now.agreed) now.agreed = date;
      if (--now.turning <= 0) settle();
    },
    onConfirm(date: Date) {
      wheels.current.agreed = date;
      if (!wheels.current.turning) settle();
    },
  };
}

/** The value, or now, moved within the bounds: iOS doesn't check what is confirmed without a turn of its wheels. */
function startOf({ value = new Date(), minimumDate, maximumDate }: Partial<DateTimePickerProps>) {
  if (minimumDate && value < minimumDate) return minimumDate;
  return maximumDate && value > maximumDate ? maximumDate : value;
}
