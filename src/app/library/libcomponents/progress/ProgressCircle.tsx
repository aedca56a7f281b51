/*
 * Draws a ring with a second circle on it, of which only the share that is done can be seen. One
 * limited percentage feeds the arc, the text in the middle and the value for screen readers. The
 * arc moves to a new value over time, while the text and the spoken value change at once.
 */
import { useEffect } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedProps, useSharedValue, withTiming } from 'react-native-reanimated';
import { Circle, Svg } from 'react-native-svg';

import { Text } from '../text/Text';
import { COLOR_BG, COLOR_FG, RADIUS, STROKE_WIDTH } from './defaults';

export type ProgressCircleProps = {
  /** In percent. */
  progress: number;
  /** What it is the progress of, for screen readers. */
  accessibilityLabel?: string;
  /**
   * Measured to the middle of the stroke, so the ring reaches half a stroke further out.
   */
  radius?: number;
  strokeWidth?: number;
  /** The colours of the ring and of the arc on it. */
  bg?: string;
  fg?: string;
  /** Rounds the ends of the arc. */
  round?: boolean;
  showTextProgress?: boolean;
  textProgressStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
};

/**
 * Wrapped so that `animatedProps` can move the arc without a render for each frame.
 */
const Arc = Animated.createAnimatedComponent(Circle);

/** A ring that fills clockwise. */
export function ProgressCircle(props: ProgressCircleProps) {
  const { progress, radius = RADIUS, strokeWidth = STROKE_WIDTH, bg = COLOR_BG, fg = COLOR_FG, round } = props;
  const { showTextProgress = true, textProgressStyle, style, accessibilityLabel = 'Tiến độ' } = props;
  // `|| 0` has to come first, because NaN would pass through `Math.max` and `Math.min`. -5 gives 0
  // and 150 gives 100.
  const percent = Math.min(Math.max(progress || 0, 0), 100);
  // Starts at 0, so the arc grows to its value on mounting.
  const shown = useSharedValue(0);
  useEffect(() => shown.set(withTiming(percent)), [percent, shown]);

  const length = 2 * Math.PI * radius;
  // The dash and the gap are each one whole circumference long, and the offset pushes the dash out
  // of sight. With a radius of 25 the length is about 157; at 25% the offset is about 118, which
  // leaves 39 drawn.
  const arc = useAnimatedProps(() => ({ strokeDashoffset: length * (1 - shown.get() / 100) }));
  // A radius of 25 and a stroke of 5 give a side of 56 and a centre at 27.5, so the outer edge at
  // 55 isn't cut off.
  const side = 2 * radius + strokeWidth + 1;
  const centre = radius + strokeWidth / 2;
  const ring = { cx: centre, cy: centre, r: radius, strokeWidth, fill: 'none' };
  return (
    <View
      accessible
      role="progressbar"
      accessibilityLabel={accessibilityLabel}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={percent}
      style={[styles.box, style]}
    >
      <View style={styles.fromTheLeft}>
        <Svg width={side} height={side}>
          <Circle {...ring} stroke={bg} />
          <Arc
            {...ring}
            stroke={fg}
            strokeDasharray={`${length} ${length}`}
            strokeLinecap={round ? 'round' : 'butt'}
            animatedProps={arc}
          />
        </Svg>
      </View>
      {showTextProgress && (
        <Text
          style={[styles.text, { fontSize: radius / 2 }, textProgressStyle]}
        >{`${Math.round(percent * 10) / 10}%`}</Text>
      )}
    </View>
  );
}

/**
 * Only the drawing is turned; the text stands outside the turned view and stays upright.
 */
const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
  // A circle begins on the right.
  fromTheLeft: { transform: [{ rotate: '180deg' }] },
  text: { position: 'absolute' },
});
