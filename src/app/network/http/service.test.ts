/*
 * Drives the network service against a test gateway and looks at what comes back, what was sent,
 * and what the store, the storage and the toasts hold afterwards. A test signs somebody in where
 * it needs a session, then sets a fault or lets the tokens expire, and only then makes its calls.
 * The gateway's list of requests proves what did or didn't go out, and the loops without a body
 * wait on it until a request has arrived. The toasts, the screen lock and the lock between tabs
 * are replaced by mocks.
 */
import { KEY_STORAGE, STORAGE_KEY_LEFT_SESSION, STORAGE_KEY_SSOID_CON } from '@/core/storage/keys';
import { load, save } from '@/core/storage/storage';
import { appActions } from '@/core/store/appSlice';
import { store } from '@/core/store/store';
import type { Account, SsoSession } from '@/core/store/types';
import { showToast } from '@/core/toast/toastRef';
import { inOneTab } from '@/platform/inOneTab';
import { appWithGateway, OUTSIDE } from '@/testing/signedInApp';

import { signInByCode } from '../../../../gateway/codeFlow';
import type { Fault } from '../../../../gateway/faults';
import { MESSAGE_CODE } from './messages';
import { cancelAllRequest, HttpClientInstance, NetWorkService } from './service';
import { logout, renewToken } from './tokens';
import type { ApiSuccess, Page } from './types';

jest.mock('@/core/toast/toastRef', () => ({ showToast: jest.fn() }));
// Like a browser, which takes a moment to keep its screen on, and knows nothing of a tag before.
const mockAwake = new Set<string>();
// Jest lifts this call above the imports and lets its factory use outer variables only if their
// names begin with `mock`. The set is touched only when the functions run, by which time it
// exists.
jest.mock('expo-keep-awake', () => ({
  activateKeepAwakeAsync: (tag: string) => new Promise((resolve) => setImmediate(() => resolve(mockAwake.add(tag)))),
  deactivateKeepAwake: async (tag: string) => {
    // Letting go of a tag that isn't set yet is an error here, so whoever releases the screen has
    // to wait until keeping it on has taken effect.
    if (!mockAwake.delete(tag)) throw new Error('Not activated');
  },
}));
// Runs the work at once, as if no other tab held the lock. A test can replace it for one call to
// play the other tab.
jest.mock('@/platform/inOneTab', () => ({ inOneTab: jest.fn((_, work: () => unknown) => work()) }));

const app = appWithGateway();

const TOKEN_PATH = '/protocol/openid-connect/token';
/**
 * The usual reading call. It gives undefined when it was cancelled or when the session ended under
 * it, hence the `?.` on its answers.
 */
const me = () => NetWorkService.Get({ url: '/tavlo/user/me' });

test('calls that are refused together share one refresh, and its tokens last', async () => {
  const first = await app.signIn('sv001');
  await app.gateway.expireTokens();

  const answers = await Promise.all([me(), me(), me()]);
  expect(answers.map((answer) => answer?.status)).toEqual([true, true, true]);
  // Three refusals, one refresh. With one refresh each, the second would present a refresh token
  // that is already spent.
  expect(await app.gateway.requests(TOKEN_PATH)).toHaveLength(1);

  // New tokens have to reach the stored session, the store and the stored account alike. One that
  // stayed behind would bring the old token back later.
  const session = load<SsoSession>(KEY_STORAGE.RESPONSE_SSO);
  expect(session?.refreshToken).not.toBe(first.refreshToken);
  expect(store.getState().app.token).toBe(session?.accessToken);
  expect(load<Account>(KEY_STORAGE.ACCOUNT)).toMatchObject({ username: 'sv001', token: session?.accessToken });

  // A refresh token works once, so the next refresh needs the new one. A 403 asks for it as well.
  await app.gateway.fault({ path: '/tavlo/user/me', status: 403, times: 1 });
  // Success needs a second refresh, which works only if the first one stored its new refresh
  // token. The fault counts once, so the repeated call is answered.
  expect((await me())?.status).toBe(true);
});

