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
  dispatch(appActions.setAppAccount({ username: 'gv001', isGiaoVien: true } as Account));
  await app.gateway.fault({ path: '*', status: 500, times: 2 });
  const { result } = renderHook(() => usePerson(), { wrapper });
  expect(result.current).toMatchObject({ isLoading: true, ssoId: '' });
  await waitFor(() => expect(result.current).toMatchObject({ hasFailed: true, ssoId: '' }));

  await result.current.reload();
  await waitFor(() =>
    expect(result.current).toMatchObject({ isLoading: false, hasFailed: false, ssoId: known('gv001').ssoId }),
  );
});

it('goes on by the id alone where that is enough, while the profile fails, and has the profile once it comes', async () => {
  await app.signIn('sv001');
  dispatch(appActions.setAppAccount({ username: 'sv001' } as Account));
  await app.gateway.fault({ path: '/qldt/sinh-vien/me', status: 500, times: 1 });
  const { result } = renderHook(() => ({ byId: usePerson({ byId: true }), whole: usePerson() }), { wrapper });
  const { ssoId } = known('sv001');
  expect(result.current).toMatchObject({ byId: { isLoading: true }, whole: { isLoading: true } });
  await waitFor(() =>
    expect(result.current).toMatchObject({ byId: { hasFailed: false, ssoId }, whole: { hasFailed: true, ssoId } }),
  );
  expect(result.current.byId.isLoading).toBe(false);

  await result.current.byId.reload();
  await waitFor(() => expect(result.current.byId.account).toMatchObject({ ma: 'SV001' }));
});
