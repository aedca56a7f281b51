/*
 * Runs sign-out, account refresh and file transfers against the gateway that `appWithGateway`
 * provides, while the provider's page, push and toasts are mocked. A test signs somebody in, sets
 * faults at the gateway or values in storage, calls the function and then reads the store, the
 * storage or the mock's calls. Faults have to be set before the call they are meant for. Store and
 * storage carry what one step leaves for the next, so the order of steps within a test matters.
 */
import { CONFIG_SSO } from '@/core/constants/signIn';
import {
  KEY_STORAGE,
  STORAGE_KEY_NO_NOTIFICATIONS,
  STORAGE_KEY_PHUHUYNH,
  STORAGE_KEY_SSOID_CON,
} from '@/core/storage/keys';
import { load, save } from '@/core/storage/storage';
import { appActions } from '@/core/store/appSlice';
import { store } from '@/core/store/store';
import { showToast } from '@/core/toast/toastRef';
import { isMuted, mute } from '@/core/utils/muting';
import { authorize, endSession } from '@/platform/signInClient';
import { appWithGateway } from '@/testing/signedInApp';

import { type Notes, withNotes } from './calls/answers';
import { downloadHoSoNhanSu, uploadDocument } from './calls/files';
import { NetWorkService } from './http/service';
import { logout } from './http/tokens';
import { askWhoSignsIn, getPermission, getVaiTroByToken, logOutSSO, noteWhoSignedIn } from './session';

jest.mock('@/core/toast/toastRef', () => ({ showToast: jest.fn() }));
// Without a device id, `forgetDevice` would return early and no registration would be deleted.
jest.mock('@/platform/push', () => ({ push: { setDelivery: jest.fn(), deviceId: async () => 'phone-1' } }));
// Only the two functions that open the provider's page are replaced. A bare `jest.fn()` gives
// undefined, which `logOutSSO` and `askWhoSignsIn` take for a session that hasn't ended; a test
// that needs success sets it for one call.
jest.mock('@/platform/signInClient', () => ({
  ...jest.requireActual('@/platform/signInClient'),
  authorize: jest.fn(),
  endSession: jest.fn(),
}));
jest.mock('@/platform/formFile', () => ({
  // The address itself serves as the file's content, so nothing has to exist on the disk.
  appendFile: async (form: FormData, field: string, { uri, name, type }: { uri: string; name: string; type: string }) =>
    form.append(field, new File([uri], name, { type })),
}));

const app = appWithGateway();
/**
 * A function, since each refresh puts a new account into the store and a constant would go stale.
 */
const account = () => store.getState().app.account;

