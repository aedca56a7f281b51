/*
 * Checks which properties make the slider throw, what it reports at the start and after a step,
 * and how crossed thumbs are told. The thumbs are moved through accessibility actions, so no drag
 * has to be imitated.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { Slider, type SliderProps } from './Slider';

/**
 * Shared by the tests, whose exact call lists count on empty mocks at the start of each.
 */
const onChangeRange = jest.fn();
const onChangeLinear = jest.fn();

test.each<[string, SliderProps]>([
  ['lowerBound must be less than upperBound', { lowerBound: 10, upperBound: 10 }],
  ['onChangeRange must be function', { type: 'range' } as SliderProps],
  ['initialRange must be within range', { type: 'range', onChangeRange, initialRange: [-1, 50] }],
  ['initialRange must be format [min,max]', { type: 'range', onChangeRange, initialRange: [5, 5] }],
  ['initialRange must be format [min,max]', { type: 'range', onChangeRange, initialRange: [] }],
])('refuses to draw: %s', (message, props) => {
  // React also logs an error thrown while rendering; this keeps it out of the test output.
  jest.spyOn(console, 'error').mockImplementation();
  expect(() => render(<Slider {...props} />)).toThrow(message);
});

const step = (thumb: number, actionName: 'increment' | 'decrement') =>
  fireEvent(screen.getAllByRole('slider')[thumb]!, 'accessibilityAction', { nativeEvent: { actionName } });

it('reports its start value and stays within its bounds', () => {
  render(<Slider upperBound={3} initialLinear={2.9} onChangeLinear={onChangeLinear} />);
  step(0, 'increment');
  step(0, 'decrement');
  // A step is 3 / 20 = 0.15: 2.9 + 0.15 is held at 3, and 3 - 0.15 = 2.85 is reported as 2.9.
  expect(onChangeLinear.mock.calls.flat()).toEqual([2.9, 3, 2.9]);
});

it('moves at once from a start outside its bounds', () => {
  render(<Slider upperBound={10} onChangeLinear={onChangeLinear} />);
  step(0, 'decrement');
  // The default start of 50 is reported as it is, but steps count from the bound: 10 - 10 / 20 =
  // 9.5.
  expect(onChangeLinear.mock.calls.flat()).toEqual([50, 9.5]);
});

it('sorts what two thumbs report, and tells when they have crossed', () => {
  render(<Slider type="range" initialRange={[50, 48]} onChangeRange={onChangeRange} />);
  step(0, 'decrement');
  step(0, 'decrement');
  expect(onChangeRange.mock.calls.flat()).toEqual([
    { lower: 50, upper: 48, reverted: false },
    { lower: 45, upper: 48, reverted: false },
    { lower: 40, upper: 48, reverted: false },
  ]);
  // Two steps of 5 take the right thumb from 48 to 38, past the left one at 40.
  step(1, 'decrement');
  step(1, 'decrement');
  expect(onChangeRange).toHaveBeenLastCalledWith({ lower: 38, upper: 40, reverted: true });
});
