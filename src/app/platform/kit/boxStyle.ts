/*
 * Sorts a component's props into a box style and all the rest. The name tables feed both the
 * BoxStyleProps type and a map of rules built once, in which takeBoxStyle looks up each prop for
 * its style key and its conversion.
 */
import type { StyleProp, ViewStyle } from 'react-native';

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

export type BoxStyleProps = { [Name in keyof typeof steps]?: number } & {
  [Name in keyof typeof colors]?: ColorToken;
} & Pick<ViewStyle, (typeof points)[number]> & {
    rounded?: Radius;
    /** A component's own look, which all other properties may change. */
    baseStyle?: StyleProp<ViewStyle>;
  };

/**
 * The converters take different arguments; a parameter of type `never` lets them share one map, at
 * the price of a cast at the call.
 */
type Rule = { key: string; convert: (value: never) => unknown };

const rules = new Map<string, Rule>([
  ...Object.entries(steps).map(([name, key]): [string, Rule] => [name, { key, convert: spacing }]),
  ...Object.entries(colors).map(([name, key]): [string, Rule] => [name, { key, convert: colorOf }]),
  ...points.map((key): [string, Rule] => [key, { key, convert: (value: unknown) => value }]),
  ['rounded', { key: 'borderRadius', convert: (radius: Radius) => radii[radius] }],
]);

/** Parts the box properties from the others and turns them into a style. */
export function takeBoxStyle<Props extends BoxStyleProps>({ baseStyle, ...props }: Props) {
  const style: Record<string, unknown> = {};
  const rest: Record<string, unknown> = {};
  // Two names can lead to the same style key, such as `m` and `margin`; the one that comes later
  // in the props wins.
  for (const [name, value] of Object.entries(props)) {
    const rule = rules.get(name);
    // An undefined box prop is dropped, so it can't blot out what baseStyle says; an unknown prop
    // passes on even when undefined.
    if (!rule) rest[name] = value;
    else if (value !== undefined) style[rule.key] = rule.convert(value as never);
  }
  return { box: [baseStyle, style] as StyleProp<ViewStyle>, rest: rest as Omit<Props, keyof BoxStyleProps> };
}
