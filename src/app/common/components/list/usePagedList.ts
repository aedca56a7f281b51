import { useCallback, useEffect, useMemo, useRef, useState } from 'react';

import { useLatest } from '@/core/utils/hooks';
import { allNew } from '@/network/calls/answers';
import { reportMistake } from '@/network/crashReport';
import { isShort } from '@/network/http/answerText';

import { type Awaited, converted, type Load, useLoad } from '../load/useLoad';
import { useRetryOnline } from '../load/useRetryOnline';
import { dropRepeats, idOf } from './repeats';

/** Pages count from 1; `undefined` means that it failed. */
export type FetchPage<Row> = (page: number, limit: number) => Promise<Row[] | undefined>;

export type PagedListOptions<Row> = {
  limit?: number;
  /** The choice or load that the list waits for. */
  after?: Awaited;
  /** For lists whose pages needn't be full. */
  endsAtEmptyPage?: boolean;
  /** What tells rows apart, best a function that stays the same; their `_id` when left out. */
  keyOf?: (row: Row) => unknown;
};

export type PagedRows<Row> = Load<Row[]> & {
  isLoadingMore: boolean;
  hasMoreFailed: boolean;
  loadMore: () => Promise<void>;
};

type Further<Row> = {
  start?: Row[][];
  subject?: object;
  pages: Row[][];
  isLoading?: boolean;
  /** Until the rows have been asked for again. */
  isWaiting?: boolean;
  hasFailed?: boolean;
};

/**
 * The rows of a list that the gateway hands out by the page. Answers to an older question are dropped.
 * A reload starts at the first page. A silent one, and `renew`, bring all pages that are shown: nobody loses their place.
 *
 * `deps` are the search text, tab or filter that the rows depend on: the list starts anew when one changes.
 */
export function usePagedList<Row>(
  fetchPage: FetchPage<Row>,
  deps: readonly unknown[],
  { limit = 10, after, endsAtEmptyPage = false, keyOf = idOf }: PagedListOptions<Row> = {},
): PagedRows<Row> {
  const pagesToLoad = useRef(1);
  // Whoever scrolls on during a silent reload keeps what came.
  const cameMeanwhile = useRef<Row[][]>([]);
  // Another question starts at its first page.
  // oxlint-disable-next-line react/exhaustive-deps -- the caller names what the rows depend on
  useEffect(() => () => void (pagesToLoad.current = 1), deps);
  const loaded = useLoad(
    async () => {
      const numbers = Array.from({ length: pagesToLoad.current }, (_, i) => i + 1);
      cameMeanwhile.current = [];
      const ask = () => Promise.all(numbers.map((page) => fetchPage(page, limit)));
      // Several only fit together. A single one may be kept from before.
      const found = await (numbers.length > 1 ? allNew(ask) : ask());
      return found.every((page) => page !== undefined) ? found.concat(cameMeanwhile.current) : undefined;
    },
    // oxlint-disable-next-line react/exhaustive-deps -- the caller names what the rows depend on
    deps,
    { after },
  );
  const start = loaded.data ?? loaded.earlier;

  // Further pages belong to those that they follow.
  const [asked, setAsked] = useState<Further<Row>>(NOTHING);
  const { pages: further, isLoading = false, hasFailed = false } = asked.start === start ? asked : NOTHING;
  const pages = useMemo(() => start?.concat(further), [start, further]);
  const shown = useMemo(() => pages?.map(dropRepeats(keyOf)), [pages, keyOf]);
  const last = pages?.at(-1) ?? [];
  // A gateway that repeats its last page would be asked without end.
  const isAtEnd = isShort(last, endsAtEmptyPage ? 1 : limit) || !shown?.at(-1)?.length;
  const isBusy = loaded.isLoading || loaded.isRefreshing;
  const { subject } = loaded;

  const latest = useLatest({ fetchPage, limit, start, subject, further, pages, isAtEnd, isBusy });
  // Scrolling can call twice before the next drawing.
  const followed = useRef<Row[][]>(undefined);

  const loadMore = useCallback(async () => {
    const { fetchPage, limit, start, subject, further, pages, isAtEnd, isBusy } = latest.current;
    if (!pages || isAtEnd || followed.current === pages) return;

    setAsked({ start, subject, pages: further, isLoading: true, isWaiting: isBusy });
    if (isBusy) return;
    followed.current = pages;
    const page = await fetchPage(pages.length + 1, limit).catch(reportMistake);
    if (latest.current.pages !== pages) return;
    // After an answer it stays: scrolling can also call before that is drawn.
    if (!page) followed.current = undefined;
    else if (!latest.current.isBusy) cameMeanwhile.current.push(page);
    setAsked(page ? { start, pages: [...further, page] } : { start, pages: further, hasFailed: true });
  }, [latest]);

  // The list won't tell its end again: a page that was asked for while its rows were being renewed still has to come.
  const isOwed =
    !isBusy && !!asked.isLoading && asked.subject === subject && (asked.isWaiting || asked.start !== start);
  useEffect(() => {
    // oxlint-disable-next-line react/set-state-in-effect -- asking is what this effect is for
    if (isOwed) void loadMore();
  }, [isOwed, loadMore]);

  useRetryOnline(hasFailed, loadMore);

  const { reload: reloadStart, renew: renewStart } = loaded;
  const reload = useCallback<typeof reloadStart>(
    (how) => {
      pagesToLoad.current = (how?.silent && latest.current.pages?.length) || 1;
      return reloadStart(how);
    },
    [latest, reloadStart],
  );
  const renew = useCallback(() => {
    pagesToLoad.current = latest.current.pages?.length || 1;
    renewStart();
  }, [latest, renewStart]);

  const rows = useMemo(() => shown?.flat(), [shown]);
  return { ...converted(loaded, rows), reload, renew, isLoadingMore: isLoading, hasMoreFailed: hasFailed, loadMore };
}

const NOTHING: Further<never> = { pages: [] };
