import type { ApiFailure } from './types';

/**
 * The requests that have failed so far, whoever asked: few calls hand back how. What is lost got no answer, or one that
 * says nothing of what was asked for.
 */
const failed = { refused: 0, lost: 0 };

/** Time-outs, and too many requests: later ones may be answered. */
const NOT_NOW = [408, 429];

export const isRefusal = ({ code, isUnanswered }: ApiFailure) =>
  !isUnanswered && code >= 400 && code < 500 && !NOT_NOW.includes(code);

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
