import { renderHook, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { appActions } from '@/core/store/appSlice';
import { dispatch } from '@/core/store/RXStore';
import { store } from '@/core/store/store';
import type { Account } from '@/core/store/types';
import { app } from '@/testing/renderScreen';

import { known } from '../../../../../gateway/data/people';
import { usePerson } from './usePerson';

it('asks again for somebody whose id never came, and has what needs it wait', async () => {
  await app.signIn('gv001');
  dispatch(appActions.setAppAccount({ username: 'gv001', isGiaoVien: true } as Account));
  await app.gateway.fault({ path: '*', status: 500, times: 2 });
  const { result } = renderHook(usePerson, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  expect(result.current).toMatchObject({ isLoading: true, ssoId: '' });
  await waitFor(() => expect(result.current).toMatchObject({ hasFailed: true, ssoId: '' }));

  await result.current.reload();
  await waitFor(() =>
    expect(result.current).toMatchObject({ isLoading: false, hasFailed: false, ssoId: known('gv001').ssoId }),
  );
});
