/*
 * Plays presses against rendered components, to check that Text, Pressable, Modal and GestureRoot
 * work together with the guard in ownPress. Two clocks run here: `timestamp` tells how far apart
 * the presses are, while Jest's fake timers decide how long something has been in sight. A test
 * therefore draws its page, advances the timers by 600 ms so that nothing on it counts as new, and
 * only then presses.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { WithModals } from '@/testing/WithModals';

import { GestureRoot } from '../GestureRoot';
import { Modal } from './Modal';
import { heedNextPress } from './ownPress';
import { Pressable } from './Pressable';
import { Text } from './Text';

type Press = [thing: string, at: number, x?: number, y?: number, detail?: number];

let start = 0;

// Faked before anything is drawn, so that the tests alone decide when something has been in sight
// for long enough.
jest.useFakeTimers();
beforeEach(() => {
  // Nothing that an earlier test has pressed or drawn counts as recent.
  start += 10_000;
  jest.advanceTimersByTime(600);
});

function press([thing, at, pageX, pageY, detail]: Press) {
  const nativeEvent = { pageX, pageY, detail, timestamp: start + at };
  // The event starts at the text and climbs to the nearest handler, which may belong to a
  // Pressable around it.
  fireEvent.press(screen.getByText(thing), { nativeEvent });
}

// The same rows as in ownPress.test.ts, here through real components; a changed rule has to be
// changed in both. In the second row the press at 600 ms is refused, as it follows a refused one
// by 300 ms. In the third, one of the presses on Quay lại 2 gets through, so the wait has an end
// even for somebody who doesn't stop.
it.each<[string, Press[], string[]]>([
  [
    'not what has come under the finger',
    [
      ['Xoá', 0, 200, 400],
      ['Đồng ý', 250, 205, 396],
    ],
    ['Xoá'],
  ],
  [
    'nor with a third press',
    [
      ['Xoá', 0, 200, 400],
      ['Đồng ý', 300, 200, 400],
      ['Đồng ý', 600, 200, 400],
    ],
    ['Xoá'],
  ],
  [
    'who goes on pressing',
    [
      ['Quay lại', 0, 30, 60],
      ['Quay lại 2', 400, 30, 60],
      ['Quay lại 2', 800, 30, 60],
      ['Quay lại 2', 1200, 30, 60],
      ['Quay lại 3', 1600, 30, 60],
    ],
    ['Quay lại', 'Quay lại 2'],
  ],
  [
    'the same thing again',
    [
      ['+', 0, 200, 400],
      ['+', 90, 200, 400],
      ['+', 180, 200, 400],
    ],
    ['+', '+', '+'],
  ],
  [
    'something else beside it',
    [
      ['Có mặt', 0, 200, 400],
      ['Có mặt 2', 90, 200, 444],
    ],
    ['Có mặt', 'Có mặt 2'],
  ],
  [
    'an answer to what was read',
    [
      ['Xoá', 0, 200, 400],
      ['Đồng ý', 700, 200, 400],
    ],
    ['Xoá', 'Đồng ý'],
  ],
  [
    'a screen reader, which presses no place',
    [
      ['Xoá', 0, 200, 400],
      ['Đồng ý', 90],
    ],
    ['Xoá', 'Đồng ý'],
  ],
  [
    'a key in a browser',
    [
      ['Xoá', 0, 0, 0, 0],
      ['Đồng ý', 90, 0, 0, 0],
    ],
    ['Xoá', 'Đồng ý'],
  ],
])('heeds %s', (_, presses, heeded) => {
  const heard: string[] = [];
  // A thing pressed several times is drawn once, since `getByText` fails when it finds two.
  const things = new Set(presses.map(([thing]) => thing));
  render(
    <>
      {[...things].map((thing) => (
        <Text key={thing} onPress={() => heard.push(thing)}>
          {thing}
        </Text>
      ))}
    </>,
  );
  jest.advanceTimersByTime(600);
  presses.forEach(press);
  expect(heard).toEqual(heeded);
});

// The second press comes 400 ms after the first at the same point, too soon by itself. A move of
// 50 points or a cancelled touch in between makes it count; a move of 3 and 5 points doesn't.
it.each<[string, string, object, string[]]>([
  ['a scroll', 'touchMove', { pageX: 200, pageY: 350 }, ['An', 'Bình']],
  ['one that Android takes over', 'touchCancel', {}, ['An', 'Bình']],
  ['a thumb that trembles', 'touchMove', { pageX: 203, pageY: 405 }, ['An']],
])('after %s heeds the right presses at the same place', (_, event, nativeEvent, heeded) => {
  const heard: string[] = [];
  render(
    <GestureRoot testID="app">
      {['An', 'Bình'].map((name) => (
        <Text key={name} onPress={() => heard.push(name)}>
          {name}
        </Text>
      ))}
    </GestureRoot>,
  );
  jest.advanceTimersByTime(600);
  press(['An', 0, 200, 400]);
  // The event goes to the root and not to a text, as it is GestureRoot that has to notice the
  // movement.
  fireEvent(screen.getByTestId('app'), event, { nativeEvent });
  press(['Bình', 400, 200, 400]);
  expect(heard).toEqual(heeded);
});

/**
 * Shared by the tests below, which count from zero, so mocks have to be cleared between tests.
 */
