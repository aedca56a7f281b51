import type { HttpRequest } from './client';

/** A body as it is sent, and the header that names its kind. */
export function writeBody(body: unknown): Pick<HttpRequest, 'body' | 'headers'> {
  if (body === undefined || body === null) return { headers: {} };
  // The platform names this kind itself, with the boundary that it puts between the parts.
  if (body instanceof FormData) return { body, headers: {} };
  if (body instanceof URLSearchParams) {
    return { body: body.toString(), headers: { 'content-type': 'application/x-www-form-urlencoded' } };
  }
  return { body: JSON.stringify(body), headers: { 'content-type': 'application/json' } };
}
