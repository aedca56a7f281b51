/*
 * Answers what lies under the realm's path: it shows the sign-in and password pages, grants
 * permissions, and leaves the rest to the OpenID provider. A request comes in through `answer`,
 * which shortens its address and chooses among the three. The pages report their outcome back to
 * the provider, which then goes on with the sign-in. Changed passwords and the token life are held
 * in memory, while sessions and tokens are in the store.
 */
import type { IncomingMessage, ServerResponse } from 'node:http';
import { readForm, sendJson } from './http';
import { endpoint, openProvider, REALM } from './identityProvider';
import { openIdentityStore } from './identityStore';
import { errorPage, passwordPage, signInPage } from './pages';
import { PASSWORD, personNamed, personWithId, type Person } from './data/people';

export type Identity = ReturnType<typeof createIdentity>;

/** The university's identity provider: its own pages and permission list around a certified implementation. */
export function createIdentity(origin: string, stateFile?: string) {
  const store = openIdentityStore(stateFile);
  const passwords = new Map<string, string>();
  let tokenLife = 3600;

  // Passed as a function, so that a later setTokenLife counts for tokens issued from then on.
  const provider = openProvider(origin, store, () => tokenLife);
  const handle = provider.callback();

  async function personWith(request: IncomingMessage): Promise<Person | undefined> {
    const token = /^Bearer (.+)$/.exec(request.headers.authorization ?? '')?.[1];
    const found = token ? await provider.AccessToken.find(token) : undefined;
    // Undefined stands for a missing header, an unknown token and an account without a person
    // alike.
    return found && personWithId(found.accountId);
  }

  /** The permission grant: which resources the bearer of the token may use. */
  async function permissions(request: IncomingMessage, response: ServerResponse) {
    const [person, form] = [await personWith(request), await readForm(request)];
    if (form.get('grant_type') !== 'urn:ietf:params:oauth:grant-type:uma-ticket') {
      return sendJson(response, 400, { error: 'unsupported_grant_type' });
    }
    if (!person) return sendJson(response, 401, { error: 'invalid_grant' });
    // Everybody may use 'danh-muc-chung'; the other names depend on the person's portals.
    const names = ['danh-muc-chung', ...person.portals];
    return sendJson(
      response,
      200,
      names.map((rsname) => ({ rsid: `rs-${rsname}`, rsname })),
    );
  }

  async function signIn(request: IncomingMessage, response: ServerResponse) {
    if (request.method !== 'POST') return sendPage(response, signInPage());
    const form = await readForm(request);
    const username = (form.get('username') ?? '').trim().toLowerCase();
    const person = personNamed(username);
    // A password counts under the person's id once it is changed; until then the common one holds.
    // An unknown name and a wrong password get the same message.
    if (!person || form.get('password') !== (passwords.get(person.ssoId) ?? PASSWORD)) {
      return sendPage(response, signInPage(username, 'Tên đăng nhập hoặc mật khẩu không đúng.'));
    }
    // Sends the browser back to the provider, which takes up the authorization with this account.
    return provider.interactionFinished(request, response, { login: { accountId: person.ssoId } });
  }

  async function changePassword(request: IncomingMessage, response: ServerResponse, ssoId: string) {
    if (request.method !== 'POST') return sendPage(response, passwordPage());
    const form = await readForm(request);
    // The key must be the name of the prompt: the provider's policy looks for it to see that the
    // step is done, and the app is told the status.
    const finish = (status: string) => provider.interactionFinished(request, response, { UPDATE_PASSWORD: { status } });
    // Comes before the checks, so that one can cancel with the fields left empty.
    if (form.has('cancel')) return finish('cancelled');

    const password = form.get('password') ?? '';
    if (password.length < 6) return sendPage(response, passwordPage('Mật khẩu mới cần ít nhất 6 ký tự.'));
    if (password !== form.get('again')) return sendPage(response, passwordPage('Hai mật khẩu chưa giống nhau.'));
    passwords.set(ssoId, password);
    return finish('success');
  }

  async function interaction(request: IncomingMessage, response: ServerResponse) {
    try {
      // Throws if the interaction has expired or its cookie is missing, which leads to the error
      // page below.
      const { prompt, session } = await provider.interactionDetails(request, response);
      if (prompt.name === 'UPDATE_PASSWORD') await changePassword(request, response, session?.accountId ?? '');
      else await signIn(request, response);
    } catch {
      sendPage(response, errorPage('Phiên đăng nhập đã hết hạn. Hãy đóng cửa sổ này và thử lại.'), 400);
    }
  }

  return {
    owns: (path: string) => path.startsWith(`${REALM}/`),
    // Callers ask `owns` first, because the realm's length is cut off without a check.
    // '/sso/realms/vuxa/interaction/abc' becomes '/interaction/abc'.
    async answer(request: IncomingMessage, response: ServerResponse) {
      const { url: originalUrl = '' } = request;
      // The provider finds out from the two addresses under which path it stands.
      Object.assign(request, { originalUrl, url: originalUrl.slice(REALM.length) });
      if (request.url?.startsWith('/interaction/')) return interaction(request, response);
      // The permission grant shares its address with the token endpoint. It is told apart by the
      // header and not by the form, because reading the body here would leave the provider none to
      // read.
      const asksPermissions = request.method === 'POST' && request.headers.authorization?.startsWith('Bearer ');
      if (asksPermissions && request.url === endpoint('token')) return permissions(request, response);
      return handle(request, response);
    },
    personWith,
    setTokenLife: (seconds: number) => void (tokenLife = seconds),
    expireAccessTokens: store.expireAccessTokens,
    // Brings back the first token life and passwords and empties the store, but the signing keys
    // stay.
    reset() {
      tokenLife = 3600;
      passwords.clear();
      store.endAllSessions();
    },
  };
}

function sendPage(response: ServerResponse, html: string, status = 200) {
  response.writeHead(status, { 'content-type': 'text/html; charset=utf-8', 'cache-control': 'no-store' }).end(html);
}
