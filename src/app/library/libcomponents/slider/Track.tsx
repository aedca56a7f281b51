import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { type SharedValue, useSharedValue, withTiming } from 'react-native-reanimated';

import { Text } from '../text/Text';
import { HEIGHT_SLIDER, IN_ACTIVE_COLOR, LOWER_BOUND, THUMB_SIZE, UPPER_BOUND } from './constants';

export type Bounds = { lowerBound?: number; upperBound?: number };

/** Which value stands where on the bar. */
export type Scale = { lower: number; upper: number; length: SharedValue<number> };

export function useScale({ lowerBound: lower = LOWER_BOUND, upperBound: upper = UPPER_BOUND }: Bounds): Scale {
  const length = useSharedValue(0);
  check(lower < upper, 'lowerBound must be less than upperBound');
  return { lower, upper, length };
}

/** Stops a slider that was asked for something impossible. */
export function check(isRight: boolean, message: string) {
  if (!isRight) throw new Error(message);
}

/** A start outside the bounds has its thumb at the end of the bar. */
export const positionOf = (value: number, { lower, upper, length }: Scale) => {
  'worklet';
  return Math.min(Math.max((value - lower) / (upper - lower), 0), 1) * length.get();
};

type Props = { scale: Scale; /** Drawn on the bar. */ children: ReactNode };

/** The bar of a slider with its bounds. */
export const Track = ({ scale, children }: Props) => (
  // The thumbs glide to their places when the bar gets its length.
  <View onLayout={({ nativeEvent }) => scale.length.set(withTiming(nativeEvent.layout.width))}>
    <View style={styles.bar}>{children}</View>
    <View style={styles.bounds}>
      <Text>{scale.lower}</Text>
      <Text>{scale.upper}</Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  bar: { height: HEIGHT_SLIDER, borderRadius: 4, backgroundColor: IN_ACTIVE_COLOR },
  bounds: { flexDirection: 'row', justifyContent: 'space-between', marginTop: THUMB_SIZE },
});
