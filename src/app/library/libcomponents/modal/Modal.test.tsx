/*
 * Drives the modal through showing and hiding with fake timers and checks when its content leaves
 * and in which order its listeners are called. The four listeners write into one shared array,
 * which is emptied before each test. Time moves only through `wait`, so a test can stop in the
 * middle of a fade.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { SlideInDown, SlideOutDown } from 'react-native-reanimated';

import { BackHandler } from '@/platform/backKey';
import { WithModals } from '@/testing/WithModals';

import { Modal } from './Modal';
import type { ModalProps } from './ModalContent';

const events: string[] = [];
const heard = (name: string) => () => events.push(name);
const listeners = {
  onModalWillShow: heard('will show'),
  onModalShow: heard('shown'),
  onModalWillHide: heard('will hide'),
  onModalHide: heard('hidden'),
};

/**
 * A test's props come after the listeners and can replace them. Rerendering the same shape of tree
 * keeps the modal's state, which the fading out depends on.
 */
const tree = (props: ModalProps) => (
  <WithModals>
    <Modal {...listeners} {...props}>
      <Text>Nội dung</Text>
    </Modal>
  </WithModals>
);

beforeEach(() => {
  jest.useFakeTimers();
  // Emptied in place, because the listeners hold on to this very array.
  events.length = 0;
});
afterEach(() => jest.useRealTimers());

/**
 * `act` lets the state updates that the timers set off reach the tree before the next check.
 */
const wait = (time: number) => act(() => jest.advanceTimersByTime(time));
const content = () => screen.queryByText('Nội dung');

it('keeps its content until it has faded out', () => {
  render(tree({ isVisible: true }));
  // 'shown' is still missing, as it waits for the end of the fade.
  expect(events).toEqual(['will show']);
  wait(1000);
  screen.rerender(tree({ isVisible: false }));
  wait(50);
  expect(content()).toBeTruthy();
  wait(1000);
  expect(content()).toBeNull();
  expect(events).toEqual(['will show', 'shown', 'will hide', 'hidden']);
});

it('stays when it is shown again while it fades out', () => {
  render(tree({ isVisible: true }));
  wait(1000);
  screen.rerender(tree({ isVisible: false }));
  wait(50);
  screen.rerender(tree({ isVisible: true }));
  wait(1000);
  expect(content()).toBeTruthy();
  expect(events).not.toContain('hidden');
});

it('lets content with a motion of its own go at once', () => {
  const motions = { entering: SlideInDown, exiting: SlideOutDown };
  render(tree({ isVisible: true, ...motions }));
  wait(1000);
  screen.rerender(tree({ isVisible: false, ...motions }));
  // No `wait` before this: with `exiting` set, the content is left out in the same render that
  // hides it.
  expect(content()).toBeNull();
});

it('leaves closing to whoever shows it', () => {
  const onBackdropPress = jest.fn();
  const onBackButtonPress = jest.fn();
  const listen = jest.spyOn(BackHandler, 'addEventListener');
  render(tree({ isVisible: true, onBackdropPress, onBackButtonPress }));
  fireEvent.press(screen.getByTestId('backdrop', { includeHiddenElements: true }));
  // Calls the registered listener as the back key would; `true` says that the press has been dealt
  // with.
  expect((listen.mock.calls[0]![1] as () => boolean)()).toBe(true);
  expect([onBackdropPress, onBackButtonPress].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
  expect(content()).toBeTruthy();
});
