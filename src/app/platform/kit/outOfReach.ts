import type { ViewProps } from 'react-native';

/** Keeps keyboard and screen reader out of a view: in browsers, on Android and on iOS. */
export const outOfReach = (isOut: boolean): ViewProps & { inert: boolean } => ({
  inert: isOut,
  importantForAccessibility: isOut ? 'no-hide-descendants' : 'auto',
  accessibilityElementsHidden: isOut,
});
