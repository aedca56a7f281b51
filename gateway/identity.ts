import type { IncomingMessage, ServerResponse } from 'node:http';
import { interactionPolicy, Provider, type Context } from 'oidc-provider';
import { readForm, sendJson } from './http';
import { openIdentityStore } from './identityStore';
import { leavingPage, errorPage, passwordPage, signInPage } from './pages';
import { fullName, PASSWORD, personNamed, personWithId, type Person } from './data/people';

const REALM = '/sso/realms/vuxa';
const endpoint = (name: string) => `/protocol/openid-connect/${name}`;

/** Loopback addresses count on every port, so this holds for whatever origin the browser build runs on. */
const returnAddresses = ['vuxa.auth://SignIn', 'http://localhost', 'http://127.0.0.1'];

const client = (client_id: string) => ({
  client_id,
  application_type: 'native',
  token_endpoint_auth_method: 'none',
  grant_types: ['authorization_code', 'refresh_token'],
  redirect_uris: returnAddresses,
  post_logout_redirect_uris: returnAddresses,
});

export type Identity = ReturnType<typeof createIdentity>;

/** The university's identity provider: its own pages and permission list around a certified implementation. */
export function createIdentity(origin: string, stateFile?: string) {
  const store = openIdentityStore(stateFile);
  const passwords = new Map<string, string>();
  let tokenLife = 3600;

  const provider = new Provider(`${origin}${REALM}`, {
    adapter: store.adapter,
    jwks: { keys: store.keys },
    cookies: { keys: [JSON.stringify(store.keys[0])] },
    clients: [client('vuxa-connect'), client('vuxa-connect-ph')],
    clientBasedCORS: () => true,
    clockTolerance: 0,
    extraParams: ['kc_action'],
    scopes: ['openid', 'profile'],
    claims: {
      openid: ['sub', 'realm_access'],
      profile: ['name', 'family_name', 'given_name', 'preferred_username'],
    },
    findAccount: (_: Context, ssoId: string) => accountOf(ssoId),
    // The app belongs to the university: nobody is asked to share their data with it.
    loadExistingGrant: async ({ oidc: { session, client } }: Context) => {
      const known = session.grantIdFor(client.clientId);
      const grant = (known && (await provider.Grant.find(known))) || undefined;
      if (grant) return grant;
      const fresh = new provider.Grant({ accountId: session.accountId, clientId: client.clientId });
      fresh.addOIDCScope('openid profile');
      await fresh.save();
      return fresh;
    },
    issueRefreshToken: () => true,
    interactions: { policy: prompts(), url: (_: Context, { uid }: { uid: string }) => `${REALM}/interaction/${uid}` },
    features: {
      devInteractions: { enabled: false },
      revocation: { enabled: true },
      rpInitiatedLogout: {
        enabled: true,
        logoutSource: (context: Context, form: string) => void (context.body = leavingPage(form)),
      },
    },
    routes: {
      authorization: endpoint('auth'),
      token: endpoint('token'),
      userinfo: endpoint('userinfo'),
      revocation: endpoint('revoke'),
      end_session: endpoint('logout'),
      jwks: endpoint('certs'),
    },
    ttl: {
      AccessToken: () => tokenLife,
      IdToken: 3600,
      Interaction: 3600,
      RefreshToken: 14 * 86_400,
      Session: 14 * 86_400,
      Grant: 14 * 86_400,
    },
    renderError: (context: Context, { error, error_description }: Record<string, string>) => {
      context.type = 'html';
      context.body = errorPage(error_description ?? error ?? '');
    },
  });

  provider.on('authorization.success', ({ oidc: { params, result } }, answer) => {
    if (params.kc_action) answer.kc_action_status = result?.UPDATE_PASSWORD?.status ?? 'error';
  });
  provider.on('server_error', (_, error) => console.error(error));

  const handle = provider.callback();

  async function personWith(request: IncomingMessage): Promise<Person | undefined> {
    const token = /^Bearer (.+)$/.exec(request.headers.authorization ?? '')?.[1];
    const found = token ? await provider.AccessToken.find(token) : undefined;
    return found && personWithId(found.accountId);
  }

  /** The permission grant: which resources the bearer of the token may use. */
  async function permissions(request: IncomingMessage, response: ServerResponse) {
    const [person, form] = [await personWith(request), await readForm(request)];
    if (form.get('grant_type') !== 'urn:ietf:params:oauth:grant-type:uma-ticket') {
      return sendJson(response, 400, { error: 'unsupported_grant_type' });
    }
    if (!person) return sendJson(response, 401, { error: 'invalid_grant' });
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
    if (!person || form.get('password') !== (passwords.get(person.ssoId) ?? PASSWORD)) {
      return sendPage(response, signInPage(username, 'Tên đăng nhập hoặc mật khẩu không đúng.'));
    }
    return provider.interactionFinished(request, response, { login: { accountId: person.ssoId } });
  }

  async function changePassword(request: IncomingMessage, response: ServerResponse, ssoId: string) {
    if (request.method !== 'POST') return sendPage(response, passwordPage());
    const form = await readForm(request);
    const finish = (status: string) => provider.interactionFinished(request, response, { UPDATE_PASSWORD: { status } });
    if (form.has('cancel')) return finish('cancelled');

    const password = form.get('password') ?? '';
    if (password.length < 6) return sendPage(response, passwordPage('Mật khẩu mới cần ít nhất 6 ký tự.'));
    if (password !== form.get('again')) return sendPage(response, passwordPage('Hai mật khẩu chưa giống nhau.'));
    passwords.set(ssoId, password);
    return finish('success');
  }

  async function interaction(request: IncomingMessage, response: ServerResponse) {
    try {
      const { prompt, session } = await provider.interactionDetails(request, response);
      if (prompt.name === 'UPDATE_PASSWORD') await changePassword(request, response, session?.accountId ?? '');
      else await signIn(request, response);
    } catch {
      sendPage(response, errorPage('Phiên đăng nhập đã hết hạn. Hãy đóng cửa sổ này và thử lại.'), 400);
    }
  }

  return {
    owns: (path: string) => path.startsWith(`${REALM}/`),
    async answer(request: IncomingMessage, response: ServerResponse) {
      const { url: originalUrl = '' } = request;
      // The provider finds out from the two addresses under which path it stands.
      Object.assign(request, { originalUrl, url: originalUrl.slice(REALM.length) });
      if (request.url?.startsWith('/interaction/')) return interaction(request, response);
      const asksPermissions = request.method === 'POST' && request.headers.authorization?.startsWith('Bearer ');
      if (asksPermissions && request.url === endpoint('token')) return permissions(request, response);
      return handle(request, response);
    },
    personWith,
    setTokenLife: (seconds: number) => void (tokenLife = seconds),
    expireAccessTokens: store.expireAccessTokens,
    reset() {
      tokenLife = 3600;
      passwords.clear();
      store.endAllSessions();
    },
  };
}

function prompts() {
  const policy = interactionPolicy.base();
  policy.get('consent').checks.remove('native_client_prompt');
  policy.add(
    new interactionPolicy.Prompt(
      { name: 'UPDATE_PASSWORD', requestable: false },
      new interactionPolicy.Check(
        'kc_action',
        'a new password is asked for',
        ({ oidc }) => oidc.params.kc_action === 'UPDATE_PASSWORD' && !oidc.result?.UPDATE_PASSWORD,
      ),
    ),
  );
  return policy;
}

function accountOf(ssoId: string) {
  const person = personWithId(ssoId);
  if (!person) return undefined;
  return {
    accountId: ssoId,
    claims: () => ({
      sub: ssoId,
      name: fullName(person),
      family_name: person.familyName,
      given_name: person.givenName,
      preferred_username: person.username,
      realm_access: { roles: ['default-roles-vuxa', ...(person.children ? ['PHU_HUYNH'] : [])] },
    }),
  };
}

function sendPage(response: ServerResponse, html: string, status = 200) {
  response.writeHead(status, { 'content-type': 'text/html; charset=utf-8', 'cache-control': 'no-store' }).end(html);
}
