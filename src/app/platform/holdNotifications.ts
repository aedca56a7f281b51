import type { AlertButton } from 'react-native';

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

/** The buttons of an alert that holds notifications from now on until one is pressed. */
export function holdingButtons(buttons: AlertButton[] = [{ text: 'OK' }]): AlertButton[] {
  const answered = holdNotifications();
  return buttons.map((button) => ({
    ...button,
    onPress: () => {
      answered();
      button.onPress?.();
    },
  }));
}
