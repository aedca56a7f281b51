import type { ApiFailure, ApiResult } from './types';

/**
 * The requests that have failed so far, whoever asked: few calls hand back how. A broken service answers, but only that it
 * has failed. What is lost got no answer, or one that says nothing of what was asked for.
 */
const failed = { refused: 0, broken: 0, lost: 0 };
type Kind = keyof typeof failed;

/** Time-outs, too many requests, and a gateway that is away: later ones may be answered. */
const NOT_NOW = [408, 429, 502, 503, 504];

/** Nobody has answered, or only that it can't be done now. */
export const isUnheard = ({ isUnanswered, code }: ApiResult) => isUnanswered || NOT_NOW.includes(code);

export const isRefusal = (failure: ApiFailure) => !isUnheard(failure) && failure.code >= 400 && failure.code < 500;

const isBroken = (failure: ApiFailure) => !isUnheard(failure) && failure.code >= 500;

export function countFailure(failure: ApiFailure) {
  failed[isRefusal(failure) ? 'refused' : isBroken(failure) ? 'broken' : 'lost'] += 1;
}

const unless =
  (...excused: Kind[]) =>
  async <T, Other>(ask: () => Promise<T | undefined>, otherwise: Other) => {
    const before = { ...failed };
    const answer = await ask();
    const kinds = (Object.keys(failed) as Kind[]).filter((kind) => failed[kind] > before[kind]);
    const isExcused = kinds.length > 0 && kinds.every((kind) => excused.includes(kind));
    return answer === undefined && isExcused ? otherwise : answer;
  };

/**
 * For what people can do without: `otherwise` stands in for what the gateway refuses to tell. What only got lost is still
 * missing, since another try may bring it; so it is when anything else got lost meanwhile.
 */
export const unlessRefused = unless('refused');

/** The same also while the service that would tell is broken, which may last for days. */
export const unlessBroken = unless('refused', 'broken');
