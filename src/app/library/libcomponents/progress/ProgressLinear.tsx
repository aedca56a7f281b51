/*
 * Passes the value and colour to the kit's progress bar and builds the track's style from the
 * other props.
 */
import type { DimensionValue } from 'react-native';

import { Progress as KitProgress } from '@/platform/kit/Progress';

import { COLOR_BG, COLOR_FG, STROKE_WIDTH } from './defaults';

export type ProgressLinearProps = {
  /** In percent. */
  progress?: number;
  bg?: string;
  fg?: string;
  strokeWidth?: number;
  radius?: number;
  /** The most that the bar takes of its parent. */
  width?: DimensionValue;
};

/** A flat bar. */
export function ProgressLinear(props: ProgressLinearProps) {
  const { progress = 0, bg = COLOR_BG, fg = COLOR_FG, strokeWidth = STROKE_WIDTH, radius = 4, width = '100%' } = props;
  // `strokeWidth` is the bar's height. `width` becomes a `maxWidth`, so in a narrow parent the bar
  // can be smaller than asked for.
  const track = { maxWidth: width, height: strokeWidth, marginVertical: 3, borderRadius: radius, backgroundColor: bg };
  return <KitProgress value={progress} color={fg} style={track} />;
}
