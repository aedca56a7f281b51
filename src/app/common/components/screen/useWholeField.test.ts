/*
 * Feeds the hook fixed measurements in place of a real screen and compares the scroll it asks for,
 * if there is one. Each case runs twice: through the function the hook returns, with a focused
 * field, and through the EDITOR_ENTERED event, with none.
 */
import { renderHook } from '@testing-library/react-native';
import { Keyboard, type ScrollView, TextInput, type View } from 'react-native';

import { emitEvent } from '@/core/eventBus';

import { EDITOR_ENTERED, useWholeField } from './useWholeField';

const at = (top: number) => ({ measureInWindow: (tell: (x: number, y: number) => void) => tell(0, top) });

// The page begins 100 points below the window's top, and its content has been scrolled by 300.
it.each([
  ['stands above the keyboard', { y: 500, height: 100 }, undefined],
  ['reaches behind the keyboard', { y: 650, height: 106 }, 300 + 56],
  ['is higher than what is left of the page', { y: 400, height: 900 }, 300 + 100],
])('moves a field that %s', (_, { y, height }, scrolledTo) => {
  const scrollTo = jest.fn();
  const list = { scrollTo, getNativeScrollRef: () => at(100) } as unknown as ScrollView;
  const content = at(-200) as unknown as View;
  const measureLayout = (_content: View, tell: (...frame: number[]) => void) => tell(0, y, 343, height);
  jest.spyOn(Keyboard, 'metrics').mockReturnValue({ screenX: 0, screenY: 500, width: 375, height: 312 });
  const entered = jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue({ measureLayout } as never);

  const { result } = renderHook(() => useWholeField({ current: list }, { current: content }));
  // With y 650 and height 106 the field spans 450 to 556 in the window, 56 of it behind the
  // keyboard at 500. With y 400 and height 900, 600 are hidden, but the field's start is just 100
  // below the page's top, which caps the move.
  const calls = scrolledTo === undefined ? [] : [[{ y: scrolledTo }]];
  result.current!();
  expect(scrollTo.mock.calls).toEqual(calls);

  scrollTo.mockClear();
  // Now the object sent with the event is all there is to measure.
  entered.mockReturnValue(null as never);
  emitEvent(EDITOR_ENTERED, { measureLayout });
  expect(scrollTo.mock.calls).toEqual(calls);
});
