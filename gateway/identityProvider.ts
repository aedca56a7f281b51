/*
 * Sets up the OpenID provider for the app's two clients: addresses, lifetimes, claims and the
 * steps of a sign-in. Records go to the store that is passed in, and people are looked up by their
 * id. The provider sends the browser to an interaction page for each open prompt, and the result
 * that comes back decides whether the prompt is settled. Consent is never asked for, as a grant is
 * made on the spot.
 */
import { interactionPolicy, Provider, type Context } from 'oidc-provider';
import { fullName, personWithId } from './data/people';
import type { openIdentityStore } from './identityStore';
import { errorPage, leavingPage } from './pages';

export const REALM = '/sso/realms/vuxa';
export const endpoint = (name: string) => `/protocol/openid-connect/${name}`;

/** Loopback addresses count on every port, so this holds for whatever origin the browser build runs on. */
const returnAddresses = ['vuxa.auth://SignIn', 'http://localhost', 'http://127.0.0.1'];

/**
 * An installed app can't keep a secret, so the clients have none and authenticate by 'none' at the
 * token endpoint.
 */
const client = (client_id: string) => ({
  client_id,
  application_type: 'native',
  token_endpoint_auth_method: 'none',
  grant_types: ['authorization_code', 'refresh_token'],
  redirect_uris: returnAddresses,
  post_logout_redirect_uris: returnAddresses,
});

/** A certified implementation of the sign-in, set up as the university's. `tokenLife` tells how long a new token holds. */
export function openProvider(origin: string, store: ReturnType<typeof openIdentityStore>, tokenLife: () => number) {
  // Lifetimes are in seconds: 14 * 86,400 = 1,209,600 is two weeks. The cookie key is made from
  // the first signing key, so cookies hold after a restart if the store still has that key.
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
      // The session may name a grant that is no longer in the store; then a new one is made, as on
      // the first visit.
      const grant = (known && (await provider.Grant.find(known))) || undefined;
      if (grant) return grant;
      const fresh = new provider.Grant({ accountId: session.accountId, clientId: client.clientId });
      fresh.addOIDCScope('openid profile');
      // Saving gives the grant its id and puts it into the store, where later requests look for
      // it.
      await fresh.save();
      return fresh;
    },
    // Without this, the provider's own rule would make refresh tokens depend on the offline_access
    // scope.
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
      AccessToken: tokenLife,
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
    // Reports 'success' or 'cancelled' as the password page left it, and 'error' if the step has
    // no result.
    if (params.kc_action) answer.kc_action_status = result?.UPDATE_PASSWORD?.status ?? 'error';
  });
  provider.on('server_error', (_, error) => console.error(error));
  return provider;
}

function prompts() {
  const policy = interactionPolicy.base();
  // This check would ask native clients for consent although a grant exists.
  policy.get('consent').checks.remove('native_client_prompt');
  // Added after login and consent, so the account is known when the password page opens. Any
  // result settles the prompt, 'cancelled' too; otherwise it would come up again without end. As
  // it isn't requestable, the `prompt` parameter can't call for it, only kc_action.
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
  // Tells the provider that there is no such account.
  if (!person) return undefined;
  return {
    accountId: ssoId,
    // Gives all claims at once; the provider passes on those that the granted scopes cover.
    // Somebody with `children` also gets the role 'PHU_HUYNH'.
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
