import { memo } from 'react';
import { Text as NativeText, type TextProps as NativeTextProps, type TextStyle } from 'react-native';

import { translate, type TranslateOptions, type TextKey } from '@/core/i18n/translate';
import { type ColorTheme, useThemeColor } from '@/core/theme/navigationTheme';
import { propsToStyle } from '@/core/utils/records';
import { sizeScale } from '@/core/utils/sizing';

import { FontDefault, textPresets } from './presets';

type DirectStyles = Pick<
  TextStyle,
  'fontWeight' | 'color' | 'textAlign' | 'textTransform' | 'fontStyle' | 'letterSpacing' | 'lineHeight'
>;

export type TextProps = NativeTextProps &
  DirectStyles & {
    /** The key of the text to show. */
    t18n?: TextKey;
    t18nOptions?: TranslateOptions;
    /** Shown when `t18n` gives no text; the children, when this gives none either. */
    text?: string;
    preset?: keyof typeof textPresets;
    /** Takes the free space of its row or column. */
    flex?: boolean;
    fontSize?: number;
    fontFamily?: keyof typeof FontDefault;
    /** A colour of the navigation theme; `color` goes before it. */
    colorTheme?: ColorTheme;
    center?: boolean;
  };

export const Text = memo(function Text(props: TextProps) {
  const {
    t18n,
    t18nOptions,
    text,
    children,
    preset = 'default',
    flex,
    fontSize,
    fontFamily,
    colorTheme,
    center,
  } = props;
  const { fontWeight, color, textAlign, textTransform, fontStyle, letterSpacing, lineHeight, style, ...rest } = props;
  const look = propsToStyle<TextStyle>([
    flex && { flex: 1 },
    fontSize !== undefined && { fontSize: sizeScale(fontSize) },
    fontFamily && { fontFamily: FontDefault[fontFamily] },
    { color: useThemeColor(colorTheme) },
    center && { textAlign: 'center' },
    { fontWeight },
    { color },
    { textAlign },
    { textTransform },
    { fontStyle },
    { letterSpacing },
    { lineHeight },
  ]);
  return (
    <NativeText allowFontScaling={false} {...rest} style={[textPresets[preset], look, style]}>
      {translate(t18n, t18nOptions) || text || children}
    </NativeText>
  );
});
