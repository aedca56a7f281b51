import { onceInFront } from './appReturns';
import { isWeb } from './device';
import { onTop } from './signInReturn';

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

/** What the provider's page answered: a code that can be traded for tokens, and what else it tells. */
export type Authorization = { additionalParameters: Record<string, string>; getTokens: () => Promise<Tokens> };

/** As long as for other calls: the provider may have taken back the old token by the time that its answer is given up. */
const TIME_LIMIT = 60_000;

// In a browser the provider's page is a popup that comes back to the app's own address.
const returnAddress = (url: string) => (isWeb ? window.location.origin : url);

/** Shows the provider's page. Gives nothing when the person closes it, and fails when the provider refuses. */
export const authorize = (config: SignInConfig, additionalParameters: Record<string, string> = {}) =>
  onTop((options) => askForCode(config, additionalParameters, options));

async function askForCode(
  config: SignInConfig,
  additionalParameters: Record<string, string>,
  options: object,
): Promise<Authorization | undefined> {
  const [{ AuthRequest }, { randomUUID }] = await Promise.all([import('expo-auth-session'), import('expo-crypto')]);
  const redirectUri = returnAddress(config.redirectUrl);
  const nonce = randomUUID();
  const request = new AuthRequest({
    clientId: config.clientId,
    redirectUri,
    scopes: config.scopes,
    extraParams: { ...additionalParameters, nonce },
  });
  const answer = await request.promptAsync(config.serviceConfiguration, options);
  if (answer.type === 'error') throw new Error(`The provider refuses: ${answer.params.error}`);
  if (answer.type !== 'success') return undefined;

  const { code = '', ...parameters } = answer.params;
  const getTokens = async () => {
    const tokens = await requestTokens(config, {
      grant_type: 'authorization_code',
      code,
      redirect_uri: redirectUri,
      code_verifier: request.codeVerifier ?? '',
    });
    if (!tokens) throw new Error('The provider refuses its own code');
    if (tokens.idToken && claimsOf(tokens.idToken).nonce !== nonce) {
      throw new Error('The id token belongs to another sign-in');
    }
    return tokens;
  };
  return { additionalParameters: parameters, getTokens };
}

/** New tokens, or nothing when the provider refuses: the session is over. Fails when the provider can't be asked. */
export const refresh = (config: SignInConfig, refreshToken: string) =>
  requestTokens(config, { grant_type: 'refresh_token', refresh_token: refreshToken });

/** Ends the provider's session, which takes the provider's page. False when the person closes it before. */
export const endSession = (config: SignInConfig, idToken: string, returnUrl: string) =>
  onTop((options) => askForEnd(config, idToken, returnUrl, options));

async function askForEnd(config: SignInConfig, idToken: string, returnUrl: string, options: object): Promise<boolean> {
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
    options,
  );
  // Android's browser answers before the app is in front again, and opens no other page until then.
  await new Promise<void>((resolve) => void onceInFront(resolve));
  return answer.type === 'success';
}

async function requestTokens(config: SignInConfig, form: Record<string, string>): Promise<Tokens | undefined> {
  const controller = new AbortController();
  const timer = setTimeout(() => controller.abort(), TIME_LIMIT);
  try {
    const answer = await fetch(config.serviceConfiguration.tokenEndpoint, {
      method: 'POST',
      headers: { 'content-type': 'application/x-www-form-urlencoded' },
      body: new URLSearchParams({ ...form, client_id: config.clientId }).toString(),
      signal: controller.signal,
    });
    if (answer.status === 400 || answer.status === 401) return undefined;
    const body = (await answer.json()) as { access_token?: string; refresh_token?: string; id_token?: string };
    if (!body.access_token) throw new Error(`The token endpoint answered ${answer.status} without a token`);
    return { accessToken: body.access_token, refreshToken: body.refresh_token, idToken: body.id_token };
  } finally {
    clearTimeout(timer);
  }
}

function claimsOf(idToken: string): { nonce?: string } {
  const payload = idToken.split('.')[1] ?? '';
  return JSON.parse(atob(payload.replaceAll('-', '+').replaceAll('_', '/'))) as { nonce?: string };
}
