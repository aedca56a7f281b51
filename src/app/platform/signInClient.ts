import { isWeb } from './device';

export type SignInConfig = {
  issuer: string;
  clientId: string;
  redirectUrl: string;
  scopes: string[];
  serviceConfiguration: {
    authorizationEndpoint: string;
    tokenEndpoint: string;
    userInfo: string;
    revocationEndpoint: string;
    endSessionEndpoint: string;
  };
};

export type Tokens = { accessToken: string; refreshToken?: string; idToken?: string };

export type Authorization = Tokens & { additionalParameters: Record<string, string> };

// In a browser the provider's page is a popup that comes back to the app's own address.
const returnAddress = (url: string) => (isWeb ? window.location.origin : url);

/**
 * Shows the provider's sign-in page and trades the code that it answers for tokens.
 * Fails when the person closes the page or the provider refuses.
 */
export async function authorize(
  config: SignInConfig,
  additionalParameters: Record<string, string> = {},
): Promise<Authorization> {
  const [{ AuthRequest }, { randomUUID }] = await Promise.all([import('expo-auth-session'), import('expo-crypto')]);
  const redirectUri = returnAddress(config.redirectUrl);
  const nonce = randomUUID();
  const request = new AuthRequest({
    clientId: config.clientId,
    redirectUri,
    scopes: config.scopes,
    extraParams: { ...additionalParameters, nonce },
  });
  const answer = await request.promptAsync(config.serviceConfiguration);
  if (answer.type !== 'success' || !answer.params.code) throw new Error(`Sign-in ended with "${answer.type}"`);

  const tokens = await requestTokens(config, {
    grant_type: 'authorization_code',
    code: answer.params.code,
    redirect_uri: redirectUri,
    code_verifier: request.codeVerifier ?? '',
  });
  if (tokens.idToken && claimsOf(tokens.idToken).nonce !== nonce) {
    throw new Error('The id token belongs to another sign-in');
  }
  return { ...tokens, additionalParameters: answer.params };
}

export const refresh = (config: SignInConfig, refreshToken: string) =>
  requestTokens(config, { grant_type: 'refresh_token', refresh_token: refreshToken });

/** Ends the provider's session, which takes the provider's page. Fails when the person closes it. */
export async function endSession(config: SignInConfig, idToken: string, returnUrl: string): Promise<void> {
  const [{ openAuthSessionAsync }, { randomUUID }] = await Promise.all([
    import('expo-web-browser'),
    import('expo-crypto'),
  ]);
  const redirectUri = returnAddress(returnUrl);
  const query = new URLSearchParams({
    id_token_hint: idToken,
    client_id: config.clientId,
    post_logout_redirect_uri: redirectUri,
    state: randomUUID(),
  });
  const answer = await openAuthSessionAsync(
    `${config.serviceConfiguration.endSessionEndpoint}?${query.toString()}`,
    redirectUri,
  );
  if (answer.type !== 'success') throw new Error(`Ending the session ended with "${answer.type}"`);
}

async function requestTokens(config: SignInConfig, form: Record<string, string>): Promise<Tokens> {
  const answer = await fetch(config.serviceConfiguration.tokenEndpoint, {
    method: 'POST',
    headers: { 'content-type': 'application/x-www-form-urlencoded' },
    body: new URLSearchParams({ ...form, client_id: config.clientId }).toString(),
  });
  if (!answer.ok) throw new Error(`The token endpoint answered ${answer.status}`);
  const body = (await answer.json()) as { access_token: string; refresh_token?: string; id_token?: string };
  return { accessToken: body.access_token, refreshToken: body.refresh_token, idToken: body.id_token };
}

function claimsOf(idToken: string): { nonce?: string } {
  const payload = idToken.split('.')[1] ?? '';
  return JSON.parse(atob(payload.replaceAll('-', '+').replaceAll('_', '/'))) as { nonce?: string };
}
