/*
 * Defines the light and dark themes for the navigation container and the hooks that read the one
 * in force. The light colours set the list of keys, and the types make the dark ones follow it.
 */
import { type Theme, ThemeContext, useTheme as useNavigationTheme } from '@react-navigation/native';
import { use } from 'react';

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

/**
 * The `Record` type demands a value for each key of the light theme, so a colour added there must
 * be added here too.
 */
export const ColorDark: Record<ColorTheme, string> = {
  primary: '#0d47a1',
  background: 'rgb(1, 1, 1)',
  subBackground: '#212121',
  card: 'rgb(18, 18, 18)',
  text: 'rgb(229, 229, 231)',
  border: 'rgb(39, 39, 41)',
  notification: 'rgb(255, 69, 58)',
  error: 'rgb(255, 59, 48)',
  info: '#ffd700',
  line: 'gray',
};

/**
 * Each weight is a font family of its own, so the weight stays normal; asking for bold as well
 * could make the platform thicken or replace the face.
 */
const face = (fontFamily: string) => ({ fontFamily, fontWeight: 'normal' as const });
const navigatorFonts: Theme['fonts'] = {
  regular: face(fonts.BeVietnamProRegular),
  medium: face(fonts.BeVietnamProMedium),
  bold: face(fonts.BeVietnamProSemiBold),
  heavy: face(fonts.BeVietnamProBold),
};

export const MyAppTheme = {
  default: { dark: false, colors: ColorDefault, fonts: navigatorFonts },
  dark: { dark: true, colors: ColorDark, fonts: navigatorFonts },
};

export type ThemeName = keyof typeof MyAppTheme;

type MyTheme = { dark: boolean; colors: Record<ColorTheme, string> };

/** The navigation theme in force; only below the navigation container. */
export const useTheme = () => useNavigationTheme() as unknown as MyTheme;

/** The colour of a key in the theme in force; the light one's outside the navigation container. */
export function useThemeColor(key?: ColorTheme) {
  // Reads the context directly because it may be undefined here, whereas the library's own hook
  // throws without a theme.
  const theme = use(ThemeContext) as unknown as MyTheme | undefined;
  // Without a key the result is undefined, so callers can pass an optional colour name straight
  // through.
  return key && (theme?.colors ?? ColorDefault)[key];
}
