import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

import { ThemeResources } from '@/core/theme/resources';

const RISE = 300;
const DOTS = [0, 1, 2];

type Props = { loading: boolean; color?: string };

/** Three dots that rise one after another, over the whole screen. */
export const LoadingWithDot = ({ loading, color }: Props) => (loading ? <Dots color={color} /> : null);

function Dots({ color = ThemeResources.colors.primaryColor }: Pick<Props, 'color'>) {
  const time = useSharedValue(0);

  useEffect(() => {
    time.value = withRepeat(withTiming(DOTS.length, { duration: DOTS.length * 2 * RISE, easing: Easing.linear }), -1);
  }, [time]);

  return (
    <View style={styles.cover} accessibilityRole="progressbar">
      {DOTS.map((dot) => (
        <Dot key={dot} position={dot} time={time} color={color} />
      ))}
    </View>
  );
}

function Dot({ position, time, color }: { position: number; time: SharedValue<number>; color: string }) {
  const lift = useAnimatedStyle(() => {
    const phase = time.value - position;
    const height = phase < 0 || phase > 1 ? 0 : 1 - Math.abs(phase * 2 - 1);
    return { transform: [{ translateY: -10 * height }] };
  });
  return <Animated.View style={[styles.dot, { backgroundColor: color }, lift]} />;
}

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: ThemeResources.colors.black30p,
  },
  dot: { width: 16, height: 16, borderRadius: 10, margin: 5 },
});
