import type { RefObject } from 'react';
import { AccessibilityInfo, type View } from 'react-native';

export const useFocusInside = (_dialog: RefObject<View | null>, _isOpen: boolean) => {};
export const usePressingKeys = () => {};

/** Leads the screen reader there and has it say why. Nobody else gets a keyboard over the message. */
export function enterControl(control: View, reason?: string) {
  AccessibilityInfo.sendAccessibilityEvent(control, 'focus');
  if (reason) AccessibilityInfo.announceForAccessibilityWithOptions(reason, { queue: true });
}
