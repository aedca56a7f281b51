import { useCallback, useEffect, useRef, useState } from 'react';

import { translate } from '@/core/i18n/translate';
import { useLatest } from '@/core/utils/hooks';
import { showToastWarn } from '@/core/utils/interaction';

import { useNewestAnswer } from '../load/useNewestAnswer';

type Options<Row> = {
  /** Pages count from 1; `undefined` means that it failed. */
  fetchPage: (page: number, limit: number) => Promise<Row[] | undefined>;
  limit?: number;
  /** The search text, tab or filter that the rows depend on: the list starts anew when one changes. */
  deps?: readonly unknown[];
  /** When off, a second page is asked for even after a first one that wasn't full. */
  shortFirstPageEnds?: boolean;
};

type Step = 'start' | 'refresh' | 'more';
type State<Row> = { rows: Row[]; page: number; hasEnded: boolean; busy?: Step; failed?: Step };

export type PagedRows<Row> = {
  /** While `isLoading`, still those from before the change of `deps`. */
  rows: Row[];
  isLoading: boolean;
  isRefreshing: boolean;
  isLoadingMore: boolean;
  /** The first page could not be loaded; after a failed refresh the rows stay. */
  hasFailed: boolean;
  hasMoreFailed: boolean;
  refresh: () => Promise<void>;
  loadMore: () => Promise<void>;
};

/** The rows of a list that the gateway hands out by the page. Answers to an older question are dropped. */
export function usePagedList<Row>(options: Options<Row>): PagedRows<Row> {
  const { fetchPage, limit = 10, deps = [], shortFirstPageEnds = true } = options;
  const latest = useLatest({ fetchPage, limit, shortFirstPageEnds });
  const takeNewest = useNewestAnswer();

  const [shown, setShown] = useState<State<Row>>({ rows: [], page: 0, hasEnded: false, busy: 'start' });
  // Scrolling can call twice before the next drawing, so what holds now is kept beside what is shown.
  const now = useRef(shown);

  const ask = useCallback(
    async (step: Step) => {
      const set = (change: Partial<State<Row>>) => setShown((now.current = { ...now.current, ...change }));
      const { fetchPage, limit, shortFirstPageEnds } = latest.current;
      const page = step === 'more' ? now.current.page + 1 : 1;

      set({ busy: step, failed: undefined });
      await takeNewest(
        () => fetchPage(page, limit),
        (answer) => {
          if (answer) {
            const before = step === 'more' ? now.current.rows : [];
            const hasEnded = answer.length < limit && (page > 1 || shortFirstPageEnds);
            set({ busy: undefined, rows: [...before, ...answer], page, hasEnded });
          } else {
            set({ busy: undefined, failed: step, ...(step === 'start' && { rows: [] }) });
            if (step === 'refresh') showToastWarn(translate('tavlo:Da_co_loi_xay_ra'));
          }
        },
      );
    },
    [latest, takeNewest],
  );

  useEffect(() => {
    void ask('start');
    // oxlint-disable-next-line react/exhaustive-deps -- the caller names what the rows depend on
  }, deps);

  const refresh = useCallback(() => {
    const { busy, failed } = now.current;
    return ask([busy, failed].includes('start') ? 'start' : 'refresh');
  }, [ask]);

  const loadMore = useCallback(async () => {
    const { rows, hasEnded, busy } = now.current;
    if (rows.length && !hasEnded && !busy) await ask('more');
  }, [ask]);

  const { rows, busy, failed } = shown;
  return {
    rows,
    isLoading: busy === 'start',
    isRefreshing: busy === 'refresh',
    isLoadingMore: busy === 'more',
    hasFailed: failed === 'start' || failed === 'refresh',
    hasMoreFailed: failed === 'more',
    refresh,
    loadMore,
  };
}
