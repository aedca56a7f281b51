/*
 * Draws the lines that mark a field's focus and error along its bottom edge. Both are the same
 * `Underline` in different theme colours, and each opens or closes as the derived value from its
 * caller changes.
 */
import { StyleSheet } from 'react-native';
import Animated, { type DerivedValue, useAnimatedStyle, withTiming } from 'react-native-reanimated';

import { type ColorTheme, useThemeColor } from '@/core/theme/navigationTheme';

type Props = { isOpen: DerivedValue<boolean> };

export const FocusedLine = (props: Props) => <Underline {...props} colorTheme="primary" />;

export const ErrorLine = (props: Props) => <Underline {...props} colorTheme="error" />;

/** Grows along the bottom edge. */
function Underline({ isOpen, colorTheme }: Props & { colorTheme: ColorTheme }) {
  const backgroundColor = useThemeColor(colorTheme);
  // Reading `isOpen` inside the worklet lets the line grow or shrink over 200 ms without a render.
  const width = useAnimatedStyle(() => ({ width: withTiming(isOpen.get() ? '100%' : '0%', { duration: 200 }) }));
  return <Animated.View pointerEvents="none" style={[styles.line, { backgroundColor }, width]} />;
}

const styles = StyleSheet.create({ line: { position: 'absolute', left: 0, bottom: 0, height: 1 } });
