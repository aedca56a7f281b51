/*
 * Draws a named picture from icons as a tinted square, and wraps it in a button when there is an
 * onPress.
 */
import { memo } from 'react';

import { type ColorTheme, useThemeColor } from '@/core/theme/navigationTheme';
import { PlainPressable } from '@/platform/kit/Pressable';
import { Picture, type PictureProps } from '@/platform/Picture';

import { type IconKey, icons } from './icons';

export type IconProps = Pick<PictureProps, 'resizeMode'> & {
  icon: IconKey;
  size?: number;
  color?: string;
  /** A colour of the navigation theme; goes before `color`. */
  colorTheme?: ColorTheme;
  onPress?: () => void;
  /** What a press does. */
  accessibilityLabel?: string;
};

export const Icon = memo(function Icon(props: IconProps) {
  const { icon, size = 24, color, colorTheme, onPress, accessibilityLabel, resizeMode = 'contain' } = props;
  // The hook has to stay above the early returns, so that it runs in every render.
  const tintColor = useThemeColor(colorTheme) ?? color;
  if (!icons[icon]) return null;
  const picture = (
    <Picture source={icons[icon]} tintColor={tintColor} resizeMode={resizeMode} style={{ width: size, height: size }} />
  );
  // Without a handler the bare picture is returned, and accessibilityLabel has no effect.
  if (!onPress) return picture;
  return (
    <PlainPressable accessibilityRole="button" accessibilityLabel={accessibilityLabel} hitSlop={10} onPress={onPress}>
      {picture}
    </PlainPressable>
  );
});
