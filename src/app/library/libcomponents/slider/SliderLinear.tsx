/*
 * Draws a slider with one thumb, whose place is a shared value that `Thumb` reads and moves. Bad
 * bounds throw during rendering. The start value is reported once after mounting, later values
 * when a drag ends or a step is made.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';

import { ACTIVE_COLOR, INITIAL_LINEAR } from './constants';
import { rounded, Thumb } from './Thumb';
import { type Bounds, check, Track, useScale } from './Track';

export type SliderLinearProps = Bounds & {
  initialLinear?: number;
  /** Called when the slider first shows, then after every drag. */
  onChangeLinear?: (value: number) => void;
};

export function SliderLinear({ initialLinear = INITIAL_LINEAR, onChangeLinear, ...bounds }: SliderLinearProps) {
  const scale = useScale(bounds);
  check(!onChangeLinear || typeof onChangeLinear === 'function', 'onChangeLinear must be function');
  const value = useSharedValue(initialLinear);

  // Passes `initialLinear` on as it came, neither rounded nor held within the bounds.
  const reportFirst = useEffectEvent(() => onChangeLinear?.(initialLinear));
  useEffect(() => reportFirst(), []);

  return (
    <Track scale={scale}>
      <View style={[StyleSheet.absoluteFill, { backgroundColor: ACTIVE_COLOR }]} />
      <Thumb
        scale={scale}
        value={value}
        initial={initialLinear}
        onRelease={(last) => onChangeLinear?.(rounded(last))}
      />
    </Track>
  );
}
