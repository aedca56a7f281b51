import { loadCalendarColors } from '@/common/components/calendar/loadCalendarColors';
import { MixPanelEvent, trackEvent } from '@/core/analytics/analytics';
import { CONFIG_SSO_PHU_HUYNH } from '@/core/constants/signIn';
import { replaceScreen } from '@/core/navigation/navigation';
import { APP_SCREEN } from '@/core/navigation/screens';
import { KEY_STORAGE, STORAGE_KEY_LEFT_SESSION, STORAGE_KEY_PHUHUYNH, STORAGE_KEY_TOKEN } from '@/core/storage/keys';
import { load, remove, save } from '@/core/storage/storage';
import { appActions } from '@/core/store/appSlice';
import { dispatch } from '@/core/store/RXStore';
import type { SsoSession } from '@/core/store/types';
import { getUserInfo } from '@/network/calls/user';
import { HttpClientInstance, onPushLogout } from '@/network/http/service';
import { getPermission, noteWhoSignedIn } from '@/network/session';
import type { Tokens } from '@/platform/signInClient';

import { handleLoginTavlo, isPortal } from './account';

const PARENT_ROLE = 'PHU_HUYNH';

/** Starts a session with the tokens that the identity provider gave to this client. */
export function openSession({ accessToken, refreshToken, idToken }: Tokens, clientId: string) {
  // Whoever used the phone before may have left something: nothing of theirs shows, or goes out with the next calls.
  onPushLogout();
  remove(STORAGE_KEY_LEFT_SESSION);
  const session: SsoSession = { accessToken, refreshToken, idToken, clientId };
  save(KEY_STORAGE.RESPONSE_SSO, session);
  HttpClientInstance.defaults.headers.common.AuthorizationKey = `Bearer ${accessToken}`;
  save(STORAGE_KEY_TOKEN, accessToken);
  dispatch(appActions.setToken(accessToken));
}

/**
 * Finds out who signed in and opens the tabs, or the choice of a portal or a child before them. Where the identity
 * provider tells a person's portals only, the tabs ask the gateway for the name.
 */
export async function enterApp() {
  // Nobody waits for these: the tabs ask again for what hasn't come by then.
  void loadCalendarColors();
  const userInfo = await getUserInfo();
  if (userInfo?.realm_access?.roles?.includes(PARENT_ROLE)) {
    noteWhoSignedIn(userInfo.preferred_username);
    save(STORAGE_KEY_PHUHUYNH, true);
    dispatch(appActions.setPhuHuynhInfo(userInfo));
    replaceScreen(APP_SCREEN.SWITCHROLE, { isPhuHuynh: true });
    return;
  }

  // Not asked for parents: they have none, and the provider may refuse them the answer.
  const permissions = await getPermission();
  if (!permissions) throw new Error('The identity provider doesn’t tell the portals');
  const portals = permissions.filter(isPortal);
  // Somebody without a portal may be a parent, and so may one with a portal who came by the parents' button.
  const cameAsParent = load<SsoSession>(KEY_STORAGE.RESPONSE_SSO)?.clientId === CONFIG_SSO_PHU_HUYNH.clientId;
  if (!userInfo && (cameAsParent || !portals.length)) {
    throw new Error('The identity provider doesn’t tell who signed in');
  }

  const { preferred_username: username, family_name = '', given_name = '' } = userInfo ?? {};
  const person = { username, fullname: `${family_name} ${given_name}`.trim() };
  noteWhoSignedIn(username);
  save(KEY_STORAGE.LIST_ROLE, portals);
  if (portals.length > 1) {
    replaceScreen(APP_SCREEN.SWITCHROLE, { infoUser: person, listChucNang: portals });
  } else if (handleLoginTavlo(person, portals[0])) {
    trackEvent(MixPanelEvent.LOG_IN);
  }
}
