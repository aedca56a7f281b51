import { CONFIG_SSO } from '@/core/constants/signIn';
import {
  KEY_STORAGE,
  STORAGE_KEY_LAST_PERSON,
  STORAGE_KEY_LEFT_SESSION,
  STORAGE_KEY_NO_NOTIFICATIONS,
  STORAGE_KEY_PHUHUYNH,
  STORAGE_KEY_SSOID_CON,
} from '@/core/storage/keys';
import { load, remove, save } from '@/core/storage/storage';
import { appActions } from '@/core/store/appSlice';
import { dispatch, getState } from '@/core/store/RXStore';
import type { Account, PortalRole, SsoSession, StudentProfile } from '@/core/store/types';
import { isMuted, unmute } from '@/core/utils/muting';
import { known } from '@/core/utils/records';
import { push } from '@/platform/push';
import { authorize, endSession, type SignInConfig } from '@/platform/signInClient';

import { allNew, recordIfAny, recordOf, rowsOf } from './calls/answers';
import { getGiangVienProfile } from './calls/personnel';
import { delOnesignal, getDanhSachCon, getStudentProfile, getUserMe } from './calls/user';
import { NetWorkService } from './http/service';
import { clientOf, logout, markSession, noteLeftSession } from './http/tokens';

/** What the identity provider lets the person use; nothing after a failure. */
export async function getPermission() {
  const answer = await NetWorkService.PostSSO({
    url: '',
    baseURL: CONFIG_SSO.serviceConfiguration.tokenEndpoint,
    body: {
      audience: 'vuxa-auth',
      grant_type: 'urn:ietf:params:oauth:grant-type:uma-ticket',
      response_mode: 'permissions',
    },
  });
  // With this code the provider says that the person may use nothing.
  if (answer?.code === 403) return [];
  return answer?.data as PortalRole[] | undefined;
}

/** Signs out, here and at the identity provider. Never fails: each step is taken whatever became of the others. */
export async function logOutSSO() {
  const session = load<SsoSession>(KEY_STORAGE.RESPONSE_SSO);
  // Whoever closes the app before all is done is signed out when it starts again.
  noteLeftSession(session);
  forgetNotificationChoices();
  // While the token still works, or the phone would go on getting this person's notifications.
  await briefly(forgetDevice()).catch(() => {});
  const hasEnded = session && (await endAtProvider(session).catch(() => false));
  logout();
  if (hasEnded) remove(STORAGE_KEY_LEFT_SESSION);
}

/**
 * What somebody wanted of notifications counts for them alone. After a session that ran out it still counts, unless
 * another person signs in.
 */
export function noteWhoSignedIn(username?: string) {
  if (load(STORAGE_KEY_LAST_PERSON) !== username) forgetNotificationChoices();
  save(STORAGE_KEY_LAST_PERSON, username ?? null);
}

function forgetNotificationChoices() {
  if (isMuted()) unmute();
  remove(STORAGE_KEY_NO_NOTIFICATIONS);
}

/**
 * Shows the provider's page, and gives nothing when the person closes it. A session that `leave` noted ends first, or
 * the provider would let this person in under the last one's name. After a failed try the next press leads to the
 * sign-in all the same, where the provider has to ask for the password: it may never be able to end the session. Should
 * that fail, too, ending it has its turn again: the provider may let nobody else in before.
 */
export async function askWhoSignsIn(config: SignInConfig) {
  const left = load<LeftSession>(STORAGE_KEY_LEFT_SESSION);
  if (!left) return authorize(config);

  save(STORAGE_KEY_LEFT_SESSION, { ...left, wasTried: !left.wasTried });
  if (left.wasTried) return authorize(config, { prompt: 'login' });
  if (!(await endAtProvider(left))) return undefined;
  remove(STORAGE_KEY_LEFT_SESSION);
  return authorize(config);
}

type ProviderSession = Pick<SsoSession, 'clientId' | 'idToken'>;
type LeftSession = ProviderSession & { wasTried?: boolean };

function endAtProvider({ clientId, idToken = '' }: ProviderSession) {
  const client = clientOf(clientId);
  return endSession(client, idToken, client.redirectUrl);
}

/** A parent's phone was registered for each child that was ever chosen on it. */
async function forgetDevice() {
  const playerId = await push.deviceId();
  if (!playerId) return;
  const children = load(STORAGE_KEY_PHUHUYNH) ? await rowsOf(getDanhSachCon()) : undefined;
  const ids = children?.length ? children.map(({ ssoId }) => ssoId) : [undefined];
  await Promise.all(ids.map((id) => delOnesignal({ playerId }, id)));
}

/** Waits for some work, but not for longer than the person would. */
function briefly(work: Promise<unknown>) {
  let timer: ReturnType<typeof setTimeout>;
  const limit = new Promise((resolve) => {
    timer = setTimeout(resolve, 5000);
  });
  return Promise.race([work, limit]).finally(() => clearTimeout(timer));
}

/** The role and the child for whom the person acts. */
const whoActs = () => `${getState('app').account?.vai_tro} ${load<string>(STORAGE_KEY_SSOID_CON)}`;

/** Remembers who acts, and for whom. What it gives tells later whether that is still so. */
export function markPerson() {
  const isStillSignedIn = markSession();
  const before = whoActs();
  return () => isStillSignedIn() && whoActs() === before;
}

let newest: Promise<Account | undefined> | undefined;

/**
 * Brings the account up to date with the gateway, and gives it when all of it came. Saves nothing once the person has
 * signed out, or acts for another child or in another role. Of several calls only the newest one's answer counts: an
 * older one may bring back what was changed meanwhile, such as a photo.
 */
export function getVaiTroByToken(account?: Account | null) {
  const call: typeof newest = askForAccount(account, () => call === newest).finally(() => {
    if (call === newest) newest = undefined;
  });
  newest = call;
  return call;
}

/** For whoever can't do without the whole account: the call that is under way, or else one of its own. */
export const awaitAccount = () => newest ?? getVaiTroByToken(getState('app').account);

async function askForAccount(account: Account | null | undefined, isNewest: () => boolean) {
  const isSamePerson = markPerson();

  // A part of the account that can't be loaded now stays as it was.
  const [user, profile] = await allNew(() =>
    Promise.all([
      // A parent has the child's account, and that call may tell of the parent.
      account?.isPhuHuynh ? null : recordOf(getUserMe()),
      account?.isGiaoVien ? recordIfAny(getGiangVienProfile()) : recordIfAny(getStudentProfile()),
    ]),
  );
  if (!isNewest() || !isSamePerson()) return undefined;

  const { token } = getState('app');
  const { ten: fullname, ma: username } = (profile ?? {}) as StudentProfile;
  const fresh = {
    ...account,
    // Whoever signed in while the provider didn't tell who they are has no name yet.
    hoTen: account?.hoTen || user?.fullname,
    // Also empties what the profile no longer has.
    ...profile,
    ...known(account?.isPhuHuynh ? { fullname, username } : user),
    // The user record has an id of its own, which isn't the person's.
    _id: account?._id,
    ...known(profile),
    token,
    accessToken: token,
  } as Account;
  save(KEY_STORAGE.ACCOUNT, fresh);
  save(KEY_STORAGE.USER_NAME, fresh.username);
  dispatch(appActions.setAppAccount(fresh));
  return user === undefined || profile === undefined ? undefined : fresh;
}
