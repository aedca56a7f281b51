import { CONFIG_SSO, CONFIG_SSO_PHU_HUYNH } from '@/core/constants/signIn';
import { lostMarks } from '@/core/globals';
import { translate } from '@/core/i18n/translate';
import {
  KEY_STORAGE,
  STORAGE_KEY_LEFT_SESSION,
  STORAGE_KEY_PHUHUYNH,
  STORAGE_KEY_SSOID_CON,
  STORAGE_KEY_TOKEN,
} from '@/core/storage/keys';
import { load, remove, save } from '@/core/storage/storage';
import { appActions } from '@/core/store/appSlice';
import { dispatch, getState } from '@/core/store/RXStore';
import type { Account, SsoSession } from '@/core/store/types';
import { popupOk } from '@/core/utils/interaction';
import { inOneTab } from '@/platform/inOneTab';
import { refresh } from '@/platform/signInClient';

import { HttpClientInstance } from './client';

let signOuts = 0;

/** Remembers the present session. What it gives tells later whether that session still lasts. */
export function markSession() {
  const before = signOuts;
  return () => before === signOuts && getState('app').token !== undefined;
}

/** The client that signed in: the provider lets no other one refresh or end the session. */
export const clientOf = (clientId: string) =>
  clientId === CONFIG_SSO_PHU_HUYNH.clientId ? CONFIG_SSO_PHU_HUYNH : CONFIG_SSO;

/** Null tells that the provider refuses. */
type Renewed = string | null | undefined;

let refreshing: Promise<Renewed> | undefined;

/** A token in place of one that was refused. The session ends when the provider refuses another one, too. */
export async function replaceToken(refused?: string) {
  const { token } = getState('app');
  if (token !== refused) return token;
  const isStillSignedIn = markSession();
  const newToken = await refreshToken();
  if (newToken === null && isStillSignedIn()) leave();
  return newToken ?? undefined;
}

let renewed: string | undefined;

/**
 * Asks for a new token though nobody has refused the present one: the provider ends a session that nobody uses. A failure
 * ends nothing, and the present token serves on. It isn't tried again: where only the answer got lost, the provider would
 * take the old refresh token for a stolen one, and refuse the present token too.
 */
export async function renewToken() {
  const { token } = getState('app');
  if (token === renewed) return;
  renewed = token;
  await refreshToken();
}

/** Whoever asks meanwhile shares the refresh that is under way. */
function refreshToken() {
  if (refreshing) return refreshing;
  const refresh = askInOneTab().finally(() => {
    if (refreshing === refresh) refreshing = undefined;
  });
  refreshing = refresh;
  return refresh;
}

const storedSession = () => load<SsoSession>(KEY_STORAGE.RESPONSE_SSO);

/** Some providers give no refresh token. */
export const canRenew = () => !!storedSession()?.refreshToken;

/**
 * Gives no token after a failure, which is no refusal: the provider may just be out of reach. An old refresh token would
 * be refused, too: where another tab was quicker, its new token serves here as well.
 */
function askInOneTab(): Promise<Renewed> {
  const before = storedSession()?.accessToken;
  const isStillSignedIn = markSession();
  return inOneTab('refresh', async () => {
    if (!isStillSignedIn()) return undefined;
    const session = storedSession();
    return session && session.accessToken !== before
      ? take(session.accessToken)
      : askForToken(session, isStillSignedIn);
  });
}

function take(token: string) {
  dispatch(appActions.setToken(token));
  return token;
}

async function askForToken(session: SsoSession | null, isStillSignedIn: () => boolean): Promise<Renewed> {
  if (!session?.refreshToken) return null;

  const tokens = await refresh(clientOf(session.clientId), session.refreshToken).catch(() => 'unanswered' as const);
  if (tokens === 'unanswered' || !isStillSignedIn()) return undefined;
  if (!tokens) return null;

  const { accessToken, refreshToken = session.refreshToken, idToken = session.idToken } = tokens;
  save(KEY_STORAGE.RESPONSE_SSO, { ...session, accessToken, refreshToken, idToken });
  const account = load<Account>(KEY_STORAGE.ACCOUNT);
  // Somebody who is still choosing a portal or a child has no account yet, and is to choose again after a restart.
  if (account) save(KEY_STORAGE.ACCOUNT, { ...account, token: accessToken, accessToken });
  save(STORAGE_KEY_TOKEN, accessToken);
  return take(accessToken);
}

/** Signs out on this phone when the provider may still have the session. Who is just signing out knows that it ends. */
function leave() {
  const session = storedSession();
  const isSigningOut = !!session && load<SsoSession>(STORAGE_KEY_LEFT_SESSION)?.idToken === session.idToken;
  const notice = lostMarks() + translate('tavlo:Account_expired');
  noteLeftSession(session);
  logout();
  if (!isSigningOut) popupOk(translate('tavlo:Notice_t'), notice);
}

/** The next sign-in ends it first, or the provider would let somebody else in under this person's name. */
export function noteLeftSession(session: SsoSession | null) {
  if (session) save(STORAGE_KEY_LEFT_SESSION, { clientId: session.clientId, idToken: session.idToken });
}

/** Signs out on this phone only, and leaves nothing that would count for the next person. */
export function logout(): undefined {
  signOuts += 1;
  refreshing = undefined;
  for (const key of [STORAGE_KEY_TOKEN, KEY_STORAGE.ACCOUNT, KEY_STORAGE.BIRTH_DAY]) save(key, null);
  for (const key of [
    KEY_STORAGE.RESPONSE_SSO,
    KEY_STORAGE.LIST_ROLE,
    KEY_STORAGE.USER_NAME,
    STORAGE_KEY_SSOID_CON,
    STORAGE_KEY_PHUHUYNH,
  ]) {
    remove(key);
  }
  delete HttpClientInstance.defaults.headers.common.AuthorizationKey;
  dispatch(appActions.logout());
}
