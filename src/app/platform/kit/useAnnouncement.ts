import { useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';

/** Has the phone's screen reader say a text that shows for a moment only. Browsers find it by its role. */
export function useAnnouncement(text?: string) {
  useEffect(() => {
    if (text) AccessibilityInfo.announceForAccessibility(text);
  }, [text]);
}
