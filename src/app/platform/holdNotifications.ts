import type { AlertButton, AlertOptions } from 'react-native';

/** Milliseconds after an answer. By then a save or another question that it led to has begun. */
const MOMENT = 100;

let holds = 0;
let tapped: (() => void) | undefined;

function goOn() {
  if (holds) return;
  const open = tapped;
  tapped = undefined;
  open?.();
}

function release() {
  holds--;
  goOn();
}

/** Keeps tapped notifications from opening their screen below a question. Returns how to tell that it was answered. */
export function holdNotifications() {
  holds++;
  return () => void setTimeout(release, MOMENT);
}

/** Opens a notification, at once unless something holds it. Of several that are held, the newest opens. */
export function openWhenFree(open: () => void) {
  tapped = open;
  goOn();
}

/** An alert's buttons and options. From now on it holds notifications until it is answered, or gone without an answer. */
export function holdingAlert(buttons: AlertButton[] = [{ text: 'OK' }], options?: AlertOptions) {
  const answered = holdNotifications();
  const releasing = (act?: () => void) => () => {
    answered();
    act?.();
  };
  return [
    buttons.map((button) => ({ ...button, onPress: releasing(button.onPress) })),
    { ...options, onDismiss: releasing(options?.onDismiss) },
  ] as const;
}
