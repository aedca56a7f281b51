import type { CODE_SUCCESS } from '@/core/constants/core';

import type { MessageCode } from './messages';

/** The gateway's JSON answer. Its payload is a record, a list or a `Page`; some changing operations tell `success`. */
export type Answer<Payload = unknown> = { data?: Payload; success?: boolean };

/** Part of a list. Fewer rows than asked for end the list. */
export type Page<Row> = { result?: Row[]; total?: number };

export type ApiSuccess<Body> = {
  status: true;
  code: typeof CODE_SUCCESS;
  data: Body;
  msg?: undefined;
  serverText?: undefined;
  errorCode?: undefined;
  isUnanswered?: undefined;
};

export type ApiFailure = {
  status: false;
  code: number;
  /** For logs: where the server says nothing, it is an English text. */
  msg: string;
  /** For people to read: what the server itself says, or that a change got no answer. */
  serverText?: string;
  errorCode?: string | number;
  /** Nobody answered: what was asked for may have been done all the same. */
  isUnanswered?: boolean;
  data?: undefined;
};

/** How a request ended. There is none when it was cancelled or the session ended. */
export type ApiResult<Body = unknown> = ApiSuccess<Body> | ApiFailure;

/** What tells whether a change was made. */
export type ChangeResult = {
  status: boolean;
  isUnanswered?: boolean;
  serverText?: string;
  /** Something was changed before the rest failed. */
  isPartial?: boolean;
};

export type Filter = { field: string; operator: string; values: unknown[]; active?: boolean };

/** What most lists of the gateway understand. Pages count from 1. */
export type PageQuery = {
  page?: number;
  limit?: number;
  condition?: Record<string, unknown>;
  /** An empty one keeps the place of a filter that isn't chosen. */
  filters?: (Filter | Record<string, never>)[];
  sort?: Record<string, 1 | -1>;
};

export type RequestConfig = {
  /** A path under `baseURL`, or an absolute address. */
  url: string;
  /** The gateway when left out. */
  baseURL?: string;
  /** Values for "{name}" and ":name" in `url`. */
  path?: Record<string, string | number>;
  params?: object;
  /** A record is sent as JSON. */
  body?: unknown;
  /** Replaces all headers that the service would set. */
  headers?: Record<string, string>;
  responseType?: 'arraybuffer';
  controller?: AbortController;
};

export type RequestOptions = {
  /** Sends no bearer token. */
  noAuth?: boolean;
  /** Doesn't name the child for whom a parent acts. */
  noCon?: boolean;
  /** Names this child in place of the chosen one. */
  childId?: string;
  /** Goes out in place of the person's token. */
  tokenParam?: string;
  /** Tells the outcome in a toast. */
  message?: MessageCode;
  /** Milliseconds after which the answer isn't waited for any more: a minute when left out, and more for files. */
  timeLimit?: number;
};
