import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { type ColorToken, colorOf } from './theme';
import { useMotion } from './useMotion';

export type ProgressProps = { /** 0 to 100 */ value: number; color?: ColorToken; accessibilityLabel?: string };

export function Progress({ value, color = 'primary.500', accessibilityLabel }: ProgressProps) {
  const transitionDuration = useMotion(400);
  const percent = Math.min(100, Math.max(0, value || 0));
  return (
    <View
      role="progressbar"
      accessibilityLabel={accessibilityLabel}
      accessibilityValue={{ min: 0, max: 100, now: Math.round(percent) }}
      style={[styles.track, { backgroundColor: colorOf('gray.200') }]}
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
