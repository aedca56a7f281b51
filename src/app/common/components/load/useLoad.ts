import { useCallback, useEffect, useRef, useState } from 'react';

import { translate } from '@/core/i18n/translate';
import { useLatest } from '@/core/utils/hooks';
import { showToastWarn } from '@/core/utils/interaction';

import { useNewestAnswer } from './useNewestAnswer';

export type Load<T> = {
  /** While `isLoading`, still those from before the change of `deps`. */
  data?: T;
  isLoading: boolean;
  /** The same question is asked again. */
  isRefreshing: boolean;
  /** There is nothing to show. After a failed reload the data stay, and a message says so. */
  hasFailed: boolean;
  /** A silent one shows neither that it runs nor that it failed. */
  reload: (options?: { silent?: boolean }) => Promise<void>;
};

/** What another load can wait for, such as the choice that filters it. */
export type Awaited = Pick<Load<unknown>, 'isLoading' | 'hasFailed' | 'reload'>;

type State<T> = Pick<Load<T>, 'data'> & { busy?: 'loading' | 'refreshing'; hasFailed?: boolean };

/**
 * Loads when the screen opens and whenever a value of `deps` changes; `undefined` from `load` means that it failed.
 * `Loaded`, `LoadedPage` and `PagedList` draw the result.
 *
 * With `after` it waits for another load or choice. If that one fails, so does this, and `reload` tries that one again.
 */
export function useLoad<T>(
  load: () => Promise<T | undefined>,
  deps: readonly unknown[],
  { after }: { after?: Awaited } = {},
): Load<T> {
  const [{ data, busy, hasFailed = false }, setState] = useState<State<T>>({ busy: 'loading' });
  const isDataOfDeps = useRef(false);
  const latest = useLatest({ load, after });
  const takeNewest = useNewestAnswer();

  const reload = useCallback(
    async ({ silent = false } = {}) => {
      const { load, after } = latest.current;
      if (after?.hasFailed) return after.reload();
      if (after?.isLoading) return undefined;

      const isAgain = isDataOfDeps.current;
      const busy = isAgain ? 'refreshing' : 'loading';
      // A screen that opens is drawn as loading from the start, so it isn't drawn again for that.
      if (!isAgain || !silent) setState((state) => (state.busy === busy ? state : { data: state.data, busy }));
      return takeNewest(load, (answer) => {
        const keepsData = answer === undefined && isDataOfDeps.current;
        isDataOfDeps.current ||= answer !== undefined;
        if (keepsData && !silent) showToastWarn(translate('tavlo:Da_co_loi_xay_ra'));
        setState(({ data }) => (keepsData ? { data } : { data: answer, hasFailed: answer === undefined }));
      });
    },
    [latest, takeNewest],
  );

  const mustWait = after?.isLoading || after?.hasFailed;
  useEffect(() => {
    isDataOfDeps.current = false;
    // oxlint-disable-next-line react/set-state-in-effect -- asking is what this effect is for
    if (!mustWait) void reload();
    // oxlint-disable-next-line react/exhaustive-deps -- the caller names what the answer depends on
  }, [...deps, mustWait]);

  if (after?.hasFailed) return { isLoading: false, isRefreshing: false, hasFailed: true, reload };
  return { data, isLoading: mustWait || busy === 'loading', isRefreshing: busy === 'refreshing', hasFailed, reload };
}
