/*
 * Draws a track filled to `value` percent and reports that share to screen readers. Both come from
 * one clamped number, so they can't drift apart by more than the rounding. A new value slides the
 * width over the duration that `useMotion` returns.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';

import { type ColorToken, colorOf } from './theme';
import { useMotion } from './useMotion';

export type ProgressProps = {
  /** 0 to 100 */
  value: number;
  color?: ColorToken;
  accessibilityLabel?: string;
  /** Of the track. */
  style?: StyleProp<ViewStyle>;
};

export function Progress({ value, color = 'primary.500', accessibilityLabel, style }: ProgressProps) {
  const transitionDuration = useMotion(400);
  // `|| 0` catches NaN, for example from 0 / 0, which `Math.min` and `Math.max` would let through.
  // 130 becomes 100 and -5 becomes 0, while 33.4 keeps its fraction for the width and is reported
  // as 33.
  const percent = Math.min(100, Math.max(0, value || 0));
  return (
    <View
      accessible
      role="progressbar"
      accessibilityLabel={accessibilityLabel}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(percent)}
      style={[styles.track, { backgroundColor: colorOf('gray.200') }, style]}
    >
      <Animated.View
        style={[
          styles.done,
          { width: `${percent}%`, backgroundColor: colorOf(color), transitionProperty: 'width', transitionDuration },
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  track: { height: 8, borderRadius: 4, overflow: 'hidden' },
  done: { height: '100%', borderRadius: 4 },
});
