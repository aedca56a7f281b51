import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';

import { type ColorToken, colorOf, type TextSize, textSizes } from './theme';

const faces: Record<string, string> = {
  '100': 'Thin',
  '300': 'Light',
  '400': 'Regular',
  '500': 'Medium',
  '600': 'SemiBold',
  '700': 'Bold',
  '800': 'ExtraBold',
  normal: 'Regular',
  bold: 'Bold',
};

/** Every weight is a face of its own: a thickened regular one looks wrong on accents. */
export const faceOf = (weight: TextStyle['fontWeight'] = '400', isItalic = false) =>
  `BeVietnamPro-${isItalic ? 'Italic' : (faces[weight] ?? 'Regular')}`;

export type TextStyleProps = {
  fontSize?: TextSize;
  color?: ColorToken;
  fontWeight?: TextStyle['fontWeight'];
  italic?: boolean;
  style?: StyleProp<TextStyle>;
};

export function textStyle({
  fontSize = 'sm',
  color = 'gray.900',
  fontWeight,
  italic,
  style,
}: TextStyleProps): TextStyle {
  const { fontWeight: ownWeight = fontWeight, fontStyle, ...own } = StyleSheet.flatten(style) ?? {};
  const { lineHeight, ...size } = textSizes[fontSize];
  return {
    ...size,
    // A size of the caller's own would be cut off by this line height.
    ...(own.fontSize === undefined && { lineHeight }),
    color: colorOf(color),
    fontFamily: faceOf(ownWeight, italic ?? fontStyle === 'italic'),
    ...own,
  };
}