const onPress = jest.fn();
const order = <Text onPress={onPress}>Tạo lệnh</Text>;

// Each `draw` gives the same target in two states: out of reach for `false`, ready to be pressed
// for `true`. The second case turns its dialog round, which is open while the target is not there.
it.each<[string, (isThere: boolean) => ReactNode]>([
  [
    'a dialog',
    (isOpen) => (
      <Modal isOpen={isOpen} onClose={() => {}}>
        {order}
      </Modal>
    ),
  ],
  [
    'what a dialog has covered',
    (isThere) => (
      <>
        <Modal isOpen={!isThere} onClose={() => {}} />
        {order}
      </>
    ),
  ],
  ['what was waited for', (isThere) => isThere && order],
  [
    'what was disabled',
    (isEnabled) => (
      <Pressable isDisabled={!isEnabled} onPress={onPress}>
        <Text>Tạo lệnh</Text>
      </Pressable>
    ),
  ],
])('%s takes no press at the place of the one before, however long ago, until it could be seen', (_, draw) => {
  const page = (isThere: boolean) => (
    <WithModals>
      <Text onPress={() => {}}>Thanh toán</Text>
      {draw(isThere)}
    </WithModals>
  );
  const { rerender } = render(page(false));
  jest.advanceTimersByTime(600);
  press(['Thanh toán', 0, 200, 400]);
  rerender(page(true));
  jest.advanceTimersByTime(400);
  // The event is 3000 ms later than the first press, yet the target has been in sight for only 400
  // ms, and that decides.
  press(['Tạo lệnh', 3000, 200, 400]);
  expect(onPress).not.toHaveBeenCalled();
  jest.advanceTimersByTime(200);
  // With 200 ms more the target has been there for 600 ms, and a press at the very same point is
  // heeded.
  press(['Tạo lệnh', 6000, 200, 400]);
  expect(onPress).toHaveBeenCalledTimes(1);
});

it('holds back a press on a dialog that has opened since a scroll', () => {
  const page = (isOpen: boolean) => (
    <WithModals>
      <Text onPress={() => {}}>Thanh toán</Text>
      <Modal isOpen={isOpen} onClose={() => {}}>
        {order}
      </Modal>
    </WithModals>
  );
  const { rerender } = render(page(false));
  jest.advanceTimersByTime(600);
  press(['Thanh toán', 0, 200, 400]);
  // Forgets the press on Thanh toán, as a scroll does, before the dialog opens.
  heedNextPress();
  rerender(page(true));
  // The finger still moves.
  heedNextPress();
  // The second call came after the dialog had opened and must not release it: a moving finger
  // doesn't show that anybody has seen the dialog.
  press(['Tạo lệnh', 300, 200, 400]);
  expect(onPress).not.toHaveBeenCalled();
});

it('holds nothing back that has long been there while something else comes into sight', () => {
  const onTab = jest.fn();
  const page = (isLoaded: boolean) => (
    <>
      <Text onPress={() => {}}>Tuần 1</Text>
      <Text onPress={onTab}>Tuần 2</Text>
      {isLoaded && order}
    </>
  );
  const { rerender } = render(page(false));
  jest.advanceTimersByTime(600);
  press(['Tuần 1', 0, 200, 400]);
  rerender(page(true));
  // Tuần 2 was there before the first press, and 600 ms are enough between two presses, so only
  // the newly drawn `order` could wrongly hold this one back.
  press(['Tuần 2', 600, 200, 400]);
  expect(onTab).toHaveBeenCalled();
});
