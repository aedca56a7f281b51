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

/** A text inside another one takes over what it doesn't say itself. */
export function textStyle({ fontSize, color, fontWeight, italic, style }: TextStyleProps, isInside = false): TextStyle {
  const { fontWeight: weight = fontWeight, fontStyle, ...own } = StyleSheet.flatten(style) ?? {};
  const isItalic = italic ?? fontStyle === 'italic';
  const size = fontSize ?? (isInside ? undefined : 'sm');
  const ink = color ?? (isInside ? undefined : 'gray.900');
  return {
    ...(size && textSizes[size]),
    // A size of the caller's own would be cut off by this line height.
    ...(own.fontSize !== undefined && { lineHeight: undefined }),
    ...(ink && { color: colorOf(ink) }),
    ...((!isInside || weight || isItalic) && { fontFamily: faceOf(weight, isItalic) }),
    ...own,
  };
}
