import { useCallback, useEffect, useRef } from 'react';

import { allNew } from '@/network/calls/answers';
import { isShort } from '@/network/http/answerText';

import { type Awaited, type Load, useLoad } from '../load/useLoad';
import { dropRepeats, idOf } from './repeats';
import type { FetchPage } from './usePagedList';

type Options<Row> = {
  /** Keep to what the gateway is known to give: a page that it cuts short would look like the last one. */
  limit?: number;
  /** What tells rows apart; their `_id` when left out. */
  keyOf?: (row: Row) => unknown;
};

/**
 * All rows of a list that the gateway hands out by the page, for lists that are counted or looked through as a whole.
 * It fails if one page does. `isWanted` ends it early, with nothing.
 */
export async function loadWholeList<Row>(
  fetchPage: FetchPage<Row>,
  { limit = 10, keyOf = idOf, isWanted = () => true }: Options<Row> & { isWanted?: () => boolean } = {},
): Promise<Row[] | undefined> {
  const withoutRepeats = dropRepeats(keyOf);
  const readFrom = async (page: number): Promise<Row[] | undefined> => {
    const found = await allNew(() => fetchPage(page, limit));
    if (!found || !isWanted()) return undefined;
    const rows = withoutRepeats(found);
    // A gateway that repeats its last page would be asked without end.
    if (isShort(found, limit) || !rows.some((row) => keyOf(row))) return rows;
    const others = await readFrom(page + 1);
    return others && rows.concat(others);
  };
  return readFrom(1);
}

/** A list that is shown whole. It asks for no further page once the screen was left or the question has changed. */
export function useWholeList<Row>(
  fetchPage: FetchPage<Row>,
  deps: readonly unknown[],
  { after, ...options }: Options<Row> & { after?: Awaited } = {},
): Load<Row[]> {
  const begin = useNewestTask();
  // oxlint-disable-next-line react/exhaustive-deps -- the caller names what the rows depend on
  return useLoad(() => loadWholeList(fetchPage, { ...options, isWanted: begin() }), deps, { after });
}

/** Marks the start of a task of several requests, and tells it later whether it is still wanted. */
export function useNewestTask() {
  const begun = useRef(0);
  useEffect(
    () => () => {
      begun.current++;
    },
    [],
  );
  return useCallback(() => {
    const turn = ++begun.current;
    return () => turn === begun.current;
  }, []);
}
