import { render } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { KEY_STORAGE, STORAGE_KEY_LEFT_SESSION, STORAGE_KEY_TOKEN } from '@/core/storage/keys';
import { remove, save } from '@/core/storage/storage';
import { appActions } from '@/core/store/appSlice';
import { noPopup, popupActions } from '@/core/store/overlaySlices';
import { RXStore } from '@/core/store/RXStore';
import { store } from '@/core/store/store';
import type { SsoSession } from '@/core/store/types';
import { cancelAllRequest } from '@/network/http/service';
import { logout } from '@/network/http/tokens';

import { type StartedGateway, startGateway } from '../../../gateway/client';
import { signInByCode } from '../../../gateway/codeFlow';
import { connect } from './nodeNetwork';

export const OUTSIDE = 'https://outside.test';

/** Puts the app's network and store to work against a stand-in gateway of their own. */
export function appWithGateway() {
  const app = { gateway: {} as StartedGateway, signIn };

  beforeAll(async () => {
    app.gateway = await startGateway();
    connect({ 'https://gateway.test': app.gateway.address, [OUTSIDE]: app.gateway.outside });
  });
  afterAll(() => {
    // What is still asked for would fail later, and with it the next test file.
    cancelAllRequest();
    app.gateway.close();
  });
  beforeEach(async () => {
    await app.gateway.reset();
    render(
      <Provider store={store}>
        <RXStore />
      </Provider>,
    );
    logout();
    // The phone keeps these for the next person: a session to end first, and a message that nobody has read.
    remove(STORAGE_KEY_LEFT_SESSION);
    store.dispatch(popupActions.setPopupCancel(noPopup));
  });

  async function signIn(username: string, clientId = 'vuxa-connect') {
    const tokens = await signInByCode(app.gateway.address, username, { clientId });
    const { access_token: accessToken, refresh_token: refreshToken, id_token: idToken } = tokens;
    const session: SsoSession = { accessToken, refreshToken, idToken, clientId };
    save(KEY_STORAGE.RESPONSE_SSO, session);
    save(STORAGE_KEY_TOKEN, accessToken);
    save(KEY_STORAGE.ACCOUNT, { username, token: accessToken, accessToken });
    store.dispatch(appActions.setToken(accessToken));
    store.dispatch(appActions.setAppAccount({ username, token: accessToken, accessToken }));
    await app.gateway.forgetRequests();
    return session;
  }
  return app;
}