describe('sign-out', () => {
  test('ends all it can: notifications first, then the session of the client that signed in', async () => {
    const { idToken } = await app.signIn('ph001', 'vuxa-connect-ph');
    save(STORAGE_KEY_PHUHUYNH, true);
    save(STORAGE_KEY_SSOID_CON, 'sso-sv002');
    let forgotten: unknown[] = [];
    // The gateway's requests are read from within the mock to prove the order: the deletions have
    // already been answered with 200 when the provider's page opens. The error then leaves the
    // noted session in storage, which the second half of this test needs.
    jest.mocked(endSession).mockImplementationOnce(async () => {
      const calls = await app.gateway.requests('/notification/one-signal/user');
      forgotten = calls.map(({ status, headers }) => `${status} ${String(headers['x-child-sso-id'])}`);
      throw new Error('The person closed the page');
    });
    await logOutSSO();

    // The phone was registered for each child that had been chosen on it.
    expect(new Set(forgotten)).toEqual(new Set(['200 sso-sv001', '200 sso-sv002']));
    expect(endSession).toHaveBeenCalledWith(
      expect.objectContaining({ clientId: 'vuxa-connect-ph' }),
      idToken,
      'vuxa.auth://SignIn',
    );
    // What the next start reads.
    for (const key of [KEY_STORAGE.ACCOUNT, KEY_STORAGE.RESPONSE_SSO, STORAGE_KEY_SSOID_CON])
      expect(load(key)).toBeNull();
    expect(store.getState().app.token).toBeUndefined();

    // The provider still knows them. Until that has changed, nobody signs in without a password, nor is kept out.
    const next = () => askWhoSignsIn(CONFIG_SSO);
    // The first press tries to end the session, gets undefined from the mock and stops before
    // `authorize`. It leaves `wasTried` true, so the second press goes straight to the password
    // prompt and turns the mark back to false.
    await next();
    expect(endSession).toHaveBeenCalledTimes(2);
    expect(endSession).toHaveBeenLastCalledWith(
      expect.objectContaining({ clientId: 'vuxa-connect-ph' }),
      idToken,
      'vuxa.auth://SignIn',
    );
    await next();
    expect(authorize).toHaveBeenLastCalledWith(CONFIG_SSO, { prompt: 'login' });

    // It is the ending's turn again, and now it succeeds: the note is removed and `authorize`
    // follows without a prompt. The fourth press finds no note, so `endSession` stays at three
    // calls.
    jest.mocked(endSession).mockResolvedValueOnce(true);
    await next();
    await next();
    expect(endSession).toHaveBeenCalledTimes(3);
    expect(jest.mocked(authorize).mock.calls.slice(1)).toEqual([[CONFIG_SSO], [CONFIG_SSO]]);
  });

  test('ends what somebody wanted of notifications; after a session that ran out, only another person does', async () => {
    const choices = () => [isMuted(), load(STORAGE_KEY_NO_NOTIFICATIONS)];
    const choose = () => {
      mute(60);
      save(STORAGE_KEY_NO_NOTIFICATIONS, true);
    };
    noteWhoSignedIn('sv001');
    choose();
    // `logout` alone stands for a session that ran out: unlike `logOutSSO`, it leaves the choices
    // in place. Then `noteWhoSignedIn` compares the names, keeping them for sv001 and dropping
    // them for sv002.
    logout();
    noteWhoSignedIn('sv001');
    expect(choices()).toEqual([true, true]);
    logout();
    noteWhoSignedIn('sv002');
    expect(choices()).toEqual([false, null]);

    choose();
    jest.mocked(endSession).mockResolvedValueOnce(true);
    await app.signIn('sv002');
    await logOutSSO();
    expect(choices()).toEqual([false, null]);
  });

  test('says of no session that it has run out when a call is refused before the provider’s page has closed', async () => {
    await app.signIn('sv001');
    jest.mocked(endSession).mockImplementationOnce(async () => {
      // The token is still in the store here, because `logOutSSO` calls `logout` only after the
      // provider's page.
      await app.gateway.fault({ path: '*', status: 401 });
      await NetWorkService.Get({ url: '/tavlo/user/me' });
      return true;
    });
    await logOutSSO();
    expect(store.getState().app.token).toBeUndefined();
    expect(store.getState().popup.isVisible).toBe(false);
  });

  test('works without a stored session and without a gateway', async () => {
    await app.signIn('sv001');
    // With no session to load, `logOutSSO` skips the provider, and the broken connection must not
    // keep it from reaching `logout`.
    save(KEY_STORAGE.RESPONSE_SSO, null);
    await app.gateway.fault({ path: '*', broken: 'connection' });
    await logOutSSO();
    expect(store.getState().app.token).toBeUndefined();
  });
});

test('the permission list names the portals', async () => {
  await app.signIn('sv001');
  expect(await getPermission()).toEqual(expect.arrayContaining([expect.objectContaining({ rsname: 'cong-hoc-vien' })]));
});

