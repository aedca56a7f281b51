import type { ApiFailure, ApiResult } from './types';

/**
 * The requests that have failed so far, whoever asked: few calls hand back how. What is lost got no answer, or one that
 * says nothing of what was asked for.
 */
const failed = { refused: 0, lost: 0 };

/** Time-outs, too many requests, and a gateway that is away: later ones may be answered. */
const NOT_NOW = [408, 429, 502, 503, 504];

/** Nobody has answered, or only that it can't be done now. */
export const isUnheard = ({ isUnanswered, code }: ApiResult) => isUnanswered || NOT_NOW.includes(code);

export const isRefusal = (failure: ApiFailure) => !isUnheard(failure) && failure.code >= 400 && failure.code < 500;

export function countFailure(failure: ApiFailure) {
  failed[isRefusal(failure) ? 'refused' : 'lost'] += 1;
}

/**
 * For what people can do without: `otherwise` stands in for what the gateway refuses to tell. What only got lost is still
 * missing, since another try may bring it; so it is when anything else got lost meanwhile.
 */
export async function unlessRefused<T, Other>(ask: () => Promise<T | undefined>, otherwise: Other) {
  const { refused, lost } = failed;
  const answer = await ask();
  const isRefused = failed.refused > refused && failed.lost === lost;
  return answer === undefined && isRefused ? otherwise : answer;
}
