/*
 * Gets tokens for a person without a browser, by the authorization code flow with PKCE. It follows
 * the provider's redirects with cookies of its own, posts name and password on the way, and trades
 * the code in the final address for tokens.
 */
import { createHash, randomBytes } from 'node:crypto';
import { PASSWORD } from './data/people';
import { send } from './send';

export type GivenTokens = { access_token: string; refresh_token: string; id_token: string; expires_in: number };

/** Signs a person in through the provider's own pages, as a browser would, for tests that have none. */
export async function signInByCode(
  gateway: string,
  username: string,
  { clientId = 'vuxa-connect', password = PASSWORD } = {},
): Promise<GivenTokens> {
  const endpoints = `${gateway}/sso/realms/vuxa/protocol/openid-connect`;
  // Only its hash goes out with the first request. The verifier itself follows with the code,
  // which proves that both requests come from the same client.
  const verifier = randomBytes(32).toString('base64url');
  const question = new URLSearchParams({
    client_id: clientId,
    redirect_uri: 'vuxa.auth://SignIn',
    response_type: 'code',
    scope: 'openid profile',
    code_challenge: createHash('sha256').update(verifier).digest('base64url'),
    code_challenge_method: 'S256',
  });

  const cookies = new Map<string, string>();
  let address = `${endpoints}/auth?${question.toString()}`;
  while (!address.startsWith('vuxa.auth:')) {
    // Such an address is posted to straight away, without loading its form first.
    const isForm = address.includes('/interaction/');
    const answer = await send(address, {
      method: isForm ? 'POST' : 'GET',
      body: isForm ? new URLSearchParams({ username, password }) : undefined,
      headers: { cookie: [...cookies].map(([name, value]) => `${name}=${value}`).join('; ') },
    });
    for (const cookie of answer.headers['set-cookie'] ?? []) {
      // Keeps name and value and drops the attributes: `a=1; Path=/` becomes `a` with `1`. A later
      // cookie of the same name replaces the earlier.
      const [, name = '', value = ''] = /^([^=]+)=([^;]*)/.exec(cookie) ?? [];
      cookies.set(name, value);
    }
    const next = answer.headers.location;
    // Each step has to answer with a redirect; a page in its place ends the sign-in here.
    if (!next) throw new Error(`The provider refuses ${username}: ${answer.status}`);
    address = new URL(next, address).href;
  }

  const { status, text } = await send(`${endpoints}/token`, {
    method: 'POST',
    body: new URLSearchParams({
      grant_type: 'authorization_code',
      client_id: clientId,
      redirect_uri: 'vuxa.auth://SignIn',
      code: new URL(address).searchParams.get('code') ?? '',
      code_verifier: verifier,
    }),
  });
  if (status !== 200) throw new Error(`The token endpoint answers ${status}: ${text}`);
  return JSON.parse(text) as GivenTokens;
}
