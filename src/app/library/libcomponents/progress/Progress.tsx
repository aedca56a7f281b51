/*
 * Draws the ring for `type: 'circle'` and the flat bar otherwise, so leaving `type` out gives the
 * bar.
 */
import { ProgressCircle, type ProgressCircleProps } from './ProgressCircle';
import { ProgressLinear, type ProgressLinearProps } from './ProgressLinear';

export type ProgressProps = ({ type?: 'linear' } & ProgressLinearProps) | ({ type: 'circle' } & ProgressCircleProps);

export function Progress(props: ProgressProps) {
  return props.type === 'circle' ? <ProgressCircle {...props} /> : <ProgressLinear {...props} />;
}
