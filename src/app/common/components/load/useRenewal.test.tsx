/*
 * Checks when `useRenewal` asks again and what stays on the screen meanwhile. The clock is faked
 * and set by hand, and a return to the app is played by calling the listeners that `AppState` was
 * given. Each case loads once at 22:00, moves the clock, comes back and counts the calls of the
 * loader.
 */
import { act, render, renderHook } from '@testing-library/react-native';
import { AppState } from 'react-native';

import { recordOf } from '@/network/calls/answers';
import { InTab } from '@/platform/kit/InTab';

import { useLoad } from './useLoad';
import { useRenewal } from './useRenewal';

const listen = jest.spyOn(AppState, 'addEventListener');
const comeBack = (time: string) =>
  act(async () => {
    // The clock moves before the listeners run, since the renewal compares `Date.now()` with the
    // time of the last answer.
    jest.setSystemTime(new Date(`2026-12-${time}`));
    listen.mock.calls.forEach(([, listener]) => listener('active'));
  });

beforeEach(() => {
  // `useRenewal` puts off its check with `queueMicrotask` when a tab comes to the front; faked,
  // that check would wait for somebody to advance the timers.
  jest.useFakeTimers({ doNotFake: ['queueMicrotask'] });
  jest.setSystemTime(new Date('2026-12-24T22:00'));
});
afterEach(() => jest.useRealTimers());

/**
 * What is left after a failed second answer: `renew` drops the old data, a silent reload keeps
 * them.
 */
const GOES = { data: undefined, hasFailed: true };
const STAYS = { data: 1, hasFailed: false };

// The limit is 60,000 ms. Twenty seconds stay below it, so the loader runs once; an hour either
// way is 3,600,000 ms, so it runs twice. Only another day together with `isOfToday` goes through
// `renew`.
it.each([
  ['seconds later', '24T22:00:20', true, 1, STAYS],
  ['an hour later', '24T23:00:00', true, 2, STAYS],
  ['after the clock was set back', '24T21:00:00', true, 2, STAYS],
  ['on the next day', '25T06:00:00', true, 2, GOES],
  ['on the next day, where that makes no difference', '25T06:00:00', false, 2, STAYS],
])('renews what somebody sees again %s, also without a connection', async (_, time, isOfToday, asked, shown) => {
  const load = jest.fn().mockResolvedValueOnce(1).mockResolvedValue(undefined);
  const { result } = renderHook(() => {
    const loaded = useLoad<number>(load, [load]);
    useRenewal(loaded, { isOfToday });
    return loaded;
  });
  await act(async () => {});
  await comeBack(time);
  expect(load).toHaveBeenCalledTimes(asked);
  expect(result.current).toMatchObject(shown);

  // Only an answer counts.
  load.mockResolvedValue(2);
  await comeBack(time);
  // The expected value equals the count on purpose: seconds later nothing was asked and the 1
  // stays, while the others are still outdated after the failure, ask a third time and get the 2.
  expect(result.current.data).toBe(asked);
});

it('asks again seconds later where something got lost', async () => {
  const ask = jest.fn().mockResolvedValueOnce({ status: false, code: 500, msg: '' });
  ask.mockResolvedValue({ status: true, code: 200, data: { data: 'ví' } });
  const { result } = renderHook(() => {
    const loaded = useLoad(async () => ({ wallet: await recordOf(ask()) }), []);
    useRenewal(loaded);
    return loaded;
  });
  await act(async () => {});
  expect(result.current.data).toEqual({ wallet: undefined });
  // With gaps the age counts from 0, so ten seconds are enough to ask again. That answer is whole
  // and came at 22:00:10, so at 22:00:20 it is only ten seconds old and nothing is asked.
  for (const time of ['24T22:00:10', '24T22:00:20']) await comeBack(time);
  expect(result.current.data).toEqual({ wallet: 'ví' });
  expect(ask).toHaveBeenCalledTimes(2);
});

it('asks anew where an earlier renewal got stuck while the phone slept', async () => {
  const load = jest
    .fn()
    .mockResolvedValueOnce(1)
    .mockReturnValueOnce(new Promise(() => {}))
    .mockResolvedValue(2);
  const { result } = renderHook(() => {
    const loaded = useLoad<number>(load, [load]);
    useRenewal(loaded);
    return loaded;
  });
  await act(async () => {});
  await comeBack('24T23:00:00');
  await comeBack('24T23:00:30');
  // The request of 23:00:00 never ends, and its `askedAt` is 30 seconds old here, so it still gets
  // its chance. By the next morning it is past the minute and a third call replaces it.
  expect(load).toHaveBeenCalledTimes(2);
  await comeBack('25T06:00:00');
  expect(result.current.data).toBe(2);
});

it('waits in a tab that is covered, also with the tabs around it, and is not drawn anew for that', async () => {
  const load = jest.fn().mockResolvedValue(1);
  const drawn = jest.fn();
  function Bills() {
    drawn();
    useRenewal(useLoad<number>(load, [load]));
    return null;
  }
  // The same element each time, so `rerender` alone does not draw `Bills` again and `drawn` shows
  // only what its own hooks cause.
  const bills = <Bills />;
  const within = (isShown: boolean, isAroundShown: boolean) => (
    <InTab isShown={isAroundShown}>
      <InTab isShown={isShown}>{bills}</InTab>
    </InTab>
  );
  const { rerender } = render(within(true, true));
  await act(async () => {});
  rerender(within(true, false));
  await comeBack('24T23:00:00');
  // Coming back counts a return in `useRenewal`, which draws once even when covered; that one is
  // not meant here.
  drawn.mockClear();
  rerender(within(false, false));
  rerender(within(false, true));
  await act(async () => {});
  expect(load).toHaveBeenCalledTimes(1);
  expect(drawn).not.toHaveBeenCalled();
  // Only now are both tabs shown, and the renewal missed at 23:00 is made up for.
  rerender(within(true, true));
  await act(async () => {});
  expect(load).toHaveBeenCalledTimes(2);
});