test('a tab that waits while another one renews the token takes over the new one', async () => {
  const session = await app.signIn('sv001');
  // A second sign-in of the same person gives another token that the gateway accepts, which a
  // made-up string would not be.
  const { access_token: accessToken } = await signInByCode(app.gateway.address, 'sv001', { clientId: 'vuxa-connect' });
  // The other tab has stored its token by the time this one gets the lock. The work must therefore
  // read the session again inside the lock instead of using what it knew before.
  jest.mocked(inOneTab).mockImplementationOnce((_, work) => {
    save(KEY_STORAGE.RESPONSE_SSO, { ...session, accessToken });
    return work();
  });
  await app.gateway.fault({ path: '/tavlo/user/me', status: 401, times: 1 });
  await app.gateway.forgetRequests();

  expect((await me())?.status).toBe(true);
  expect(await app.gateway.requests(TOKEN_PATH)).toEqual([]);
  expect(store.getState().app.token).toBe(accessToken);
});

// No account is stored at this point, so the client for the refresh has to come from the session.
test('a parent who has not chosen a child yet refreshes with the client that signed in', async () => {
  await app.signIn('ph001', 'vuxa-connect-ph');
  save(KEY_STORAGE.ACCOUNT, null);
  await app.gateway.expireTokens();
  expect((await me())?.status).toBe(true);
  // With a part of an account stored, the next start would skip the choice of a child.
  expect(load(KEY_STORAGE.ACCOUNT)).toBeNull();
});

test('a refused refresh signs out, and the next person gets and sends nothing of the last one', async () => {
  const { clientId, idToken } = await app.signIn('ph001', 'vuxa-connect-ph');
  save(STORAGE_KEY_SSOID_CON, 'sso-sv001');
  HttpClientInstance.defaults.headers.common.AuthorizationKey = 'Bearer of the parent';
  store.dispatch(appActions.setPhuHuynhInfo({ given_name: 'Bình' }));
  await app.gateway.expireTokens();
  await app.gateway.fault({ path: `*${TOKEN_PATH}`, status: 400 });

  // Undefined instead of a failure, and no toast although a message code is given: the popup about
  // the expired session already tells it.
  expect(await NetWorkService.Get({ url: '/tavlo/user/me' }, { message: MESSAGE_CODE.LUU })).toBeUndefined();
  expect(showToast).not.toHaveBeenCalled();
  expect(store.getState().app).toMatchObject({ token: undefined, account: null, phuHuynhInfo: null });
  expect(load(KEY_STORAGE.ACCOUNT)).toBeNull();
  expect(store.getState().popup.content).toMatch('đã hết hạn');
  // The provider may still know them.
  expect(load(STORAGE_KEY_LEFT_SESSION)).toEqual({ clientId, idToken });

  await app.gateway.clearFaults();
  const { accessToken } = await app.signIn('sv002');
  await me();
  const [request] = await app.gateway.requests('/tavlo/user/me');
  expect(request?.headers).toMatchObject({ authorization: `Bearer ${accessToken}` });
  // Header names arrive in lower case. Looked for as `AuthorizationKey`, the header would never be
  // found and the check would pass for nothing.
  expect(request?.headers).not.toHaveProperty('authorizationkey');
  expect(request?.headers).not.toHaveProperty('x-child-sso-id');
});

// The access token is still good here, so a renewal that fails costs nothing. Signing out would
// throw away a session that works, as the last call shows.
test.each<[string, Partial<Fault>]>([
  ['its answer gets lost', { broken: 'answer', times: 1 }],
  ['it is refused', { status: 400 }],
])('a renewal that no refusal asked for leaves the session as it is when %s', async (_, fault) => {
  await app.signIn('sv001');
  await app.gateway.fault({ path: `*${TOKEN_PATH}`, ...fault });
  await renewToken();
  await renewToken();
  expect((await me())?.status).toBe(true);
});

test('a call that is refused during such a renewal ends the session with it', async () => {
  await app.signIn('sv001');
  await app.gateway.expireTokens();
  await app.gateway.fault({ path: `*${TOKEN_PATH}`, status: 400, isHeld: true });
  const renewal = renewToken();
  const answers = Promise.all([me(), me()]);
  // Both calls must have had their 401 before the renewal is released. Otherwise it could fail
  // while nobody depends on it yet, and that leaves the session as it is.
  while ((await app.gateway.requests('/tavlo/user/me')).filter(({ status }) => status === 401).length < 2);
  await app.gateway.release();

  await renewal;
  expect(await answers).toEqual([undefined, undefined]);
  expect(store.getState().app.token).toBeUndefined();
  expect(store.getState().popup.content).toMatch('đã hết hạn');
});

