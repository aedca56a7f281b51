/*
 * Opens the sheet through its ref, as a parent would, and checks both what is reported and whether
 * the options disappear. The callbacks all write to one list, so their order is tested too.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';

import { WithModals } from '@/testing/WithModals';

import { ActionSheet, type ActionSheetHandle, type ActionSheetProps } from './ActionSheet';

const events: unknown[] = [];
// Emptied in place, because the callbacks hold on to this same array.
beforeEach(() => (events.length = 0));

const show = (props: ActionSheetProps) => {
  const ref = createRef<ActionSheetHandle>();
  render(
    <WithModals>
      <ActionSheet
        ref={ref}
        option={[{ text: 'Sửa' }, { text: 'Xoá' }]}
        onPressOption={({ text }, index) => events.push(text, index)}
        onPressCancel={() => events.push('cancel')}
        onBackDropPress={() => events.push('backdrop')}
        {...props}
      />
    </WithModals>,
  );
  act(() => ref.current?.show());
};
/**
 * The backdrop is hidden from accessibility, so the query must ask for hidden elements.
 */
const pressBackdrop = () => fireEvent.press(screen.getByTestId('backdrop', { includeHiddenElements: true }));

it('closes with what was pressed', () => {
  show({ title: 5 });
  expect(screen.getByText('5')).toBeTruthy();
  fireEvent.press(screen.getByText('Xoá'));
  expect(events).toEqual(['Xoá', 1]);
  expect(screen.queryByText('Sửa')).toBeNull();
});

it('can insist on an answer', () => {
  show({ closeOnBackDropPress: false });
  // The press is reported although the sheet stays open.
  pressBackdrop();
  expect(screen.getByText('Sửa')).toBeTruthy();
  fireEvent.press(screen.getByText('Huỷ'));
  expect(events).toEqual(['backdrop', 'cancel']);
  expect(screen.queryByText('Sửa')).toBeNull();
});
