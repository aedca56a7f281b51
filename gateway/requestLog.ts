import type { IncomingHttpHeaders } from 'node:http';

export type LoggedRequest = {
  /** "gateway", or "outside" for the services that are not the university's. */
  host: 'gateway' | 'outside';
  method: string;
  path: string;
  /** The query as it was sent, without "?". */
  query: string;
  headers: IncomingHttpHeaders;
  /** The fields that were sent, once the gateway has read them. */
  body?: unknown;
  /** 0 until the answer is out. */
  status: number;
};

/** The newest requests, for tests that count calls or look for a header. */
export const requestLog: LoggedRequest[] = [];

export function logRequest(entry: LoggedRequest) {
  requestLog.push(entry);
  if (requestLog.length > 5000) requestLog.shift();
  return entry;
}