// The refresh is held at the gateway while the person signs out. Were its tokens stored on
// arrival, the session just left would come back to life.
test('a token that arrives after the sign-out is dropped', async () => {
  await app.signIn('sv001');
  await app.gateway.expireTokens();
  await app.gateway.fault({ path: `*${TOKEN_PATH}`, isHeld: true });

  const answer = me();
  while (!(await app.gateway.requests(TOKEN_PATH)).length);
  logout();
  await app.gateway.release();

  expect(await answer).toBeUndefined();
  expect(store.getState().app.token).toBeUndefined();
  expect(load(KEY_STORAGE.ACCOUNT)).toBeNull();
  expect(load(KEY_STORAGE.RESPONSE_SSO)).toBeNull();
});

// A 403 may only mean that this person isn't allowed something, so without a way to refresh it is
// passed on and the session stays. A 401 says that the token itself no longer counts, and nothing
// can replace it.
test('where the provider gives no refresh token, a 403 is a failure like others, and a 401 ends the session', async () => {
  const { refreshToken: _, ...session } = await app.signIn('sv001');
  save(KEY_STORAGE.RESPONSE_SSO, session);
  const refused = async (status: number) => {
    await app.gateway.fault({ path: '/tavlo/user/me', status, times: 1 });
    return me();
  };
  expect(await refused(403)).toMatchObject({ status: false, code: 403 });
  // The fault is used up by now, so this shows that the 403 left the token in use.
  expect((await me())?.status).toBe(true);
  expect(await refused(401)).toBeUndefined();
  expect(store.getState().app.token).toBeUndefined();
});

test('while nobody is signed in, a refused call asks for no token', async () => {
  expect(await me()).toBeUndefined();
  expect(await app.gateway.requests(TOKEN_PATH)).toEqual([]);
});

test('another host gets no credentials, and its refusal signs nobody out', async () => {
  await app.signIn('ph001', 'vuxa-connect-ph');
  save(STORAGE_KEY_SSOID_CON, 'sso-sv001');
  HttpClientInstance.defaults.headers.common.AuthorizationKey = 'Bearer of the parent';
  await app.gateway.fault({ path: '/posts', status: 401 });

  expect(await NetWorkService.Get({ url: `${OUTSIDE}/posts` })).toMatchObject({ status: false, code: 401 });
  const [request] = await app.gateway.requests('/posts');
  // The whole list is compared, so a header that is added to every call later on fails here too if
  // it also goes to other hosts.
  expect(Object.keys(request?.headers ?? {})).toEqual(['content-length', 'host', 'connection']);
  expect(store.getState().app.token).toBeDefined();
  expect(await app.gateway.requests(TOKEN_PATH)).toEqual([]);
});

// Toast and `msg` can differ. For 422, which lies between 418 and 499, `msg` is taken from
// `errorDescription` alone, while the toast also accepts `message`. A list in place of words
// counts as no text, so both fall back to built-in ones.
test.each([
  ['the server words', { status: 400, body: { message: 'Đã có rồi' } }, 'Đã có rồi', { code: 400, msg: 'Đã có rồi' }],
  ['no words', { status: 404, body: {} }, 'Thêm mới thất bại', { code: 404, msg: 'Not Found' }],
  [
    'words that only the toast shows',
    { status: 422, body: { message: 'Sai mã' } },
    'Sai mã',
    { code: 422, msg: 'An error occurred while sending the request' },
  ],
  [
    'a list of faults in place of words',
    { status: 400, body: { message: [{ field: 'ten' }] } },
    'Thêm mới thất bại',
    { code: 400, msg: 'Bad Request' },
  ],
  [
    'nobody',
    { broken: 'connection' as const },
    'Chưa nhận được trả lời. Hãy kiểm tra trước khi gửi lại.',
    { code: -100, msg: 'Connection errors! Please check the connection again.' },
  ],
])('a failure is told with %s', async (_, fault, toast, result) => {
  await app.signIn('sv001');
  await app.gateway.fault({ path: '/tavlo/xem-sau', ...fault });
  const answer = await NetWorkService.Post({ url: '/tavlo/xem-sau', body: {} }, { message: MESSAGE_CODE.THEM_MOI });
  expect(answer).toMatchObject({ status: false, ...result });
  expect(showToast).toHaveBeenCalledWith({ type: 'error', msg: toast });
});

