import type { ReactNode } from 'react';

const shades = [50, 100, 200, 300, 400, 500, 600, 700, 800, 900] as const;
export type Shade = (typeof shades)[number];
type Scale = Record<Shade, string>;

const scale = (values: string) =>
  Object.fromEntries(values.split(' ').map((value, i) => [shades[i], `#${value}`])) as Scale;

// Even steps of lightness, so that a shade reads alike in every hue: from 500 on, most carry white text.
const gray = scale('f6f7f9 ebedf0 d9dce2 c0c4cb 9ca2ac 6e7683 5d6572 4c5462 3c4451 2e3642');
const red = scale('fff4f3 fee6e4 ffcfca ffaba3 fd6c66 df2f36 c51d28 a00418 800d15 641114');
const orange = scale('fff6f1 ffeade ffd4bc ffb891 fd914f ea6e02 c15a00 9c4700 7b3600 5f2800');
const green = scale('f2f9f3 e2f2e5 c4e7cc 9ad5a9 5db879 008844 01793c 006531 005226 06411f');
const blue = scale('f2f7fe e2eeff c8deff a0c6ff 62a2ff 116fe8 005ecd 004ead 023f8c 08336c');

const scales = {
  primary: red,
  gray,
  red,
  orange,
  yellow: scale('fdf9f1 fbf1df f7e2bc f3cf8d ecb84d d69c03 ac7d00 876200 684a00 513800'),
  green,
  teal: scale('f1f9f7 e1f1ee c2e5df 95d2c9 53b5a9 008479 02756b 00625a 004f48 003f39'),
  cyan: scale('f1f8fa dff0f5 bfe4ed 8fd0e0 47b2c9 008197 017184 005e6f 004c5a 003d48'),
  blue,
  indigo: scale('f4f6fe e8ecff d3daff b4c0ff 8997ff 5b61e8 4d50ce 3f42af 33368c 282c6c'),
  purple: scale('f8f5ff f1e8ff e4d3ff d2b3ff b783f8 8f4dd4 7c3dbb 68319f 54297f 412263'),
  pink: scale('fff3f7 fee5ee ffccde ffa5c8 f06ea7 c82d7c b01c6a 951359 781447 5d1438'),
  success: green,
  info: blue,
  warning: orange,
  error: red,
};
const singles = { white: '#FFFFFF', black: '#000000' };

export type ScaleName = keyof typeof scales;
type Single = keyof typeof singles;
/** "primary.500", "white", or any colour written out. */
export type ColorToken = `${ScaleName}.${Shade}` | Single | (string & {});

export type KitTheme = { colors: Record<ScaleName, Scale> & Record<Single, string> };
export type ThemeChanges = { colors: Partial<Record<ScaleName, Partial<Scale>>> };

const defaultTheme: KitTheme = { colors: { ...scales, ...singles } };

/** The default theme with some shades replaced. */
export function extendTheme({ colors }: ThemeChanges): KitTheme {
  const changed = Object.entries(colors).map(([name, values]) => [name, { ...scales[name as ScaleName], ...values }]);
  return { colors: { ...defaultTheme.colors, ...Object.fromEntries(changed) } };
}

// One theme for the whole run: colours can be asked for outside components too.
let current = defaultTheme;

export function KitProvider({ theme, children }: { theme: KitTheme; children: ReactNode }) {
  current = theme;
  return children;
}

export const useKitTheme = () => current;

/** The colour behind a token; a colour written out stays as it is. */
export function colorOf(token: ColorToken): string {
  if (token in singles) return current.colors[token as Single];
  const [name = '', shade] = token.split('.');
  return current.colors[name as ScaleName]?.[Number(shade) as Shade] ?? token;
}

/** Sizes of text, each with a line height that leaves room for stacked accents. */
export const textSizes = {
  '2xs': { fontSize: 10, lineHeight: 15 },
  xs: { fontSize: 12, lineHeight: 18 },
  sm: { fontSize: 14, lineHeight: 21 },
  md: { fontSize: 16, lineHeight: 24 },
  lg: { fontSize: 18, lineHeight: 27 },
  xl: { fontSize: 20, lineHeight: 30 },
  '2xl': { fontSize: 24, lineHeight: 34 },
  '3xl': { fontSize: 30, lineHeight: 42 },
};
export type TextSize = keyof typeof textSizes;

export const radii = { none: 0, sm: 4, md: 6, lg: 8, xl: 12, '2xl': 16, full: 9999 };
export type Radius = keyof typeof radii;

/** Spacing counts in steps of four points. */
export const spacing = (steps: number) => steps * 4;
