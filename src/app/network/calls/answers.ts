import type { Answer, ApiFailure, ApiResult, ApiSuccess, ChangeResult, Page } from '../http/types';

type Held<Body> = Body extends Answer<infer Payload> ? Payload : Body;
type PayloadOf<Given> = Given extends ApiFailure ? never : Held<Given extends ApiSuccess<infer Body> ? Body : Given>;
type RowOf<Payload> = Payload extends (infer Row)[] | Page<infer Row> ? Row : never;

// A call resolves to an `ApiResult`, to the gateway's answer or to the payload in it: whoever reads needn't know which.

/**
 * The rows that a call brings, whether they come whole or by the page. Only a failure gives `undefined`: where there
 * are none, the list is empty.
 */
export async function rowsOf<Given>(call: Promise<Given>): Promise<RowOf<PayloadOf<Given>>[] | undefined> {
  const payload = await recordOf(call);
  if (payload === undefined) return undefined;
  const rows = Array.isArray(payload) ? payload : (payload as Page<unknown> | null)?.result;
  return (rows ?? []) as RowOf<PayloadOf<Given>>[];
}

/** The record that a call brings. Only a failure gives `undefined`: `null` says that there is none. */
export async function recordOf<Given>(call: Promise<Given>): Promise<NonNullable<PayloadOf<Given>> | null | undefined> {
  const ownNotes = notes;
  const given = (await call) as ApiResult | object | null | undefined;
  if (ownNotes && isResult(given) && !given.status && given.code < 500) ownNotes.reason ??= given.serverText;
  const body = isResult(given) ? given.data : given;
  const payload = isAnswer(body) ? (body.data ?? null) : body;
  if (ownNotes && payload === undefined) ownNotes.gaps += 1;
  return payload as NonNullable<PayloadOf<Given>> | null | undefined;
}

/**
 * The same for what may not be there: some services then send an empty answer, others say that they find none. What
 * `isKnown` to be there has only failed to come.
 */
export async function recordIfAny<Given extends ApiResult | null | undefined>(call: Promise<Given>, isKnown = false) {
  const ownNotes = notes;
  const found = call.then((result) => {
    if (result?.code !== 404 || isKnown) return result;
    if (ownNotes) ownNotes.absent += 1;
    return null;
  });
  return recordOf(found);
}

type Notes = {
  /** The gateway's words if it refused a request. */
  reason?: string;
  /** How many requests failed. The load may do without what they asked for. */
  gaps: number;
  /** How much isn't there, as the gateway says. */
  absent: number;
};

/** Of the load that is just beginning: what it asks for belongs to it, whatever else is under way. */
let notes: Notes | undefined;

/** What a load brings, and what became of the requests that it makes at once. */
export async function withNotes<T>(load: () => Promise<T>) {
  const own: Notes = { gaps: 0, absent: 0 };
  notes = own;
  const answer = load();
  notes = undefined;
  return { data: await answer, ...own };
}

/** Whether what people see may be out of date: the change worked, in part at least, or nobody knows whether it did. */
export const mayHaveWorked = (result?: ChangeResult) => !!(result?.status || result?.isUnanswered || result?.isPartial);

// Records have a `status` too, but theirs are texts.
const isResult = (given: object | null | undefined): given is ApiResult =>
  !!given && 'status' in given && typeof given.status === 'boolean';

/** An answer without a payload may be as bare as `{}`. */
const isAnswer = (body: unknown): body is Answer =>
  typeof body === 'object' &&
  !!body &&
  !Array.isArray(body) &&
  ('data' in body || 'success' in body || !Object.keys(body).length);
