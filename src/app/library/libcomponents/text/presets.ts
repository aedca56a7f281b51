/*
 * Holds the fonts and the named text styles, which `preset` builds from a font, a size and a line
 * height.
 */
import type { TextStyle } from 'react-native';

import { sizeScale } from '@/core/utils/sizing';

export const FontDefault = { primary: 'Roboto-Medium', secondary: 'Roboto-Medium' };

/**
 * Scales the font size but leaves the line height as given.
 */
const preset = (font: keyof typeof FontDefault, size: number, lineHeight: number): TextStyle => ({
  color: '#000000',
  fontFamily: FontDefault[font],
  fontSize: sizeScale(size),
  lineHeight,
});

/**
 * `satisfies` checks the entries as text styles yet keeps their names, so `keyof` yields the exact
 * presets. `default` sets nothing.
 */
export const textPresets = {
  linkTitle: preset('primary', 24, 32),
  linkSubtitle: preset('primary', 20, 32),
  linkLarge: preset('primary', 18, 34),
  linkMedium: preset('primary', 16, 30),
  linkSmall: preset('primary', 14, 20),
  linkXSmall: preset('primary', 11, 20),
  linkXXSmall: preset('primary', 9, 20),
  textMedium: preset('secondary', 16, 30),
  textSmall: preset('secondary', 14, 20),
  textXSmall: preset('secondary', 11, 20),
  textXXSmall: preset('secondary', 9, 20),
  default: {},
} satisfies Record<string, TextStyle>;
