import { useIsFocused } from '@react-navigation/native';
import { StatusBar, type StatusBarProps } from 'react-native';

/** A status bar setting that counts only while its screen is in front. */
export function FocusAwareStatusBar({ barStyle = 'dark-content', ...props }: StatusBarProps) {
  return useIsFocused() ? <StatusBar barStyle={barStyle} {...props} /> : null;
}
