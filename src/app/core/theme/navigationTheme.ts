import type { Theme } from '@react-navigation/native';

import { fonts } from './fonts';

export const ColorDefault = {
  primary: '#0057a6',
  background: '#EBF0F6',
  subBackground: '#e0e0e0',
  card: 'rgb(255, 255, 255)',
  text: 'rgb(28, 28, 30)',
  border: 'rgb(216, 216, 216)',
  notification: 'rgb(255, 59, 48)',
  error: 'rgb(255, 59, 48)',
  info: '#ffd700',
  line: 'gray',
};

export type ColorTheme = keyof typeof ColorDefault;

const face = (fontFamily: string) => ({ fontFamily, fontWeight: 'normal' as const });
export const MyAppTheme = {
  dark: false,
  colors: ColorDefault,
  fonts: {
    regular: face(fonts.BeVietnamProRegular),
    medium: face(fonts.BeVietnamProMedium),
    bold: face(fonts.BeVietnamProSemiBold),
    heavy: face(fonts.BeVietnamProBold),
  },
} satisfies Theme;

export const themeColor = (key?: ColorTheme) => key && ColorDefault[key];