describe('account refresh', () => {
  test('adds what the gateway knows, and keeps the token that was refreshed meanwhile', async () => {
    await app.signIn('sv001');
    await app.gateway.expireTokens();
    const fresh = await getVaiTroByToken(account());
    // The account passed in still held the expired token. The new one is read from the store after
    // the calls, or the old one would be saved over it.
    expect(fresh).toMatchObject({ username: 'sv001', ssoId: 'sso-sv001', token: store.getState().app.token });
    expect(load(KEY_STORAGE.ACCOUNT)).toEqual(fresh);
  });

  test('names somebody whose name the provider didn’t tell', async () => {
    await app.signIn('sv001');
    // An empty string has to count as no name; a fallback with `??` would keep it.
    expect(await getVaiTroByToken({ ...account(), hoTen: '' })).toMatchObject({ hoTen: 'Nguyễn Văn An' });
  });

  test('gives a parent the child’s name and code, whomever the gateway and an older app told of', async () => {
    await app.signIn('ph001', 'vuxa-connect-ph');
    save(STORAGE_KEY_SSOID_CON, 'sso-sv001');
    const parent = { ssoId: 'sso-ph001', username: 'ph001', fullname: 'Nguyễn Văn Hùng' };
    await app.gateway.fault({ path: '/tavlo/user/me', body: { data: parent } });
    const child = { ssoId: 'sso-sv001', username: 'SV001', fullname: 'Nguyễn Văn An' };
    // Both the account passed in and the user record name the parent here, so the child's data can
    // come only from the student profile.
    expect(await getVaiTroByToken({ isPhuHuynh: true, ...parent })).toMatchObject(child);
  });

  test('takes from each record what the other one lacks, and lets go of what neither has any more', async () => {
    await app.signIn('sv001');
    const user = { _id: 'u1', fullname: null, email: 'an@vuxa.example' };
    await app.gateway.fault({ path: '/tavlo/user/me', body: { data: user } });
    await app.gateway.fault({ path: '/qldt/sinh-vien/me', body: { data: { email: null, soDienThoai: null } } });
    // The null `fullname` leaves the account's name alone, and the null `email` gives way to the
    // user record's. The phone number is null in the profile and absent from the user record, so
    // the old one goes.
    const fresh = await getVaiTroByToken({ fullname: 'Nguyễn Văn An', soDienThoai: '0912 345 678' });
    expect(fresh).toMatchObject({ fullname: 'Nguyễn Văn An', email: 'an@vuxa.example', soDienThoai: undefined });
  });

  test('keeps the person’s id when only the user record comes, which has its own', async () => {
    await app.signIn('sv001');
    await getVaiTroByToken(account());
    await app.gateway.fault({ path: '/qldt/sinh-vien/me', status: 500, times: 1 });
    // This call gives undefined because the profile is missing, yet it saves what came. Hence the
    // check reads the store.
    await getVaiTroByToken(account());
    expect(account()).toMatchObject({ _id: 'student-sv001' });
  });

  test('keeps a new photo when an earlier answer with the old one comes late', async () => {
    await app.signIn('sv001');
    const path = '/qldt/sinh-vien/me';
    await app.gateway.fault({ path, times: 1, isHeld: true, body: { data: { anhDaiDienUrl: '/old.jpg' } } });
    await app.gateway.fault({ path, times: 1, body: { data: { anhDaiDienUrl: '/new.jpg' } } });

    const early = getVaiTroByToken(account());
    // Waits until the early call has reached the gateway and taken the held answer; otherwise the
    // second call might get it.
    while (!(await app.gateway.requests(path)).length);
    await getVaiTroByToken(account());
    await app.gateway.release();
    await early;
    expect(account()).toMatchObject({ anhDaiDienUrl: '/new.jpg' });
  });

  test('keeps a new photo when a silent renewal gets lost', async () => {
    await app.signIn('sv001');
    const refresh = (before?: Notes) => withNotes(() => getVaiTroByToken(account()), before);
    const { notes } = await refresh();
    // Changed after the first refresh, so whatever `notes` remembers is older than this photo.
    store.dispatch(appActions.setAppAccount({ ...account()!, anhDaiDienUrl: '/new.jpg' }));
    await app.gateway.fault({ path: '/qldt/sinh-vien/me', status: 503, times: 1 });
    await refresh(notes);
    expect(account()).toMatchObject({ anhDaiDienUrl: '/new.jpg' });
  });

  test.each([
    ['signed out', logout],
    ['chosen another child', () => save(STORAGE_KEY_SSOID_CON, 'sso-sv002')],
  ])('saves nothing for somebody who has %s', async (_, change) => {
    await app.signIn('ph001', 'vuxa-connect-ph');
    save(STORAGE_KEY_SSOID_CON, 'sso-sv001');
    const refresh = getVaiTroByToken(account());
    change();
    // Read after the change, since signing out itself alters what is stored.
    const stored = load(KEY_STORAGE.ACCOUNT);
    expect(await refresh).toBeUndefined();
    expect(load(KEY_STORAGE.ACCOUNT)).toEqual(stored);
  });
});

test('a long document comes whole', async () => {
  const document = Buffer.from(`PK${'Hồ sơ nhân sự '.repeat(2000)}`);
  const answer = { status: true, data: Uint8Array.from(document).buffer };
  jest.spyOn(NetWorkService, 'Get').mockResolvedValueOnce(answer as never);
  const { url } = await downloadHoSoNhanSu('1');
  // Compares bytes, so a piece lost or wrongly joined in the base64 text would show.
  expect(Buffer.from(url, 'base64').equals(document)).toBe(true);
});

describe('uploads', () => {
  const picked = (name: string) => ({ uri: `file:///${name}`, type: '', name });
  beforeEach(async () => {
    await app.signIn('sv001');
  });

  test('a list comes back in its order, with every file stored', async () => {
    const files = await uploadDocument([
      '/files/1.pdf',
      picked('2.pdf'),
      { url: '/files/3.pdf' },
      { uri: '/files/4.pdf' },
    ]);
    expect(files?.map(({ url }) => url)).toEqual([
      '/files/1.pdf',
      expect.stringContaining('http'),
      '/files/3.pdf',
      '/files/4.pdf',
    ]);
  });

  test('one failed file ends the save', async () => {
    await app.gateway.fault({ path: '/tavlo/file', status: 500, times: 1 });
    // Only one of the two picked files fails, yet the whole list is given up, with a single toast.
    expect(await uploadDocument([{ url: '/files/1.pdf' }, picked('2.pdf'), picked('3.pdf')])).toBeUndefined();
    expect(showToast).toHaveBeenCalledTimes(1);
  });
});
