/*
 * Checks how `usePerson` turns the state of a profile request into waiting, failure or an id. Each
 * case signs in at the test gateway, puts an account without `ssoId` into the shared store, sets a
 * fault and renders the hook inside the store's provider. The faults must be set before rendering,
 * as the hook asks on mount.
 */
import { renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { appActions } from '@/core/store/appSlice';
import { dispatch } from '@/core/store/RXStore';
import { store } from '@/core/store/store';
import type { Account } from '@/core/store/types';
import { app } from '@/testing/renderScreen';

import { known } from '../../../../../gateway/data/people';
import { usePerson } from './usePerson';

const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;

it('asks again for somebody whose id never came, and has what needs it wait', async () => {
  await app.signIn('gv001');
  // Without `ssoId` the hook has no profile to read from the store and must go through
  // `awaitAccount`.
  dispatch(appActions.setAppAccount({ username: 'gv001', isGiaoVien: true } as Account));
  await app.gateway.fault({ path: '*', status: 500, times: 2 });
  const { result } = renderHook(() => usePerson(), { wrapper });
  expect(result.current).toMatchObject({ isLoading: true, ssoId: '' });
  await waitFor(() => expect(result.current).toMatchObject({ hasFailed: true, ssoId: '' }));

  // The reload gets through without clearing anything: the fault was limited to two times.
  await result.current.reload();
  await waitFor(() =>
    expect(result.current).toMatchObject({ isLoading: false, hasFailed: false, ssoId: known('gv001').ssoId }),
  );
});

// Status, then whether the `mayBeRefused` hook counts as failed. After a 403 `unlessRefused`
// yields null, which `useLoad` takes for an answer; only `undefined` is a failure.
it.each([
  [500, true],
  [403, false],
])(
  'goes on without the profile where that is enough, after a %d, and has it once it comes',
  async (status, isMissed) => {
    await app.signIn('sv001');
    dispatch(appActions.setAppAccount({ username: 'sv001' } as Account));
    await app.gateway.fault({ path: '/qldt/sinh-vien/me', status });
    const { result } = renderHook(
      () => ({ byId: usePerson({ byId: true }), own: usePerson({ mayBeRefused: true }), whole: usePerson() }),
      { wrapper },
    );
    const { ssoId } = known('sv001');
    const isLoading = true;
    expect(result.current).toMatchObject({ byId: { isLoading }, own: { isLoading }, whole: { isLoading } });
    await waitFor(() =>
      expect(result.current).toMatchObject({
        byId: { isLoading: false, hasFailed: false, ssoId },
        own: { isLoading: false, hasFailed: isMissed },
        whole: { isLoading: false, hasFailed: true },
      }),
    );

    await app.gateway.clearFaults();
    // `byId` hid the failure because the id was known, yet its `reload` still asks for the
    // profile.
    await result.current.byId.reload();
    await waitFor(() => expect(result.current.byId.account).toMatchObject({ ma: 'SV001' }));
  },
);
