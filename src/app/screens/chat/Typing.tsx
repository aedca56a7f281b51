/*
 * Shows the service's picture beside three animated dots that share one endless animation and
 * differ only in delay: 0, 0.15 and 0.3 seconds. Where the device asks for reduced motion, the
 * dots are drawn without it.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';

import { ThemeResources } from '@/core/theme/resources';

import { BotPhoto } from './Message';

/**
 * Of 1.2 seconds, a dot is highest at 0.36, back down at 0.72, and rests until the next round.
 */
const rising = {
  animationName: { '30%': { transform: [{ translateY: -5 }] }, '60%': { transform: [{ translateY: 0 }] } },
  animationDuration: '1.2s',
  animationIterationCount: 'infinite',
} as const;

/** Three dots that rise in turn while the answer is on its way. */
export function Typing() {
  const isStill = useReducedMotion();
  return (
    <View style={styles.row} accessibilityRole="progressbar" accessibilityLabel="Đang trả lời">
      <BotPhoto />
      <View style={styles.dots}>
        {[0, 1, 2].map((dot) => (
          <Animated.View key={dot} style={[styles.dot, !isStill && { ...rising, animationDelay: `${dot * 0.15}s` }]} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, marginVertical: 6 },
  dots: { flexDirection: 'row', gap: 5, padding: 14, borderRadius: 18, backgroundColor: ThemeResources.colors.white },
  dot: { width: 7, height: 7, borderRadius: 4, backgroundColor: ThemeResources.colors.grayAB },
});
