import type { STATUS_TIME_OUT } from '@/core/constants/core';
import { keepScreenOn } from '@/platform/keepAwake';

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
  send(request: HttpRequest): Promise<Outcome> {
    const outcome = exchange(request).catch(() => ({}));
    // An iPhone that locks itself breaks uploads off.
    if (request.body instanceof FormData) void keepScreenOn(outcome);
    return outcome;
  },
};

const MINUTE = 60_000;

/**
 * Without a limit, Android would wait for ever for an answer that got lost. A file that is asked for may first have to be
 * written. Uploads are given up by `awaitSilence`; they have a long limit only because iPhones take a minute for none.
 */
function usualLimit({ body, responseType }: HttpRequest) {
  if (body instanceof FormData) return 60 * MINUTE;
  return responseType ? 10 * MINUTE : MINUTE;
}

/** The uploads that are under way, each as the way to give it up. */
const uploads = new Set<() => void>();
let silence: ReturnType<typeof setTimeout>;

/**
 * Gives the uploads up when nothing has moved for five minutes: bytes count as sent once the phone has them in a buffer,
 * which takes that long to empty on a thin line. They count together: phones send only a few files at a time, while the
 * others wait.
 */
function awaitSilence() {
  clearTimeout(silence);
  if (uploads.size) silence = setTimeout(() => uploads.forEach((giveUp) => giveUp()), 5 * MINUTE);
}

// Not built on fetch, which on phones can neither post a picked file nor tell a time-out.
const exchange = (request: HttpRequest) =>
  new Promise<Outcome>((resolve) => {
    const { method, address, headers, body, responseType, signal } = request;
    if (signal.aborted) return resolve({ code: 'ERR_CANCELED' });

    const xhr = new XMLHttpRequest();
    const cancel = () => xhr.abort();
    const giveUp = () => {
      resolve({ code: 'ECONNABORTED' });
      xhr.abort();
    };
    xhr.onload = () =>
      resolve({ response: { status: xhr.status, data: responseType ? xhr.response : readAnswer(xhr.responseText) } });
    xhr.onabort = () => resolve({ code: 'ERR_CANCELED' });
    xhr.ontimeout = giveUp;
    xhr.onerror = () => resolve({});
    xhr.onloadend = () => {
      signal.removeEventListener('abort', cancel);
      if (uploads.delete(giveUp)) awaitSilence();
    };
    signal.addEventListener('abort', cancel);

    xhr.open(method, address);
    xhr.timeout = request.timeLimit ?? usualLimit(request);
    if (responseType) xhr.responseType = responseType;
    for (const [name, value] of Object.entries(headers)) xhr.setRequestHeader(name, value);
    if (body instanceof FormData) {
      xhr.upload.onprogress = awaitSilence;
      uploads.add(giveUp);
      awaitSilence();
    }
    xhr.send(body);
  });
