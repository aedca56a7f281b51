/*
 * Drives the drop-down as a user would, by opening the field and tapping labels, and reads the
 * result from the field's accessibility value and from `onChangeItem`. The last test calls
 * `placeList` directly with made-up measurements.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { WithModals } from '@/testing/WithModals';

import { DropDown, type DropDownProps } from './DropDown';
import { placeList } from './placeList';

const data = ['Cả ngày', 'Sáng', 'Chiều'].map((label) => ({ label, value: label }));

const tree = (props: Partial<DropDownProps>) => (
  <WithModals>
    <DropDown {...({ accessibilityLabel: 'Buổi', data, ...props } as DropDownProps)} />
  </WithModals>
);
const field = () => screen.getByRole('combobox');
const open = () => fireEvent.press(field());
/**
 * The items are radios or checkboxes, depending on `multiple`, so the pattern takes either.
 */
const tap = (label: string) => fireEvent.press(screen.getByRole(/radio|checkbox/, { name: label }));

it('reports the empty start, the default and every change', () => {
  const onChangeItem = jest.fn();
  render(tree({ defaultValue: 'Sáng', onChangeItem }));
  open();
  tap('Chiều');
  expect(field()).toHaveAccessibilityValue({ text: 'Chiều' });
  open();
  // A second tap on the picked item clears it, which is reported as an empty value with index -1.
  tap('Chiều');
  expect(field()).toHaveAccessibilityValue({ text: 'Chọn' });
  expect(onChangeItem.mock.calls).toEqual([
    ['', -1],
    ['Sáng', 1],
    ['Chiều', 2],
    ['', -1],
  ]);
});

it('keeps the picks while its caller passes the same default in new lists', () => {
  const onChangeItem = jest.fn();
  // Each call gets a new array, so the default has to be compared by its contents: an equal one
  // keeps the picks, a different one replaces them.
  const draw = (defaultValue: string[]) => tree({ multiple: true, defaultValue, onChangeItem });
  render(draw(['Sáng']));
  open();
  tap('Chiều');
  screen.rerender(draw(['Sáng']));
  expect(field()).toHaveAccessibilityValue({ text: '2 - Đã chọn' });
  expect(onChangeItem).toHaveBeenLastCalledWith(['Sáng', 'Chiều'], [1, 2]);

  screen.rerender(draw(['Cả ngày']));
  expect(field()).toHaveAccessibilityValue({ text: 'Cả ngày' });
});

// At y 600 the field ends at 640 and leaves 172 points of 812 below it: too few for 250, enough
// for 60. In the window of 375 there are 235 below, also too few, but only 56 above once the inset
// of 44 is taken off, so the list still opens down.
test.each([
  { where: 'high on the screen', y: 100, height: 250, opensUp: false },
  { where: 'low on the screen', y: 600, height: 250, opensUp: true },
  { where: 'low, but with a short list', y: 600, height: 60, opensUp: false },
  { where: 'in a low window, near its top', y: 100, height: 250, windowHeight: 375, opensUp: false },
])('finds room for a list $where', ({ y, height, windowHeight = 812, opensUp }) => {
  const place = placeList({ x: 16, y, width: 200, height: 40 }, height, { height: windowHeight, topInset: 44 });
  expect(place.opensUp).toBe(opensUp);
  // A list that opens up is held by its bottom edge, which meets the field's top: 812 - 600 = 212
  // from the bottom of the window.
  expect(place.style).toMatchObject(opensUp ? { bottom: windowHeight - y } : { top: y + 40 });
});
