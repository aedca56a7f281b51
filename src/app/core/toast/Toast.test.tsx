/*
 * Checks how long notices stay, what replaces them and what is announced, by showing them through
 * the public functions and moving a fake clock. Most checks look 1 ms before the end and again at
 * the end.
 */
import { act, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';

import { showToastError, showToastSuccess, showToastWarn } from '../utils/interaction';
import { Toast } from './Toast';
import { coverToast, showToast } from './toastRef';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * The timer's callback changes state, so the clock moves inside `act` to have the screen redrawn
 * before the next check.
 */
const wait = (time: number) => act(() => jest.advanceTimersByTime(time));
const text = (msg: string) => screen.queryByText(msg);

it('shows a notice for its time', () => {
  render(<Toast />);
  act(() => showToast({ msg: 'Đã lưu' }));
  wait(3999);
  expect(text('Đã lưu')).toBeTruthy();
  wait(1);
  expect(text('Đã lưu')).toBeNull();

  act(() => showToast({ msg: 'Nhanh', interval: 2000 }));
  wait(2000);
  expect(text('Nhanh')).toBeNull();
});

it('gives a second notice the place of the first, and only the rest of its time', () => {
  render(<Toast />);
  act(() => showToastSuccess('Một'));
  wait(1000);
  act(() => showToastWarn('Hai'));
  expect(text('Một')).toBeNull();
  // 1000 + 2999 = 3999 ms since the first notice: the second has not started a new timer.
  wait(2999);
  expect(text('Hai')).toBeTruthy();
  wait(1);
  expect(text('Hai')).toBeNull();
});

it('announces each notice, also when it says the same again', () => {
  const announce = jest.mocked(AccessibilityInfo.announceForAccessibility);
  render(<Toast />);
  act(() => showToastError('Gửi thất bại'));
  wait(1000);
  act(() => showToastError('Gửi thất bại'));
  // The whole list is compared, so no calls of earlier tests may be left in the mock.
  expect(announce.mock.calls).toEqual([['Gửi thất bại'], ['Gửi thất bại']]);
});

it('gives an error its full time, whatever showed before it', () => {
  render(<Toast />);
  act(() => showToastSuccess('Đã lưu'));
  wait(3900);
  // Only 100 ms of the first notice's time are left; an error changes `turn`, which restarts the
  // timer at 4000.
  act(() => showToastError('Chưa nhận được trả lời'));
  wait(3999);
  expect(text('Chưa nhận được trả lời')).toBeTruthy();
  wait(1);
  expect(text('Chưa nhận được trả lời')).toBeNull();
});

it('keeps a notice until whatever covers it has gone', () => {
  render(<Toast />);
  act(() => showToastError('Hãy kiểm tra trước khi gửi lại'));
  act(() => coverToast(true));
  // Far longer than the interval: covering has cleared the timer, and uncovering starts a full
  // one.
  wait(60_000);
  act(() => coverToast(false));
  wait(3999);
  expect(text('Hãy kiểm tra trước khi gửi lại')).toBeTruthy();
  wait(1);
  expect(text('Hãy kiểm tra trước khi gửi lại')).toBeNull();
});

it('says nothing without a message, and drops a notice while the toast is not mounted', () => {
  showToast({ msg: 'Quá sớm' });
  render(<Toast />);
  act(() => showToastWarn(''));
  // One check serves both cases, the notice sent before mounting and the empty one.
  expect(screen.queryByRole('alert')).toBeNull();
});
