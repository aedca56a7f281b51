/*
 * Renders the overlays with the real store and plays the outside world by hand. The network and
 * the updates are mocks: a test takes the callbacks that a component handed to them and calls
 * these as the platform would. Time is faked, so waits are stepped through exactly, and state
 * changes are wrapped in `act` to have them rendered before the next check.
 */
import { PortalHost, PortalProvider } from '@gorhom/portal';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { UnsavedWork } from '@/common/components/save/unsavedWork';
import { RXStore } from '@/core/store/RXStore';
import { store } from '@/core/store/store';
import { popupCancel, popupOk } from '@/core/utils/interaction';
import { networkState } from '@/platform/networkState';
import type { UpdateStatus } from '@/platform/types';
import { updates } from '@/platform/updates';

import { CustomDialog } from './CustomDialog';
import { ModalCapNhat } from './ModalCapNhat';
import { NoInternetComponent } from './NoInternetComponent';
import { useAppUpdate } from './useAppUpdate';

jest.mock('@/platform/networkState', () => ({ networkState: { subscribe: jest.fn(), check: jest.fn() } }));
jest.mock('@/platform/updates', () => ({ updates: { sync: jest.fn() } }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * The host bears the name that `Overlays` gives to its portal providers, so what is sent to
 * "AppModal" has a place to appear here too.
 */
const renderAbove = (overlay: ReactNode) =>
  render(
    <Provider store={store}>
      <PortalProvider>
        <PortalHost name="AppModal" />
        {overlay}
        <RXStore />
      </PortalProvider>
    </Provider>,
  );

const press = (title: string) => fireEvent.press(screen.getByText(title));

describe('the popup dialog', () => {
  it('tells something and runs the handler once it has closed', () => {
    const onPress = jest.fn();
    renderAbove(<CustomDialog />);
    act(() => popupOk('', 'Đã gửi đơn', onPress));

    expect(screen.getByText('Thông báo')).toBeTruthy();
    expect(screen.getByText('Đã gửi đơn')).toBeTruthy();
    expect(screen.queryByText('Huỷ')).toBeNull();

    press('Đồng ý');
    expect(screen.queryByText('Đã gửi đơn')).toBeNull();
    // 299 ms and then 1 ms pin the wait to exactly 300 ms after the press: the handler must not
    // run while the dialog is still closing.
    act(() => jest.advanceTimersByTime(299));
    expect(onPress).not.toHaveBeenCalled();
    act(() => jest.advanceTimersByTime(1));
    expect(onPress).toHaveBeenCalledTimes(1);
  });

  it('runs only the handler of the pressed button, and none of a dialog that was replaced', () => {
    const [replaced, onAgree, onCancel] = [jest.fn(), jest.fn(), jest.fn()];
    renderAbove(<CustomDialog />);
    act(() => popupCancel('Đăng xuất?', '', replaced, replaced));
    // Opened while the first is still showing, this one takes its place without any button having
    // been pressed.
    act(() => popupCancel('Xoá đơn?', '', onAgree, onCancel));

    expect(screen.queryByText('Đăng xuất?')).toBeNull();
    press('Huỷ');
    act(() => jest.runAllTimers());
    // The counts stand in the order replaced, agree, cancel. Both handlers of the first dialog are
    // the same mock, so one 0 covers the two.
    expect([replaced, onAgree, onCancel].map((handler) => handler.mock.calls.length)).toEqual([0, 0, 1]);
  });

  it('lets a handler open the next dialog', () => {
    renderAbove(<CustomDialog />);
    // The inner dialog opens from within the handler, 300 ms after the first has closed. Closing
    // must therefore not clear what the handler has just put up.
    act(() => popupOk('Một', '', () => popupOk('Hai', '')));
    press('Đồng ý');
    act(() => jest.advanceTimersByTime(300));
    expect(screen.getByText('Hai')).toBeTruthy();
  });
});

describe('the no-internet card', () => {
  const title = 'Không có Internet';
  let report: (online: boolean) => void;

  beforeEach(() => {
    // Keeps the component's listener in `report`, through which the tests then announce a
    // connection or its loss.
    jest.mocked(networkState.subscribe).mockImplementation((listener) => {
      report = listener;
      return () => {};
    });
  });

  it('stays while the connection is lost for more than a moment, and goes by itself when it is back', () => {
    renderAbove(<NoInternetComponent />);
    act(() => report(true));
    act(() => report(false));
    // 1000 ms is less than the 2000 ms that a loss has to last. Running all timers after the
    // return shows that the wait was cancelled and not merely unfinished.
    act(() => jest.advanceTimersByTime(1000));
    act(() => report(true));
    act(() => jest.runAllTimers());
    expect(screen.queryByText(title)).toBeNull();
    act(() => report(false));
    act(() => jest.runAllTimers());
    expect(screen.getByText(title)).toBeTruthy();
    act(() => report(true));
    act(() => jest.runAllTimers());
    expect(screen.queryByText(title)).toBeNull();
  });

  it('looks for a connection when asked to', async () => {
    renderAbove(<NoInternetComponent />);
    act(() => report(false));
    act(() => jest.runAllTimers());

    // The first check finds nothing and the second finds a connection. Both tell it through the
    // listener, since the component doesn't read what `check` returns.
    jest
      .mocked(networkState.check)
      .mockImplementationOnce(async () => report(false))
      .mockImplementationOnce(async () => report(true));
    // The async `act` also lets the awaited check finish, after which the button can be pressed a
    // second time.
    await act(async () => press('Thử lại'));
    expect(screen.getByText(title)).toBeTruthy();
    await act(async () => press('Thử lại'));
    act(() => jest.runAllTimers());
    expect(screen.queryByText(title)).toBeNull();
  });
});

it('shows how far an update has come', () => {
  const Update = () => <ModalCapNhat {...useAppUpdate()} />;
  renderAbove(<Update />);
  // The hook calls `sync` in its mount effect, so the callbacks are there as soon as the card has
  // been rendered.
  const { onStatus, onProgress } = jest.mocked(updates.sync).mock.calls[0]![0];
  // Gives the card's text after a status, or undefined while no card is showing.
  const after = (status: UpdateStatus) => {
    act(() => onStatus(status));
    act(() => jest.runAllTimers());
    return screen.queryByText(/Đang tải/)?.props.children as string | undefined;
  };

  // This status has no entry in the hook's table, so the card stays as it was: hidden.
  expect(after('checking')).toBeUndefined();
  expect(after('downloading')).toBe('Đang tải 0%');
  // 2 / 3 * 100 is 66.67, which is rounded down to 66. Rounding down keeps 100% for a download
  // that is complete.
  act(() => onProgress(2, 3));
  expect(after('installing')).toBe('Đang tải 66%');
  expect(after('installed')).toBeUndefined();
});

it('holds an update back, without its card, while something would be lost', async () => {
  const Update = () => <ModalCapNhat {...useAppUpdate()} />;
  renderAbove(<Update />);
  const { onStatus, beforeRestart } = jest.mocked(updates.sync).mock.calls[0]![0];
  act(() => onStatus('downloading'));
  const work = new UnsavedWork();
  work.set('note', 'Vẫn rời đi?');
  const restart = jest.fn();
  // `void` keeps `act` from waiting for a promise that can't resolve before the work is saved or
  // dropped.
  await act(async () => void beforeRestart().then(restart));
  act(() => jest.runAllTimers());
  expect(screen.queryByText(/Đang tải/)).toBeNull();
  expect(restart).not.toHaveBeenCalled();
  // Clearing the only entry leaves nothing unsaved, which lets the held restart go on.
  await act(async () => work.set('note', undefined));
  expect(restart).toHaveBeenCalled();
});
