import { useCallback, useEffect, useRef, useState } from 'react';

import { translate } from '@/core/i18n/translate';
import { useLatest } from '@/core/utils/hooks';
import { showToastWarn } from '@/core/utils/interaction';

import { useNewestAnswer } from './useNewestAnswer';

type State<T> = { data?: T; isLoading: boolean; hasFailed: boolean };

/**
 * Loads when the screen opens and whenever a value of `deps` changes; `undefined` from `load` means that it failed.
 * The last data stay while the next ones load, and after a failed reload, but never after a failure for other `deps`.
 */
export function useLoad<T>(load: () => Promise<T | undefined>, deps: readonly unknown[] = []) {
  const [state, setState] = useState<State<T>>({ isLoading: true, hasFailed: false });
  const isDataOfDeps = useRef(false);
  const latest = useLatest(load);
  const takeNewest = useNewestAnswer();

  const reload = useCallback(async () => {
    setState((old) => ({ ...old, isLoading: true }));
    await takeNewest(
      () => latest.current(),
      (answer) => {
        const hasFailed = answer === undefined;
        const keepsData = hasFailed && isDataOfDeps.current;
        isDataOfDeps.current ||= !hasFailed;
        if (keepsData) showToastWarn(translate('tavlo:Da_co_loi_xay_ra'));
        setState(({ data }) => ({ data: keepsData ? data : answer, isLoading: false, hasFailed }));
      },
    );
  }, [latest, takeNewest]);

  useEffect(() => {
    isDataOfDeps.current = false;
    // oxlint-disable-next-line react/set-state-in-effect -- asking is what this effect is for
    void reload();
    // oxlint-disable-next-line react/exhaustive-deps -- the caller names what the answer depends on
  }, deps);

  return { ...state, reload };
}
