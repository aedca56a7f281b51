import { MixPanelEvent, trackEvent } from '@/core/analytics/analytics';
import { translate } from '@/core/i18n/translate';
import { replaceScreen } from '@/core/navigation/navigation';
import { APP_SCREEN } from '@/core/navigation/screens';
import { KEY_STORAGE, STORAGE_KEY_PHUHUYNH, STORAGE_KEY_SSOID_CON, STORAGE_KEY_TOKEN } from '@/core/storage/keys';
import { remove, save } from '@/core/storage/storage';
import { appActions } from '@/core/store/appSlice';
import { infoUserTCNSActions } from '@/core/store/infoUserTCNSSlice';
import { dispatch } from '@/core/store/RXStore';
import type { SsoSession } from '@/core/store/types';
import { popupOk } from '@/core/utils/interaction';
import { getUserInfo, getUserMe } from '@/network/calls/user';
import { HttpClientInstance } from '@/network/http/service';
import { endLeftSession, getPermission } from '@/network/session';
import { authorize, type SignInConfig } from '@/platform/signInClient';

import { handleLoginTavlo, isPortal } from './account';
import { loadCalendarColors } from '@/common/components/calendar/loadCalendarColors';

const PARENT_ROLE = 'PHU_HUYNH';

/** Shows the provider's page and keeps the session that it gives. Fails when the person closes the page. */
export async function openSession(config: SignInConfig): Promise<string> {
  await endLeftSession();
  const { accessToken, refreshToken, idToken } = await authorize(config);
  forgetLastPerson();
  const session: SsoSession = { accessToken, refreshToken, idToken, clientId: config.clientId };
  save(KEY_STORAGE.RESPONSE_SSO, session);
  HttpClientInstance.defaults.headers.common.AuthorizationKey = `Bearer ${accessToken}`;
  save(STORAGE_KEY_TOKEN, accessToken);
  dispatch(appActions.setToken(accessToken));
  return accessToken;
}

/** Whoever used the phone before may have been a parent: nothing of theirs shows, or goes out with the next calls. */
function forgetLastPerson() {
  remove(STORAGE_KEY_SSOID_CON);
  remove(STORAGE_KEY_PHUHUYNH);
  remove(KEY_STORAGE.LIST_ROLE);
  dispatch(appActions.setPhuHuynhInfo(null));
  dispatch(appActions.setColorCalendar([]));
  dispatch(infoUserTCNSActions.setInfoUserTCNS({ infoUserTCNS: null }));
}

/** Finds out who signed in and opens the tabs, or the choice of a portal or a child before them. */
export async function enterApp(token: string) {
  const [userInfo, permissions] = await Promise.all([getUserInfo(), getPermission(), loadCalendarColors()]);

  if (userInfo?.realm_access?.roles?.includes(PARENT_ROLE)) {
    save(STORAGE_KEY_PHUHUYNH, true);
    dispatch(appActions.setPhuHuynhInfo(userInfo));
    replaceScreen(APP_SCREEN.SWITCHROLE, { listChucNang: [], token, isPhuHuynh: true });
    return;
  }

  const answer = await getUserMe();
  const portals = permissions?.filter(isPortal) ?? [];
  save(KEY_STORAGE.LIST_ROLE, portals);
  if (!answer?.status) {
    popupOk(translate('tavlo:Notice_t'), translate('tavlo:Da_co_loi_xay_ra'));
  } else if (portals.length === 2) {
    replaceScreen(APP_SCREEN.SWITCHROLE, { listChucNang: portals, token, isPhuHuynh: false });
  } else if (handleLoginTavlo(answer.data, portals[0], token)) {
    trackEvent(MixPanelEvent.LOG_IN);
  }
}
