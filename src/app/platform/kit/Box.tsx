/*
 * Gives a View short style props, and builds rows, columns and centred boxes on it. Each passes
 * its own layout down as baseStyle, ahead of the caller's, so the caller's wins.
 */
import type { Ref } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { type BoxStyleProps, takeBoxStyle } from './boxStyle';
import { spacing } from './theme';

export type BoxProps = ViewProps & BoxStyleProps & { ref?: Ref<View> };
export type StackProps = BoxProps & {
  /** Steps between the children. */
  space?: number;
};

/**
 * The style prop comes after what takeBoxStyle made of the others, and so overrides it.
 */
export function Box({ style, ...props }: BoxProps) {
  const { box, rest } = takeBoxStyle(props);
  return <View {...rest} style={[box, style]} />;
}

/**
 * Sets no direction, as a View is a column by default.
 */
export function VStack({ space = 0, baseStyle, ...props }: StackProps) {
  return <Box {...props} baseStyle={[{ gap: spacing(space) }, baseStyle]} />;
}

export function HStack({ space = 0, baseStyle, ...props }: StackProps) {
  return <Box {...props} baseStyle={[styles.row, { gap: spacing(space) }, baseStyle]} />;
}

export function Center({ baseStyle, ...props }: BoxProps) {
  return <Box {...props} baseStyle={[styles.center, baseStyle]} />;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  center: { alignItems: 'center', justifyContent: 'center' },
});
