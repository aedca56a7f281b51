import { StyleSheet, View, type ViewProps } from 'react-native';

import { type BoxStyleProps, takeBoxStyle } from './boxStyle';
import { spacing } from './theme';

export type BoxProps = ViewProps & BoxStyleProps;
export type StackProps = BoxProps & {
  /** Steps between the children. */
  space?: number;
};

export function Box({ style, ...props }: BoxProps) {
  const { box, rest } = takeBoxStyle(props);
  return <View {...rest} style={[box, style]} />;
}

export function VStack({ space = 0, style, ...props }: StackProps) {
  return <Box {...props} style={[{ gap: spacing(space) }, style]} />;
}

export function HStack({ space = 0, style, ...props }: StackProps) {
  return <Box {...props} style={[styles.row, { gap: spacing(space) }, style]} />;
}

export function Center({ style, ...props }: BoxProps) {
  return <Box {...props} style={[styles.center, style]} />;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  center: { alignItems: 'center', justifyContent: 'center' },
});
