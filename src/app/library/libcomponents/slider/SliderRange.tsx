/*
 * Draws a slider with two thumbs, each with its own shared value, and the coloured bar between
 * them. `left` and `right` name the thumbs and not their order, since they may pass each other.
 * After a move, `report` sorts the two values and tells in `reverted` whether they have crossed;
 * `setRange` takes the same shape and uses that flag to give each thumb its own value again.
 */
import { type Ref, useEffect, useEffectEvent, useImperativeHandle } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { ACTIVE_COLOR, INITIAL_RANGE } from './constants';
import { rounded, Thumb } from './Thumb';
import { type Bounds, check, positionOf, Track, useScale } from './Track';

/** `reverted` tells that the left thumb has passed the right one. */
export type SliderValues = { lower: number; upper: number; reverted: boolean };
type SliderRangeHandle = { setRange: (range: SliderValues) => void };

export type SliderRangeProps = Bounds & {
  ref?: Ref<SliderRangeHandle>;
  initialRange?: number[];
  /** Called when the slider first shows, then after every drag. */
  onChangeRange: (range: SliderValues) => void;
};

export function SliderRange({ ref, initialRange = INITIAL_RANGE, onChangeRange, ...bounds }: SliderRangeProps) {
  const scale = useScale(bounds);
  check(typeof onChangeRange === 'function', 'onChangeRange must be function');
  const isWithin = initialRange.every((value) => value >= scale.lower && value <= scale.upper);
  check(isWithin, 'initialRange must be within range');
  // An empty list passes the check above, as `every` holds for no items. It becomes 0 and 0 here,
  // and a single value is paired with itself, so both fail the next check.
  const [first = 0, second = first] = initialRange;
  check(first !== second, 'initialRange must be format [min,max]');

  const left = useSharedValue(first);
  const right = useSharedValue(second);
  // With lower 38, upper 40 and `reverted` true, the left thumb glides to 40 and the right one to
  // 38.
  const setRange = ({ lower, upper, reverted }: SliderValues) => {
    left.set(withTiming(reverted ? upper : lower));
    right.set(withTiming(reverted ? lower : upper));
  };
  useImperativeHandle(ref, () => ({ setRange }));

  const reportFirst = useEffectEvent(() => onChangeRange({ lower: first, upper: second, reverted: false }));
  useEffect(() => reportFirst(), []);

  const report = (one: number, other: number) =>
    onChangeRange({
      lower: rounded(Math.min(one, other)),
      upper: rounded(Math.max(one, other)),
      reverted: one > other,
    });
  // Takes the lesser end and the absolute distance, so the width stays positive after a crossing:
  // ends at 120 and 80 give left 80 and width 40.
  const between = useAnimatedStyle(() => {
    const ends = [positionOf(left.get(), scale), positionOf(right.get(), scale)];
    return { left: Math.min(...ends), width: Math.abs(ends[0]! - ends[1]!) };
  });
  return (
    <Track scale={scale}>
      <Animated.View style={[styles.between, between]} />
      <Thumb scale={scale} value={left} initial={first} onRelease={(last) => report(last, right.get())} />
      <Thumb scale={scale} value={right} initial={second} onRelease={(last) => report(left.get(), last)} />
    </Track>
  );
}

const styles = StyleSheet.create({
  between: { position: 'absolute', height: '100%', backgroundColor: ACTIVE_COLOR },
});
