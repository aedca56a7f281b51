import { CONFIG_SSO } from '@/core/constants/signIn';
import { settings } from '@/platform/settings';

import { queryText } from './query';
import type { RequestConfig } from './types';

/** Fills the "{name}" and ":name" places of an address. */
export const handlePath = (url: string, path: RequestConfig['path'] = {}) =>
  Object.entries(path).reduce(
    (filled, [name, value]) => filled.replaceAll(`{${name}}`, String(value)).replaceAll(`:${name}`, String(value)),
    url,
  );

/** The whole address of a request, query included. */
export function addressOf({ url, baseURL = settings.gatewayUrl, params = {} }: RequestConfig) {
  const address = join(baseURL, url);
  const query = queryText(params);
  return query ? `${address}${address.includes('?') ? '&' : '?'}${query}` : address;
}

/** Tidies the joint only: a double slash inside `url` is meant. */
function join(base: string, url: string) {
  if (/^[a-z][a-z\d+.-]*:\/\//i.test(url)) return url;
  return url ? `${base.replace(/\/$/, '')}/${url.replace(/^\/+/, '')}` : base;
}

const ownHosts = [settings.gatewayUrl, CONFIG_SSO.issuer].map((address) => new URL(address).host);

/** Only these hosts get the person's credentials, and only they can tell that the session has ended. */
export function isOwnHost(address: string) {
  try {
    return ownHosts.includes(new URL(address).host);
  } catch {
    return false;
  }
}

/** A "." or ".." in a path, which may come from a scanned code, would lead to another operation. */
export const leadsElsewhere = (address: string) => /\/(\.|%2e){1,2}(\/|$)/i.test(address.split(/[?#]/, 1)[0] ?? '');
