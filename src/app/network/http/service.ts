import { RESULT_CODE_PUSH_OUT } from '@/core/constants/core';
import { STORAGE_KEY_SSOID_CON } from '@/core/storage/keys';
import { load } from '@/core/storage/storage';
import { getState } from '@/core/store/RXStore';

import { addressOf, handlePath, isOwnHost, leadsElsewhere } from './address';
import { writeBody } from './body';
import { HttpClientInstance, type HttpRequest, type Outcome } from './client';
import { handleError, showSuccessMessage } from './messages';
import { countFailure } from './refusals';
import { resultOf } from './results';
import { canRenew, logout, markSession, replaceToken } from './tokens';
import type { ApiResult, RequestConfig, RequestOptions } from './types';

export { HttpClientInstance };

type Prepared = RequestConfig & { method: string };

let controller = new AbortController();

/** Cancels every request that is under way. */
export function cancelAllRequest() {
  controller.abort();
  controller = new AbortController();
}

/** Ends a session that is no longer accepted; the sign-in screens then show. */
export const onPushLogout = logout;

const handleParameter = (config: RequestConfig, method: string): Prepared => ({
  ...config,
  method,
  url: handlePath(config.url, config.path),
});

async function Request(config: Prepared, options: RequestOptions = {}): Promise<ApiResult | undefined> {
  const isStillSignedIn = markSession();
  const address = addressOf(config);
  const isOwn = isOwnHost(address);
  const { body, headers } = writeBody(config.body);

  const outcome = await exchange(
    {
      method: config.method,
      address,
      body,
      headers: { ...headers, ...(isOwn && credentials(config, options)), ...config.headers },
      responseType: config.responseType,
      timeLimit: options.timeLimit,
      signal: (config.controller ?? controller).signal,
    },
    isOwn,
  );

  if (outcome.code === 'ERR_CANCELED' || (isOwn && isRefused(outcome) && !isStillSignedIn())) return undefined;
  const result = resultOf(outcome, config.method === 'GET');
  if (result.status) showSuccessMessage(options.message);
  else {
    countFailure(result);
    handleError(options.message, result.serverText);
  }
  return result;
}

const isRefused = ({ response }: Outcome) => response?.status === RESULT_CODE_PUSH_OUT || response?.status === 403;

const bearer = (token = '') => ({ Authorization: `Bearer ${token}` });

function credentials({ headers }: RequestConfig, { noAuth, noCon, childId, tokenParam }: RequestOptions) {
  const { common } = HttpClientInstance.defaults.headers;
  if (headers) return common;
  const child = noCon ? null : (childId ?? load<string>(STORAGE_KEY_SSOID_CON));
  return {
    ...common,
    ...(!noAuth && bearer(tokenParam ?? getState('app').token)),
    ...(child && { 'x-child-sso-id': child }),
  };
}

/** Sends a request, and once more with a new token when the gateway refuses the present one. */
async function exchange(request: HttpRequest, isOwn: boolean): Promise<Outcome> {
  if (leadsElsewhere(request.address)) return { response: { status: 400, data: undefined } };

  const isStillSignedIn = markSession();
  const { token } = getState('app');
  const outcome = await HttpClientInstance.send(request);
  if (!isOwn || !isRefused(outcome) || !isStillSignedIn()) return outcome;
  // Where no token can be renewed, a 403 says nothing of the present one.
  if (outcome.response?.status === 403 && !canRenew()) return outcome;

  const newToken = await replaceToken(token);
  if (!isStillSignedIn()) return outcome;
  // The session lives, but the provider can't be reached: that is no refusal.
  if (!newToken) return {};
  return HttpClientInstance.send({ ...request, headers: { ...request.headers, ...bearer(newToken) } });
}

type Method = (config: RequestConfig, options?: RequestOptions) => Promise<ApiResult | undefined>;

const method =
  (name: string): Method =>
  (config, options) =>
    Request(handleParameter(config, name), options);

const Post = method('POST');

/**
 * The one road to the gateway and to outside services. No method ever fails: each gives an `ApiResult`, or nothing
 * when the request was cancelled or the session has ended.
 */
export const NetWorkService = {
  Get: method('GET'),
  Post,
  Put: method('PUT'),
  Delete: method('DELETE'),
  /** Sends the body's fields as a form, as the identity provider wants them. */
  PostSSO: ({ body, ...config }: RequestConfig, options?: RequestOptions) =>
    Post({ ...config, body: new URLSearchParams(body as Record<string, string>) }, { ...options, noCon: true }),
  /** Sends a multipart form. */
  PostFormData: (config: RequestConfig, options?: RequestOptions) => Post(config, { ...options, noCon: true }),
};
