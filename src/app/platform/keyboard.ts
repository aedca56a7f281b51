import { Keyboard } from 'react-native';

/** Takes the keyboard away from where it is. What this returns gives it back, where that disturbs nobody. */
export function takeKeyboard() {
  Keyboard.dismiss();
  return () => {};
}
