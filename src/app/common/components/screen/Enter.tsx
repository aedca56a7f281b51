import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';

import { isWeb } from '@/platform/device';

type Props = {
  /** Where the content comes from; without it, it only appears. */
  from?: 'left' | 'right' | 'below';
  bounces?: boolean;
  duration?: number;
  style?: Animated.WithAnimatedValue<object>;
  children: ReactNode;
};

const DISTANCE = 40;
const shifts = {
  left: { axis: 'translateX', by: -DISTANCE },
  right: { axis: 'translateX', by: DISTANCE },
  below: { axis: 'translateY', by: DISTANCE },
} as const;

/** Brings a part of the first screens in. They do without the app's animation library, which loads meanwhile. */
export function Enter({ from, bounces = false, duration = 400, style, children }: Props) {
  const [progress] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const easing = bounces ? Easing.bounce : Easing.out(Easing.cubic);
    const motion = Animated.timing(progress, { toValue: 1, duration, easing, useNativeDriver: !isWeb });
    motion.start();
    return () => motion.stop();
  }, [progress, bounces, duration]);

  const opacity = progress.interpolate({ inputRange: [0, 0.4], outputRange: [0, 1], extrapolate: 'clamp' });
  const shift = from && {
    [shifts[from].axis]: progress.interpolate({ inputRange: [0, 1], outputRange: [shifts[from].by, 0] }),
  };
  const transform = shift ? [shift] : bounces ? [{ scale: progress }] : [];
  return <Animated.View style={[style, { opacity, transform }]}>{children}</Animated.View>;
}
