/*
 * Checks that `useAskOnReturn` and `useRenewal` on the same page don't both load when it is shown
 * again.
 */
import { act, renderHook } from '@testing-library/react-native';
import { AppState } from 'react-native';

import { useLoad } from '@/common/components/load/useLoad';
import { useRenewal } from '@/common/components/load/useRenewal';
import { InTab } from '@/platform/kit/InTab';

import { useAskOnReturn } from './useAskOnReturn';

it('asks once for bills that are seen again after a while, though they also renew themselves', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  jest.useFakeTimers({ doNotFake: ['queueMicrotask'] });
  const load = jest.fn().mockResolvedValue(1);
  let isShown = true;
  const { rerender } = renderHook(
    () => {
      const bills = useLoad<number>(load, [load]);
      useAskOnReturn(bills);
      useRenewal(bills);
    },
    { wrapper: ({ children }) => <InTab isShown={isShown}>{children}</InTab> },
  );
  const turn = () =>
    act(async () => {
      isShown = !isShown;
      rerender({});
    });
  // Calling the listeners plays the app's return; without one, the hook asks nothing.
  await act(async () => listen.mock.calls.forEach(([, listener]) => listener('active')));
  await turn();
  // Moves the clock without running timers, so a planned repeat isn't what gets counted below.
  jest.setSystemTime(Date.now() + 120_000);
  load.mockClear();
  // The first turn hid the tab; this one shows it again.
  await turn();
  expect(load).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});
