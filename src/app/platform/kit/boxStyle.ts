import type { ViewStyle } from 'react-native';

import { type ColorToken, colorOf, type Radius, radii, spacing } from './theme';

// Short names count in spacing steps, long names in points, as in any style.
const steps = {
  m: 'margin',
  mx: 'marginHorizontal',
  my: 'marginVertical',
  mt: 'marginTop',
  mb: 'marginBottom',
  ml: 'marginLeft',
  mr: 'marginRight',
  p: 'padding',
  px: 'paddingHorizontal',
  py: 'paddingVertical',
  pt: 'paddingTop',
  pb: 'paddingBottom',
} as const;

const colors = { bg: 'backgroundColor', backgroundColor: 'backgroundColor', borderColor: 'borderColor' } as const;

const points = [
  'width',
  'minWidth',
  'maxWidth',
  'height',
  'minHeight',
  'maxHeight',
  'flex',
  'alignSelf',
  'alignItems',
  'justifyContent',
  'margin',
  'marginHorizontal',
  'marginVertical',
  'marginTop',
  'marginBottom',
  'marginLeft',
  'marginRight',
  'borderWidth',
  'borderRadius',
] as const;

export type BoxStyleProps = { [K in keyof typeof steps]?: number } & { [K in keyof typeof colors]?: ColorToken } & Pick<
    ViewStyle,
    (typeof points)[number]
  > & { rounded?: Radius };

/** Parts the box properties from the others and turns them into a style. */
export function takeBoxStyle<P extends BoxStyleProps>(props: P) {
  const style: Record<string, unknown> = {};
  const rest: Record<string, unknown> = {};
  for (const [name, value] of Object.entries(props)) {
    if (value === undefined) continue;
    if (name in steps) style[steps[name as keyof typeof steps]] = spacing(value as number);
    else if (name in colors) style[colors[name as keyof typeof colors]] = colorOf(value as string);
    else if (name === 'rounded') style.borderRadius = radii[value as Radius];
    else if ((points as readonly string[]).includes(name)) style[name] = value;
    else rest[name] = value;
  }
  return { box: style as ViewStyle, rest: rest as Omit<P, keyof BoxStyleProps> };
}
