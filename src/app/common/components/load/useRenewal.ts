import { useCallback, useEffect, useReducer } from 'react';

import { dayOf, today } from '@/core/utils/days';
import { useLatest } from '@/core/utils/hooks';
import { useToday } from '@/core/utils/useClock';
import { onAppReturn } from '@/platform/appReturns';
import { useFront } from '@/platform/kit/useIsInFront';

import type { Load } from './useLoad';
import { useRetryOnline } from './useRetryOnline';

const OUTDATED_AFTER = 60_000;

/**
 * Renews what stays open, once somebody sees it again after a while: silently, so that they lose neither their place nor
 * what is known. With `isOfToday`, nothing that was loaded on another day stays.
 */
export function useRenewal(
  load: Pick<Load<unknown>, 'loadedAt' | 'hasGaps' | 'isLoading' | 'askedAt' | 'hasFailed' | 'reload' | 'renew'>,
  { isOfToday = false } = {},
) {
  const front = useFront();
  const day = useToday();
  const [returns, countReturn] = useReducer((count: number) => count + 1, 0);
  useEffect(() => onAppReturn(countReturn), []);

  const latest = useLatest({ ...load, isOfToday });
  const renew = useCallback(() => {
    if (!front.isInFront()) return;
    const { loadedAt = 0, hasGaps, isLoading, askedAt, isOfToday, reload, renew } = latest.current;
    if (isLoading) return;
    if (isOfToday && loadedAt && dayOf(loadedAt) !== today()) {
      renew();
      return;
    }
    // A request that was cut off while the phone slept may never end.
    const since = askedAt.current ?? (hasGaps ? 0 : loadedAt);
    // The clock may have been set back since then.
    if (Math.abs(Date.now() - since) < OUTDATED_AFTER) return;
    void reload({ silent: true });
  }, [latest, front]);

  useEffect(renew, [day, returns, renew]);
  // A moment later: what has its own reason to ask on the way back does so first.
  useEffect(() => front.subscribe(() => queueMicrotask(renew)), [front, renew]);
  // What has failed altogether is tried again anyway.
  useRetryOnline(!load.hasFailed, renew);
}