// A lost answer matters only where something may have been changed. The same 504 is therefore
// unanswered for a Post but a plain failure for a Get. The 503 comes with JSON, so it is the
// gateway's own and keeps its words.
test.each<[string, Partial<Fault>, 'Get' | 'Post', object]>([
  ['a proxy that gave up waiting', { broken: 'proxy' }, 'Post', { code: 504, isUnanswered: true }],
  ['a proxy, but for a reading', { broken: 'proxy' }, 'Get', { code: 504, msg: 'Gateway Timeout' }],
  ['the gateway itself', { status: 503, body: { message: 'Đang bảo trì' } }, 'Post', { msg: 'Đang bảo trì' }],
])('knows a lost answer from a refusal by %s', async (_, fault, method, result) => {
  await app.signIn('sv001');
  await app.gateway.fault({ path: '/tavlo/xem-sau', ...fault });
  const answer = await NetWorkService[method]({ url: '/tavlo/xem-sau' });
  expect(answer).toMatchObject({ status: false, ...result });
  // Rows that don't mention `isUnanswered` demand that it isn't set.
  expect(!!answer?.isUnanswered).toBe('isUnanswered' in result);
});

test('nulls end where answers are read, but for those that say that there is no record', async () => {
  await app.signIn('sv001');
  const page = {
    result: [null, { ten: null, lop: { ma: null }, diem: [7, null, 0], tep: [null, '/a.pdf'], con: [null, []] }],
    total: 2,
  };
  await app.gateway.fault({ path: '/tavlo/user/me', body: { data: page, message: null } });
  const answer = (await me()) as ApiSuccess<{ data: Page<unknown> }>;

  // Strict, because `toEqual` takes a key with undefined for a missing one, and the keys have to
  // survive. `diem` keeps its null since it holds numbers, `tep` and `con` lose theirs, and the
  // outer `message` stays null. One row is left of two, while `total` stays as sent.
  expect(answer.data).toStrictEqual({
    data: {
      result: [{ ten: undefined, lop: { ma: undefined }, diem: [7, null, 0], tep: ['/a.pdf'], con: [[]] }],
      total: 2,
    },
    message: null,
  });
});

// Each of these comes with a 2xx status, so the text decides. "OK" is enough for a Post, but a Get
// asked for data and fails with -500. Text that begins like markup or JSON never counts as a bare
// word.
test.each<[string, Partial<Fault>, 'Get' | 'Post', boolean]>([
  ['nothing', { broken: 'empty' }, 'Post', true],
  ['a bare "OK"', { body: 'OK' }, 'Post', true],
  ['a bare "OK" in place of what was asked for', { body: 'OK' }, 'Get', false],
  ['a page about maintenance', { broken: 'page' }, 'Post', false],
  ['half of an answer', { broken: 'text' }, 'Post', false],
])('tells a success from a failure by an answer with %s', async (_, fault, method, isSuccess) => {
  await app.signIn('sv001');
  await app.gateway.fault({ path: '/tavlo/xem-sau', ...fault });
  const answer = await NetWorkService[method]({ url: '/tavlo/xem-sau' }, { message: MESSAGE_CODE.LUU });
  expect(answer).toMatchObject(isSuccess ? { status: true, data: {} } : { status: false, code: -500 });
  const toast = isSuccess ? { type: 'success', msg: 'Lưu thành công' } : { type: 'error', msg: 'Lưu thất bại' };
  expect(showToast).toHaveBeenCalledWith(toast);
});

test('a provider that never answers holds up neither the person for ever nor the next one', async () => {
  await app.signIn('sv001');
  await app.gateway.expireTokens();
  // Twice: once for the first call and once for the one that is under way at the sign-out. The
  // third refresh, for the next person, is answered.
  await app.gateway.fault({ path: `*${TOKEN_PATH}`, broken: 'silence', times: 2 });
  // Faked only after the sign-in, and without those that the traffic with the gateway needs to
  // move on while the clock stands still.
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask', 'Date', 'performance'] });

  const answer = me();
  // The clock may move only once the request is out. Its limit would otherwise start after the
  // jump and never be reached.
  while (!(await app.gateway.requests(TOKEN_PATH)).length);
  jest.advanceTimersByTime(60_000);
  expect(await answer).toMatchObject({ status: false, code: -100 });

  const lost = me();
  while ((await app.gateway.requests(TOKEN_PATH)).length < 2);
  logout();
  await app.signIn('sv002');
  await app.gateway.expireTokens();
  expect((await me())?.status).toBe(true);

  // Now the refresh of the person who left runs out. Its end must not touch the session of sv002,
  // who is signed in by then.
  jest.advanceTimersByTime(60_000);
  expect(await lost).toBeUndefined();
  expect(store.getState().app.token).toBeDefined();
  jest.useRealTimers();
});

