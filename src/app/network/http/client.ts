import type { STATUS_TIME_OUT } from '@/core/constants/core';

import { readAnswer } from './answerText';

export type HttpRequest = {
  method: string;
  address: string;
  headers: Record<string, string>;
  body?: string | FormData;
  responseType?: 'arraybuffer';
  /** Milliseconds. */
  timeLimit?: number;
  signal: AbortSignal;
};

export type HttpResponse = { status: number; data: unknown };

/** How a request ended. No response and no code: nobody answered. */
export type Outcome = { response?: HttpResponse; code?: typeof STATUS_TIME_OUT | 'ERR_CANCELED' };

export const HttpClientInstance = {
  /** Headers that go with every request to the gateway and the identity provider. */
  defaults: { headers: { common: {} as Record<string, string> } },
  /** Never fails. */
  send: (request: HttpRequest): Promise<Outcome> => exchange(request).catch(() => ({})),
};

const MINUTE = 60_000;

/** Without a limit, Android would wait for ever for an answer that got lost. Files may take their time. */
const usualLimit = ({ body, responseType }: HttpRequest) =>
  responseType || body instanceof FormData ? 10 * MINUTE : MINUTE;

// Not built on fetch, which on phones can neither post a picked file nor tell a time-out.
const exchange = (request: HttpRequest) =>
  new Promise<Outcome>((resolve) => {
    const { method, address, headers, body, responseType, signal } = request;
    if (signal.aborted) return resolve({ code: 'ERR_CANCELED' });

    const xhr = new XMLHttpRequest();
    const cancel = () => xhr.abort();
    xhr.onload = () =>
      resolve({ response: { status: xhr.status, data: responseType ? xhr.response : readAnswer(xhr.responseText) } });
    xhr.onabort = () => resolve({ code: 'ERR_CANCELED' });
    xhr.ontimeout = () => resolve({ code: 'ECONNABORTED' });
    xhr.onerror = () => resolve({});
    xhr.onloadend = () => signal.removeEventListener('abort', cancel);
    signal.addEventListener('abort', cancel);

    xhr.open(method, address);
    xhr.timeout = request.timeLimit ?? usualLimit(request);
    if (responseType) xhr.responseType = responseType;
    for (const [name, value] of Object.entries(headers)) xhr.setRequestHeader(name, value);
    xhr.send(body);
  });
