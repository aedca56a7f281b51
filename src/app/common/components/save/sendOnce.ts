import { deepEqual } from '@/core/store/deepEqual';
import { rowsOf } from '@/network/calls/answers';
import { readAnswer } from '@/network/http/answerText';
import { type MessageCode, showSuccessMessage } from '@/network/http/messages';
import type { Answer, ApiResult, Page, PageQuery } from '@/network/http/types';

type Options<Sent, Row> = {
  send: (record: Sent) => Promise<ApiResult<Answer<Row>> | undefined>;
  /** What the person has sent so far. */
  history: (query: PageQuery) => Promise<Answer<Page<Row>> | ApiResult<Answer<Page<Row>>> | undefined>;
  /** The fields by which the record is known again there. */
  content: readonly (keyof Sent & keyof Row)[];
  /** What a success is told with. */
  message: MessageCode;
};

/** Milliseconds by which the phone's clock may be ahead of the gateway's. A day would find what was sent yesterday. */
const CLOCKS_DIFFER = 60 * 60_000;

/** The last record of which nobody knows whether it arrived, and since when it may stand in the history. */
let doubtful: { sent: unknown; earliest: number } | undefined;

/** Ids of what arrived for certain. Whoever sends the same again means another one. */
const arrived = new Set<string>();

/**
 * Sends what would stand there twice if somebody had to send it again. When nobody answers, the history tells whether it
 * was saved all the same. Where that can't be read either, it is asked before the next try.
 */
export async function sendOnce<Sent extends object, Row extends { _id?: string; createdAt?: string }>(
  record: Sent,
  { send, history, content, message }: Options<Sent, Row>,
) {
  const sent = asReadBack(record);
  const before = deepEqual(doubtful?.sent, sent) ? doubtful : undefined;
  const { earliest } = before ?? { earliest: Date.now() - CLOCKS_DIFFER };

  const find = async () => {
    const newest = await rowsOf(history({ page: 1, limit: 10, sort: { createdAt: -1 } }));
    const saved = (newest as Row[] | undefined)?.find(
      (row) =>
        !arrived.has(row._id ?? '') &&
        Date.parse(row.createdAt ?? '') >= earliest &&
        content.every((field) => deepEqual(row[field], sent[field])),
    );
    if (!saved) return undefined;
    if (saved._id) arrived.add(saved._id);
    showSuccessMessage(message);
    return { status: true as const, msg: undefined, data: { data: saved } };
  };

  const known = before && (await find());
  doubtful = undefined;
  if (known) return known;
  const result = await send(record);
  const id = result?.status && result.data.data?._id;
  if (id) arrived.add(id);
  if (!result?.isUnanswered) return result;
  const found = await find();
  if (!found) doubtful = { sent, earliest };
  return found ?? result;
}

/** Dates come back as texts, and nulls not at all. */
const asReadBack = <Sent>(data: Sent) => (readAnswer(JSON.stringify({ data })) as { data: Sent }).data;
