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
const FIRST_SCREEN = 10;

/** A list row that springs in from the right edge. One further down, which comes into view by scrolling, is just there. */
export function SlideAnimatedItem({ children, index = 1, onLayout }: Props) {
  const offset = useSharedValue(index < FIRST_SCREEN ? getWidth() : 0);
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
