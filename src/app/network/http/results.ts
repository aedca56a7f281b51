import { CODE_SUCCESS, CODE_TIME_OUT, ERROR_NETWORK_CODE, STATUS_TIME_OUT } from '@/core/constants/core';
import { lookUp } from '@/core/i18n/instance';
import { translate } from '@/core/i18n/translate';

import type { HttpResponse, Outcome } from './client';
import type { Answer, ApiFailure, ApiResult } from './types';

type Code = string | number | undefined;
type ErrorBody = { message?: string; errorDescription?: string; errorCode?: Code };

const UNUSABLE_ANSWER_CODE = -500;

const failure = (code: number, msg: string, body: ErrorBody = {}): ApiFailure => ({
  status: false,
  code,
  msg,
  serverText: serverText(body),
  errorCode: body.errorCode,
});

/** `isReading`: the call asked for something and changed nothing. */
export const resultOf = (outcome: Outcome, isReading: boolean): ApiResult => {
  const { response } = outcome;
  const hasWorked = response && response.status >= 200 && response.status < 300;
  return hasWorked ? handleResponseHttp(response, isReading) : handleErrorHttp(outcome, isReading);
};

/** Whoever is told of a failure sends again, and then it may stand there twice. */
const UNANSWERED = 'Chưa nhận được trả lời. Hãy kiểm tra trước khi gửi lại.';

/**
 * What a 2xx answer means. Some operations have nothing to say, or no more than "OK". Any other text is a proxy's page or
 * half of an answer, and the gateway may refuse with `success: false`.
 */
function handleResponseHttp(response: HttpResponse, isReading: boolean): ApiResult {
  const isBareWord = !isReading && typeof response.data === 'string' && !/^\s*[<{["]/.test(response.data);
  const data = (!isBareWord && response.data) || {};
  if (typeof data !== 'string' && (data as Answer).success !== false) return { status: true, code: CODE_SUCCESS, data };
  const body = errorBody(response);
  return failure(UNUSABLE_ANSWER_CODE, serverText(body) ?? translate('error:have_error'), body);
}

/** A proxy says with these that it got no answer. The gateway's own come as JSON. */
const PROXY_GAVE_UP = [502, 503, 504];

const isFromProxy = ({ status, data }: HttpResponse) => PROXY_GAVE_UP.includes(status) && typeof data !== 'object';

function handleErrorHttp({ response, code }: Outcome, isReading: boolean): ApiFailure {
  if (response && (isReading || !isFromProxy(response))) return handleErrorApi(response);
  const reason = code === STATUS_TIME_OUT ? CODE_TIME_OUT : ERROR_NETWORK_CODE;
  const body = isReading ? undefined : { message: UNANSWERED };
  return { ...failure(response?.status ?? reason, translate(`error:${reason}`), body), isUnanswered: true };
}

function handleErrorApi(response: HttpResponse): ApiFailure {
  const { status } = response;
  const body = errorBody(response);
  const words = () => {
    if (status > 505) return body.errorDescription ?? translate('error:server_error');
    if (status >= 418 && status < 500) return body.errorDescription ?? translate('error:error_on_request');
    return serverText(body) ?? lookUp(`error:${status}`);
  };
  return failure(status, words(), body);
}

const serverText = ({ message, errorDescription }: ErrorBody) => message ?? errorDescription;

// A proxy on the way may answer with a page or with nothing, and a service with a list of faults in place of words.
function errorBody({ data }: HttpResponse): ErrorBody {
  const { message, errorDescription, errorCode } = ((typeof data === 'object' && data) || {}) as Record<
    string,
    unknown
  >;
  return { message: textIn(message), errorDescription: textIn(errorDescription), errorCode: errorCode as Code };
}

const textIn = (given: unknown) => (typeof given === 'string' ? given : undefined);
