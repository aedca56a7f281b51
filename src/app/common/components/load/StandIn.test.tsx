/*
 * Checks that what has just appeared ignores a press for a moment, so that a tap meant for
 * whatever stood there before can't set it off. Each case swaps one thing for another at the same
 * spot, under fake timers that decide how long the new one has been in sight.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { Modal } from '@/platform/kit/Modal';
import { Skeleton } from '@/platform/kit/Skeleton';
import { Text } from '@/platform/kit/Text';
import { WithModals } from '@/testing/WithModals';

import { StandIn } from './StandIn';

const load = { isLoading: true, hasFailed: false, reload: async () => {} };
/**
 * Kept outside the cases, so that timestamps go on rising from one case to the next.
 */
let now = 0;

it.each<[string, (isThere: boolean, button: ReactNode) => ReactNode]>([
  [
    'a dialog',
    (isOpen, button) => (
      <Modal isOpen={isOpen} onClose={() => {}}>
        {button}
      </Modal>
    ),
  ],
  [
    'what a dialog has covered',
    (isThere, button) => (
      <>
        <Modal isOpen={!isThere} onClose={() => {}} />
        {button}
      </>
    ),
  ],
  ['a page that was waited for', (isThere, button) => (isThere ? button : <StandIn for={load} />)],
  ['what grey bars have stood for', (isThere, button) => <Skeleton isLoaded={isThere}>{button}</Skeleton>],
])('%s takes no press at the place of the one before until it could be seen', (_, draw) => {
  jest.useFakeTimers();
  const onPress = jest.fn();
  const page = (isThere: boolean) => (
    <WithModals>
      <Text onPress={() => {}}>Thanh toán</Text>
      {draw(isThere, <Text onPress={onPress}>Tạo lệnh</Text>)}
    </WithModals>
  );
  const press = (text: string) => {
    now += 3000;
    // Both texts are pressed at the same point of the screen, as a second tap of the same finger
    // would be.
    const nativeEvent = { pageX: 200, pageY: 400, timestamp: now };
    fireEvent.press(screen.getByText(text), { currentTarget: text, nativeEvent });
  };

  const { rerender, unmount } = render(page(false));
  jest.advanceTimersByTime(600);
  press('Thanh toán');
  rerender(page(true));
  press('Tạo lệnh');
  // No timer has run since the swap, so this press must be lost. The same press counts once 600 ms
  // have passed.
  expect(onPress).not.toHaveBeenCalled();
  jest.advanceTimersByTime(600);
  press('Tạo lệnh');
  expect(onPress).toHaveBeenCalledTimes(1);
  // The next case begins with nothing that has only just come into sight.
  unmount();
  jest.advanceTimersByTime(600);
});
