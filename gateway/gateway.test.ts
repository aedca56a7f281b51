/*
 * Tests sign-in and access against a running gateway over HTTP. One gateway serves all tests and
 * is reset before each, so no session or token carries over.
 */
import { type StartedGateway, startGateway } from './client';
import { type GivenTokens, signInByCode } from './codeFlow';
import { send } from './send';

let gateway: StartedGateway;
beforeAll(async () => void (gateway = await startGateway()));
afterAll(() => gateway.close());
beforeEach(() => gateway.reset());

/**
 * Extra headers are spread last and could replace the token's.
 */
const statusOf = async (path: string, { access_token }: GivenTokens, headers = {}) =>
  (await send(gateway.address + path, { headers: { authorization: `Bearer ${access_token}`, ...headers } })).status;

const refresh = (refresh_token: string) =>
  send(`${gateway.address}/sso/realms/vuxa/protocol/openid-connect/token`, {
    method: 'POST',
    body: new URLSearchParams({ grant_type: 'refresh_token', client_id: 'vuxa-connect', refresh_token }),
  });

test('an expired token is refused until it is refreshed, and a refresh token works once', async () => {
  const first = await signInByCode(gateway.address, 'sv001');
  expect(await statusOf('/tavlo/user/me', first)).toBe(200);
  // Only access tokens are dropped; the refresh token must survive for the next step.
  await gateway.expireTokens();
  expect(await statusOf('/tavlo/user/me', first)).toBe(401);

  const second = JSON.parse((await refresh(first.refresh_token)).text) as GivenTokens;
  expect(await statusOf('/tavlo/user/me', second)).toBe(200);
  // The same refresh token was used above, so its second use has to fail.
  expect((await refresh(first.refresh_token)).status).toBe(400);
});

// The header names the child whose data is wanted. The same token gets 200 for one student and 403
// for another, so the refusal hangs on the child and not on the sign-in.
test('a parent reads the data of their own children only', async () => {
  const parent = await signInByCode(gateway.address, 'ph001', { clientId: 'vuxa-connect-ph' });
  expect(await statusOf('/qldt/sinh-vien/me', parent, { 'x-child-sso-id': 'sso-sv002' })).toBe(200);
  expect(await statusOf('/qldt/sinh-vien/me', parent, { 'x-child-sso-id': 'sso-sv003' })).toBe(403);
});
