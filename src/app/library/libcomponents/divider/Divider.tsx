/*
 * Draws a full-width line, 1 point high unless told otherwise. Without a theme colour the plain
 * one is used, so the line is visible by default.
 */
import { memo } from 'react';
import { View } from 'react-native';

import { type ColorTheme, useThemeColor } from '@/core/theme/navigationTheme';

export type DividerProps = {
  height?: number;
  color?: string;
  /** A colour of the navigation theme; goes before `color`. */
  colorTheme?: ColorTheme;
};

export const Divider = memo(function Divider({ height = 1, color = '#bbb', colorTheme }: DividerProps) {
  return <View style={{ width: '100%', height, backgroundColor: useThemeColor(colorTheme) ?? color }} />;
});
