import { CODE_SUCCESS, CODE_TIME_OUT, ERROR_NETWORK_CODE, STATUS_TIME_OUT } from '@/core/constants/core';
import { translate } from '@/core/i18n/translate';

import type { HttpResponse, Outcome } from './client';
import type { ApiFailure, ApiResult } from './types';

type ErrorBody = { message?: string | null; errorDescription?: string | null; errorCode?: string | number };

const EMPTY_BODY_CODE = -500;

const failure = (code: number, msg: string, errorCode?: ApiFailure['errorCode']): ApiFailure => ({
  status: false,
  code,
  msg,
  errorCode,
});

export const handleResponseHttp = ({ data }: HttpResponse): ApiResult =>
  data ? { status: true, code: CODE_SUCCESS, data } : failure(EMPTY_BODY_CODE, translate('error:have_error'));

export function handleErrorHttp({ response, code }: Outcome): ApiFailure {
  if (response) return handleErrorApi(response);
  const reason = code === STATUS_TIME_OUT ? CODE_TIME_OUT : ERROR_NETWORK_CODE;
  return failure(reason, translate(`error:${reason}`));
}

export function handleErrorApi(response: HttpResponse): ApiFailure {
  const { status } = response;
  const { message, errorDescription, errorCode } = errorBody(response);
  const words = () => {
    if (status > 505) return errorDescription ?? translate('error:server_error');
    if (status >= 418 && status < 500) return errorDescription ?? translate('error:error_on_request');
    return message ?? errorDescription ?? translate(`error:${status}`);
  };
  return failure(status, words(), errorCode);
}

/** What the server itself says about a failure. */
export const serverText = ({ response }: Outcome) => {
  const { message, errorDescription } = response ? errorBody(response) : {};
  return message ?? errorDescription;
};

// A proxy on the way may answer with a page or with nothing.
const errorBody = ({ data }: HttpResponse): ErrorBody => (typeof data === 'object' && data) || {};
