/*
 * Checks that a pager closes the keyboard when a finger drags its pages, and leaves it open when
 * they move for another reason, on both systems.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Keyboard, Platform, Text } from 'react-native';

import { Pager } from './Pager';

it.each(['android', 'ios'] as const)(
  'closes the keyboard for a swipe, not for pages that move below it: %s',
  (system) => {
    jest.replaceProperty(Platform, 'OS', system);
    const dismiss = jest.spyOn(Keyboard, 'dismiss');
    render(<Pager index={0} onIndexChange={() => {}} pages={[<Text key="form">Họ tên</Text>]} />);
    const page = screen.getByText('Họ tên');

    // These events can come without a finger. Page 0 is already shown, so mounting closes nothing
    // either.
    fireEvent(page, 'pageScroll', { nativeEvent: { position: 0, offset: 0 } });
    fireEvent(page, 'pageScrollStateChanged', { nativeEvent: { pageScrollState: 'settling' } });
    expect(dismiss).not.toHaveBeenCalled();
    fireEvent(page, 'pageScrollStateChanged', { nativeEvent: { pageScrollState: 'dragging' } });
    expect(dismiss).toHaveBeenCalledTimes(1);
  },
);
