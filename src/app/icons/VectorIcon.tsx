import { Text, type TextProps, type TextStyle } from 'react-native';

import { glyphCodes, type GlyphKey, ICONS } from './glyphs';

type Props = TextProps & {
  icon: GlyphKey;
  size?: number;
  color?: string;
};

/** One glyph of the icon font. */
export function VectorIcon({ icon, size = 24, color, style, ...rest }: Props) {
  const code = glyphCodes.get(ICONS[icon]);
  const look: TextStyle = {
    fontFamily: 'icons',
    fontSize: size,
    lineHeight: size,
    includeFontPadding: false,
    color,
  };
  return (
    <Text aria-hidden allowFontScaling={false} selectable={false} {...rest} style={[look, style]}>
      {code && String.fromCodePoint(code)}
    </Text>
  );
}