// Without a limit of its own a call gets the usual minute. The 408 is the app's own code for a
// time-out, as the gateway sent nothing.
test.each([
  ['in the end', undefined, 60_000],
  ['after the call’s own limit', 15_000, 15_000],
])('a gateway that never answers fails the call %s', async (_, timeLimit, time) => {
  await app.signIn('sv001');
  await app.gateway.fault({ path: '/tavlo/user/me', broken: 'silence' });
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask', 'Date', 'performance'] });
  const answer = NetWorkService.Get({ url: '/tavlo/user/me' }, { timeLimit });
  while (!(await app.gateway.requests('/tavlo/user/me')).length);
  jest.advanceTimersByTime(time);
  expect(await answer).toMatchObject({ status: false, code: 408 });
  jest.useRealTimers();
});

test('an upload may take its time, but not five minutes in which nothing of any moves', async () => {
  await app.signIn('sv001');
  await app.gateway.fault({ path: '/tavlo/file', broken: 'silence' });
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask', 'Date', 'performance'] });
  // `mock.contexts` holds the `this` of each call, which is the only way here to get at the
  // requests and report progress on them.
  const send = jest.spyOn(XMLHttpRequest.prototype, 'send');
  const ended = jest.fn();
  const upload = () => NetWorkService.PostFormData({ url: '/tavlo/file', body: new FormData() }).then(ended);
  const both = Promise.all([upload(), upload()]);
  while ((await app.gateway.requests('/tavlo/file')).length < 2);

  const [moving] = send.mock.contexts as XMLHttpRequest[];
  // Ten steps of 299 seconds, each just short of the five minutes, make 2,990 seconds. With the
  // last 300 that is 3,290, still below the hour that an upload may take, so only the silence can
  // have ended them. Progress of the first keeps the second alive as well.
  for (let times = 0; times < 10; times++) {
    jest.advanceTimersByTime(299_000);
    moving?.upload.onprogress?.call(moving, {} as ProgressEvent);
  }
  // A round trip to the gateway leaves time for pending promises, so an upload given up too early
  // would show.
  await app.gateway.requests();
  expect(ended).not.toHaveBeenCalled();

  jest.advanceTimersByTime(300_000);
  await both;
  expect(ended.mock.calls).toEqual([
    [expect.objectContaining({ code: 408 })],
    [expect.objectContaining({ code: 408 })],
  ]);
  jest.useRealTimers();
});

test('the screen stays on until the last upload has ended, in whatever way', async () => {
  await app.signIn('sv001');
  // Held first, so that both uploads are under way together. On release the connection breaks,
  // which ends the second one by an error, where the first ends by being cancelled.
  await app.gateway.fault({ path: '/tavlo/file', isHeld: true, broken: 'connection' });
  const upload = (controller?: AbortController) =>
    NetWorkService.PostFormData({ url: '/tavlo/file', body: new FormData(), controller });
  const cancelled = new AbortController();
  const both = [upload(cancelled), upload()];
  while ((await app.gateway.requests('/tavlo/file')).length < 2);
  expect(mockAwake.size).toBe(2);

  cancelled.abort();
  await both[0];
  expect(mockAwake.size).toBe(1);
  // Over before it has begun.
  await upload(cancelled);
  await app.gateway.release();
  await both[1];
  // The screen is let go after the outcome, so this round trip gives it time. Zero also covers the
  // upload that was over at once: a tag set after its end would still stand here.
  await app.gateway.requests();
  expect(mockAwake.size).toBe(0);
});

test('a cancelled call gives nothing, and later ones go out again', async () => {
  await app.signIn('sv001');
  const answer = me();
  // An aborted signal stays aborted, so calls made after this need a fresh one. The second `me()`
  // checks that.
  cancelAllRequest();
  expect(await answer).toBeUndefined();
  expect((await me())?.status).toBe(true);
});

test('an address that a scanned code leads elsewhere is not asked', async () => {
  await app.signIn('sv001');
  // Dot segments are resolved when an address is parsed, also when written as %2E in either case.
  // `/tavlo/xem-sau/..` would become `/tavlo/`, and the Delete would go there. The 400 is the
  // app's own, since the gateway sees no request.
  for (const url of ['/tavlo/xem-sau/..', '/csvc/%2E%2e/x', '/csvc/./x?y=1']) {
    expect(await NetWorkService.Delete({ url })).toMatchObject({ status: false, code: 400 });
  }
  expect(await app.gateway.requests()).toEqual([]);
});
