import { useCallback, useMemo, useRef, useState } from 'react';

import { useLatest } from '@/core/utils/hooks';

import { type Awaited, type Load, useLoad } from '../load/useLoad';

type Options<Row> = {
  /** Pages count from 1; `undefined` means that it failed. */
  fetchPage: (page: number, limit: number) => Promise<Row[] | undefined>;
  limit?: number;
  /** The search text, tab or filter that the rows depend on: the list starts anew when one changes. */
  deps?: readonly unknown[];
  /** The choice or load that the list waits for. */
  after?: Awaited;
  /** For lists whose pages needn't be full. */
  endsAtEmptyPage?: boolean;
};

export type PagedRows<Row> = Load<Row[]> & {
  isLoadingMore: boolean;
  hasMoreFailed: boolean;
  loadMore: () => Promise<void>;
};

type Further<Row> = { first?: Row[]; pages: Row[][]; isLoading?: boolean; hasFailed?: boolean };

/** The rows of a list that the gateway hands out by the page. Answers to an older question are dropped. */
export function usePagedList<Row>(options: Options<Row>): PagedRows<Row> {
  const { fetchPage, limit = 10, deps, after, endsAtEmptyPage = false } = options;
  const start = useLoad(() => fetchPage(1, limit), deps, { after });
  const first = start.data;

  // Further pages belong to the first one that they follow.
  const [asked, setAsked] = useState<Further<Row>>(NOTHING);
  const { pages, isLoading = false, hasFailed = false } = asked.first === first ? asked : NOTHING;
  const last = pages.at(-1) ?? first ?? [];
  const canGrow = !start.isLoading && !start.isRefreshing && last.length >= (endsAtEmptyPage ? 1 : limit);

  const latest = useLatest({ fetchPage, limit, first, pages, last, canGrow });
  // Scrolling can call twice before the next drawing.
  const followed = useRef<Row[]>(undefined);

  const loadMore = useCallback(async () => {
    const { fetchPage, limit, first, pages, last, canGrow } = latest.current;
    if (!canGrow || followed.current === last) return;

    followed.current = last;
    setAsked({ first, pages, isLoading: true });
    const page = await fetchPage(pages.length + 2, limit).catch(() => undefined);
    if (followed.current !== last) return;
    // After an answer it stays: scrolling can also call before that is drawn.
    if (!page) followed.current = undefined;
    setAsked(page ? { first, pages: [...pages, page] } : { first, pages, hasFailed: true });
  }, [latest]);

  const data = useMemo(() => first?.concat(...pages), [first, pages]);
  return { ...start, data, isLoadingMore: isLoading, hasMoreFailed: hasFailed, loadMore };
}

const NOTHING: Further<never> = { pages: [] };
