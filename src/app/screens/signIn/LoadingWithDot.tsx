/*
 * Lays three bouncing dots over its parent while `loading` is true and renders nothing otherwise,
 * so the animation is alive only while it can be seen. A single animated value runs from 0 to 3
 * again and again. All three dots read that one value, each moving during its own third of the
 * run, which keeps them in step without a timer for each.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';

import { ThemeResources } from '@/core/theme/resources';
import { isWeb } from '@/platform/device';

const RISE = 300;
const HEIGHT_OF_JUMP = -10;

type Props = { loading: boolean; color?: string };

/** Three dots that rise one after another, over the whole screen. */
export const LoadingWithDot = ({ loading, color }: Props) => (loading ? <Dots color={color} /> : null);

function Dots({ color = ThemeResources.colors.primaryColor }: Pick<Props, 'color'>) {
  // The initializer of `useState` runs once, so later renders keep the same value and don't
  // restart the dots.
  const [time] = useState(() => new Animated.Value(0));

  useEffect(() => {
    // A dot takes a rise and a fall of 300 ms each, so three of them fill 1800 ms.
    const round = Animated.timing(time, {
      toValue: 3,
      duration: 6 * RISE,
      easing: Easing.linear,
      useNativeDriver: !isWeb,
    });
    const endless = Animated.loop(round);
    endless.start();
    return () => endless.stop();
  }, [time]);

  return (
    <View style={styles.cover} accessibilityRole="progressbar">
      {[0, 1, 2].map((dot) => {
        // Dot 1 leaves its place at time 1, is 10 points up at 1.5 and back at 2. Without the
        // clamp it would drift on before and after its turn.
        const translateY = time.interpolate({
          inputRange: [dot, dot + 0.5, dot + 1],
          outputRange: [0, HEIGHT_OF_JUMP, 0],
          extrapolate: 'clamp',
        });
        return (
          <Animated.View key={dot} style={[styles.dot, { backgroundColor: color, transform: [{ translateY }] }]} />
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: ThemeResources.colors.white75p,
  },
  dot: { width: 16, height: 16, borderRadius: 10, margin: 5 },
});
