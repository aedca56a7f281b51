import { isRefusal } from '../http/refusals';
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
export const recordOf = <Given>(call: Promise<Given>) => read(call, false);

/**
 * The same for what may not be there: some services then send an empty answer, others say that they find none. What
 * `isKnown` to be there has only failed to come.
 */
export const recordIfAny = <Given extends ApiResult | null | undefined>(call: Promise<Given>, isKnown = false) =>
  read(call, !isKnown);

async function read<Given>(call: Promise<Given>, mayBeNone: boolean) {
  const take = notes?.begin();
  const given = (await call) as ApiResult | object | null | undefined;
  const failure = isResult(given) && !given.status ? given : undefined;
  const body = isResult(given) ? given.data : given;
  const payload = isAnswer(body) ? (body.data ?? null) : body;
  const found = mayBeNone && failure?.code === 404 ? null : payload;
  return (take ? take(found, failure) : found) as NonNullable<PayloadOf<Given>> | null | undefined;
}

type Brought = { payload?: unknown; isRefused?: boolean };

/** What became of the requests that a load makes at once. */
export class Notes {
  /** The gateway's words if it refused one. */
  reason?: string;
  /** Something got lost, or is from before. */
  hasGaps = false;
  private readonly brought: Brought[] = [];
  private readonly before: Brought[];

  constructor(before?: Notes) {
    this.before = before?.brought ?? [];
  }

  /**
   * For a request that begins. What this returns gives its answer or, in its place, what the same request brought before:
   * what only got lost takes nothing away. What is refused or isn't there any more goes the second time, since a service
   * may be away for a moment.
   */
  begin() {
    const place = this.brought.push({}) - 1;
    return (payload: unknown, failure?: ApiFailure) => {
      if (payload === undefined && failure && failure.code < 500) this.reason ??= failure.serverText;
      const known = this.before[place] ?? {};
      const isRefused = !!failure && isRefusal(failure);
      const hasGone = isRefused && known.isRefused;
      // If the load can't do without, all of it stays as it was. The next turn then keeps this again and renews the rest.
      if (hasGone) known.isRefused = false;
      const isKept = (payload === undefined || isRefused) && !hasGone && known.payload !== undefined;
      this.hasGaps ||= isKept || (payload === undefined && !isRefused);
      const answer = isKept ? known.payload : payload;
      this.brought[place] = { payload: answer, isRefused };
      return answer;
    };
  }
}

/** Of the load that is just beginning: what it asks for belongs to it, whatever else is under way. */
let notes: Notes | undefined;

/**
 * What a load brings, and what became of the requests that it makes at once. With the notes of its last turn, it keeps
 * what it doesn't get. A load within another one has its own.
 */
export async function withNotes<T>(load: () => Promise<T>, before?: Notes) {
  const outer = notes;
  const own = new Notes(before);
  notes = own;
  const answer = (async () => load())();
  notes = outer;
  const data = await answer;
  if (outer) {
    outer.reason ??= own.reason;
    outer.hasGaps ||= own.hasGaps;
  }
  return { data, notes: own };
}

/** For what only fits together, such as the pages of a list, or counts as read just now: nothing is kept from before. */
export const allNew = async <T>(ask: () => Promise<T>) => (await withNotes(ask)).data;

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
