/*
 * Chooses the slider by `type`: 'range' gives two thumbs, and a missing type or 'linear' gives
 * one.
 */
import { SliderLinear, type SliderLinearProps } from './SliderLinear';
import { SliderRange, type SliderRangeProps } from './SliderRange';

export type SliderProps = ({ type?: 'linear' } & SliderLinearProps) | ({ type: 'range' } & SliderRangeProps);

export function Slider(props: SliderProps) {
  return props.type === 'range' ? <SliderRange {...props} /> : <SliderLinear {...props} />;
}
