/*
 * Covers the three ways to use the box: with its own state, with a state kept by its owner, and as
 * a mere display inside a pressable row.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { Pressable } from '@/platform/kit/Pressable';

import { CheckBox } from './CheckBox';

/**
 * A function, so that each check looks at the box as it is after the latest render.
 */
const box = () => screen.getByRole('checkbox');

it('keeps its state itself when nobody else does', () => {
  const onToggle = jest.fn();
  render(<CheckBox initialValue onToggle={onToggle} />);
  expect(box()).toBeChecked();
  fireEvent.press(box());
  expect(box()).not.toBeChecked();
  expect(onToggle).toHaveBeenCalledWith(false);
});

it('waits for its owner, and does nothing while it is disabled', () => {
  const onToggle = jest.fn();
  render(<CheckBox value={false} onToggle={onToggle} />);
  fireEvent.press(box());
  expect(onToggle).toHaveBeenCalledWith(true);
  // The owner was told of the wish to change but passed no new value, so the box stays as it was.
  expect(box()).not.toBeChecked();

  screen.rerender(<CheckBox value disable onToggle={onToggle} />);
  fireEvent.press(box());
  expect(box()).toBeChecked();
  // The one call is from the press before the box was disabled.
  expect(onToggle).toHaveBeenCalledTimes(1);
});

it('leaves the press to the row around it when it only shows a state', () => {
  const onPress = jest.fn();
  render(
    <Pressable onPress={onPress}>
      <CheckBox value text="Chọn tất cả" />
    </Pressable>,
  );
  fireEvent.press(screen.getByText('Chọn tất cả'));
  expect(onPress).toHaveBeenCalled();
});
