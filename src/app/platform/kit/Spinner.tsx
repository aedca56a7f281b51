/*
 * Shows the native activity indicator in a theme colour; `size` and `color` follow the spread
 * props, because their values need translating first.
 */
import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';

import { type ColorToken, colorOf } from './theme';

export type SpinnerProps = Omit<ActivityIndicatorProps, 'color' | 'size'> & { size?: 'sm' | 'lg'; color?: ColorToken };

export function Spinner({ size = 'sm', color = 'primary.500', ...props }: SpinnerProps) {
  return <ActivityIndicator {...props} size={size === 'lg' ? 'large' : 'small'} color={colorOf(color)} />;
}
