import { StatusBar, type StatusBarProps } from 'react-native';

import { useIsInFront } from '@/platform/kit/useIsInFront';

/** A status bar setting that counts only while its screen is in front. */
export function FocusAwareStatusBar({ barStyle = 'dark-content', ...props }: StatusBarProps) {
  return useIsInFront() ? <StatusBar barStyle={barStyle} {...props} /> : null;
}
