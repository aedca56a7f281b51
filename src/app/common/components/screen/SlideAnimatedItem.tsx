import { type ReactNode, useEffect } from 'react';
import type { ViewProps } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withDelay, withSpring } from 'react-native-reanimated';

import { getWidth } from '@/core/utils/sizing';

type Props = Pick<ViewProps, 'onLayout'> & {
  children: ReactNode;
  /** The row's place in its list: lower rows come later. */
  index?: number;
};

const STEP = 50;

/** A list row that springs in from the right edge. */
export function SlideAnimatedItem({ children, index = 1, onLayout }: Props) {
  const offset = useSharedValue(getWidth());
  const place = useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }] }));

  useEffect(() => {
    offset.set(withDelay(index * STEP, withSpring(0)));
  }, [index, offset]);

  return (
    <Animated.View style={place} onLayout={onLayout}>
      {children}
    </Animated.View>
  );
}
