/*
 * Turns an icon's name into a character of the icon font and draws it as Text, so size and colour
 * are plain text styles. The caller's other props and style are applied last and can override the
 * defaults.
 */
import { Text, type TextProps, type TextStyle } from 'react-native';

import { type ColorTheme, useTheme } from '@/core/theme/navigationTheme';

import { glyphCodes, type GlyphKey, ICONS } from './glyphs';

type Props = TextProps & {
  icon: GlyphKey;
  size?: number;
  color?: string;
  /** A colour of the navigation theme; goes before `color`. */
  colorTheme?: ColorTheme;
};

/** One glyph of the icon font. */
export function VectorIcon({ icon, size = 24, color, colorTheme, style, ...rest }: Props) {
  const { colors } = useTheme();
  const code = glyphCodes.get(ICONS[icon]);
  const look: TextStyle = {
    fontFamily: 'icons',
    fontSize: size,
    lineHeight: size,
    includeFontPadding: false,
    color: colorTheme ? colors[colorTheme] : color,
  };
  // A name without a code leaves the Text empty.
  return (
    <Text aria-hidden allowFontScaling={false} selectable={false} {...rest} style={[look, style]}>
      {code && String.fromCodePoint(code)}
    </Text>
  );
}
