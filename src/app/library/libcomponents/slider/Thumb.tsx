/*
 * Draws a thumb that is moved by dragging, by accessibility actions or by arrow keys. A drag
 * writes the shared `value` with each movement, a step writes it once, and both end in `release`,
 * which keeps the value reached and hands it to `onRelease`. The caller therefore hears nothing
 * while the finger is still moving.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { type SharedValue, useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { ACTIVE_COLOR, FIXED_AFTER, HEIGHT_SLIDER, THUMB_SIZE } from './constants';
import { positionOf, type Scale } from './Track';

type Props = {
  scale: Scale;
  value: SharedValue<number>;
  initial: number;
  /** The finger has left the thumb at this value. */
  onRelease: (value: number) => void;
};

/** From end to end, for people who can't drag. */
const STEPS = 20;
const arrows: Record<string, number> = { ArrowRight: 1, ArrowUp: 1, ArrowLeft: -1, ArrowDown: -1 };

export const rounded = (value: number) => Number(value.toFixed(FIXED_AFTER));

/** Follows the finger along the bar, and no further. */
export function Thumb({ scale, value, initial, onRelease }: Props) {
  const { lower, upper, length } = scale;
  // A worklet, because the pan callbacks run it on the UI thread; `step` calls it from JavaScript
  // as well.
  const bounded = (next: number) => {
    'worklet';
    return Math.min(Math.max(next, lower), upper);
  };
  // Announced as the current value and used as the base of the next step. A start of 50 with an
  // upper bound of 10 begins here at 10.
  const [reached, setReached] = useState(() => bounded(initial));
  const start = useSharedValue(initial);
  const position = useAnimatedStyle(() => ({ transform: [{ translateX: positionOf(value.get(), scale) }] }));

  const release = (last: number) => {
    setReached(rounded(last));
    onRelease(last);
  };
  // `translationX` counts from where the drag began, so it is added to the value held in `start`.
  // On a bar of 200 with bounds 0 and 100, a path of 50 adds 50 / 200 * 100 = 25.
  const pan = Gesture.Pan()
    .hitSlop(7)
    .onStart(() => start.set(bounded(value.get())))
    .onUpdate(({ translationX }) => value.set(bounded(start.get() + (translationX / length.get()) * (upper - lower))))
    .onEnd(() => scheduleOnRN(release, value.get()));

  const step = (direction: number) => {
    // Between 0 and 100 a step is 5, so 50 goes up to 55, while 98 stops at 100.
    const next = bounded(reached + (direction * (upper - lower)) / STEPS);
    value.set(next);
    release(next);
  };
  const browserKeys = {
    onKeyDown(event: KeyboardEvent) {
      const direction = arrows[event.key];
      if (!direction) return;
      // Arrow keys would otherwise scroll the page in a browser.
      event.preventDefault();
      step(direction);
    },
  };
  return (
    <GestureDetector gesture={pan}>
      <Animated.View
        accessible
        role="slider"
        aria-valuemin={lower}
        aria-valuemax={upper}
        aria-valuenow={reached}
        accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
        onAccessibilityAction={({ nativeEvent }) => step(nativeEvent.actionName === 'increment' ? 1 : -1)}
        tabIndex={0}
        {...browserKeys}
        style={[styles.thumb, position]}
      />
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  thumb: {
    position: 'absolute',
    top: HEIGHT_SLIDER / 2 - THUMB_SIZE,
    left: -THUMB_SIZE,
    width: 2 * THUMB_SIZE,
    height: 2 * THUMB_SIZE,
    borderRadius: THUMB_SIZE,
    backgroundColor: ACTIVE_COLOR,
  },
});
