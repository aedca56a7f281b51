/*
 * Tests what happens once somebody is signed in: the account is refreshed, the calendar gets its
 * colours and the phone is registered for notifications. The hook runs against the test gateway,
 * whose faults make single requests fail, wait or answer differently. Push is mocked, and calls of
 * push.deviceId count the attempts to register. Returns to the app and of the network are played
 * by calling the listeners that the hook has subscribed.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { AppState } from 'react-native';

import { loadCalendarColors } from '@/common/components/calendar/loadCalendarColors';
import { STORAGE_KEY_LEFT_SESSION, STORAGE_KEY_NO_NOTIFICATIONS, STORAGE_KEY_PHUHUYNH } from '@/core/storage/keys';
import { remove, save } from '@/core/storage/storage';
import { appActions } from '@/core/store/appSlice';
import { store } from '@/core/store/store';
import type { Account } from '@/core/store/types';
import { mute, unmute } from '@/core/utils/muting';
import { logout } from '@/network/http/tokens';
import { networkState } from '@/platform/networkState';
import { push } from '@/platform/push';
import { appWithGateway } from '@/testing/signedInApp';

import { useSessionStart } from './useSessionStart';

jest.mock('@/platform/push', () => ({
  push: { deviceId: jest.fn(async () => 'phone-1'), setDelivery: jest.fn() },
}));

const app = appWithGateway();
afterEach(() => {
  // One test below uses fake timers, which would stall the waiting in whatever runs after it.
  jest.useRealTimers();
  jest.restoreAllMocks();
});
/**
 * The requests that tried to register the phone; the tests read their statuses in the order of the
 * attempts.
 */
const registrations = () => app.gateway.requests('/notification/one-signal/user');

it.each([
  ['the saved colours, which could not be had at the start', 'sv001', '#2fae60'],
  ['the app’s own, when the person has saved none', 'sv002', '#30ff37'],
])('registers the phone, and gives the calendar %s', async (_, username, ownEvents) => {
  store.dispatch(appActions.setColorCalendar([]));
  await app.signIn(username);
  // Fails the first request only. The colours are thus still empty when the hook starts, which
  // makes it ask again.
  await app.gateway.fault({ path: '/tavlo/setting-lich/me', status: 500, times: 1 });
  await loadCalendarColors();

  const { result } = renderHook(useSessionStart);
  // False means that the refresh of the account has ended; the colours and the registration may
  // still be on their way.
  await waitFor(() => expect(result.current).toBe(false));
  await waitFor(() =>
    expect(store.getState().app.colorCalendar).toContainEqual({ loaiLich: 'Cá nhân', maMau: ownEvents }),
  );
  await waitFor(async () => expect((await registrations())[0]?.status).toBe(200));
});

it('gives the colours of one person to nobody else, however late they come', async () => {
  const path = '/tavlo/setting-lich/me';
  await app.signIn('sv001');
  // Held, the answer stays at the gateway until release, long enough for another person to sign
  // in.
  await app.gateway.fault({ path, isHeld: true });
  const late = loadCalendarColors();
  // Signing out before the request has reached the gateway would not test a late answer, so the
  // loop waits for it.
  while (!(await app.gateway.requests(path)).length);
  logout();
  await app.signIn('sv002');
  await app.gateway.release();
  await late;
  expect(store.getState().app.colorCalendar).toEqual([]);
});

it('registers the phone later where that has failed, but for nobody who wants no notifications or signs out', async () => {
  // The spies must be in place before the hook is rendered, as they collect the listeners it
  // subscribes.
  const [returns, network] = [jest.spyOn(AppState, 'addEventListener'), jest.spyOn(networkState, 'subscribe')];
  const comeBack = () => act(() => returns.mock.calls.forEach(([, listener]) => listener('active')));
  // Reports the connection as lost and then as back, since a return needs a loss before it.
  const reconnect = () => act(() => network.mock.calls.forEach(([tell]) => [false, true].forEach(tell)));
  // The first attempt gets no device id and so fails without sending a request. This is why the
  // gateway later sees a 500 first, from the second attempt.
  jest.mocked(push.deviceId).mockResolvedValueOnce(undefined);
  await app.signIn('sv001');
  await app.gateway.fault({ path: '/notification/one-signal/user', status: 500, times: 1 });
  renderHook(useSessionStart);
  await waitFor(() => expect(push.deviceId).toHaveBeenCalled());
  // Lets the failed attempt finish, so that the hook has noted the failure before the app comes
  // back.
  await act(async () => {});

  mute(60);
  comeBack();
  unmute();
  // Either key alone must hold the retry back; each is removed again before the next is tried.
  for (const key of [STORAGE_KEY_NO_NOTIFICATIONS, STORAGE_KEY_LEFT_SESSION]) {
    save(key, true);
    comeBack();
    remove(key);
  }
  // Still the one attempt from the start: muting and both keys have stopped every retry.
  expect(push.deviceId).toHaveBeenCalledTimes(1);

  comeBack();
  // Comes right after the return, with the attempt still running. The hook clears its failure mark
  // before it registers, so the two events together cause one attempt.
  reconnect();
  await waitFor(async () => expect(await registrations()).toMatchObject([{ status: 500 }]));
  // Reconnects on each round, because a retry does nothing until the 500 has been noted as a
  // failure.
  await waitFor(async () => {
    reconnect();
    expect(await registrations()).toMatchObject([{ status: 500 }, { status: 200 }]);
  });
  // After a success a return must change nothing. The three calls are the missing id, the 500 and
  // the 200.
  comeBack();
  expect(push.deviceId).toHaveBeenCalledTimes(3);
});

it('has whoever moved to another unit act for that one', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  await app.signIn('gv001');
  // Sets an account without maDonViChinh, so that 'KT' at the end can come only from the renewal.
  store.dispatch(appActions.setAppAccount({ username: 'gv001', isGiaoVien: true } as Account));
  const { result } = renderHook(useSessionStart);
  await waitFor(() => expect(result.current).toBe(false));

  await app.gateway.fault({ path: '/tcns/thong-tin-nhan-su/me', body: { data: { maDonViChinh: 'KT' } } });
  // Fixes the clock 120,000 ms ahead, so the return to the app comes two minutes after the first
  // load.
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 120_000);
  await act(async () => listen.mock.calls.forEach(([, listener]) => listener('active')));
  await waitFor(() => expect(store.getState().app.account?.maDonViChinh).toBe('KT'));
});

it.each([
  ['before a child is chosen', STORAGE_KEY_PHUHUYNH],
  ['who chooses a child while signing out', STORAGE_KEY_LEFT_SESSION],
])('registers the phone for no parent %s', async (_, key) => {
  jest.useFakeTimers();
  save(key, true);
  const { unmount } = renderHook(useSessionStart);
  // Five seconds go well past the second that the hook waits before it registers.
  await act(async () => jest.advanceTimersByTime(5000));
  // Unmounted while the key is still set, so that nothing in the hook can act on its removal.
  unmount();
  remove(key);
  expect(push.deviceId).not.toHaveBeenCalled();
});
