import { createContext, use, useEffect, useState } from 'react';

import { type Load, useLoad } from '@/common/components/load/useLoad';
import { getState } from '@/core/store/RXStore';
import { getVaiTroByToken } from '@/network/session';
import { onAppReturn } from '@/platform/appReturns';

type Reload = Load<unknown>['reload'];

export const Reloads = createContext(new Set<Reload>());

/**
 * Loads what a section of the home page shows, and again whenever the page is pulled down. `load` must stay the same
 * function from one drawing to the next.
 */
export function useSection<T>(load: () => Promise<T | undefined>) {
  const section = useLoad(load, [load]);
  const { reload } = section;
  const reloads = use(Reloads);
  useEffect(() => {
    reloads.add(reload);
    return () => void reloads.delete(reload);
  }, [reloads, reload]);
  return section;
}

const OUTDATED_AFTER = 10 * 60_000;

export function useRefresh() {
  const [reloads] = useState(() => new Set<Reload>());
  const [isRefreshing, setIsRefreshing] = useState(false);

  // Phones keep the app for days: nobody may come back to yesterday's lessons.
  useEffect(() => {
    let loadedAt = Date.now();
    return onAppReturn(() => {
      if (Date.now() - loadedAt < OUTDATED_AFTER) return;
      loadedAt = Date.now();
      reloads.forEach((reload) => void reload({ silent: true }));
    });
  }, [reloads]);

  const refresh = async () => {
    setIsRefreshing(true);
    await Promise.all([getVaiTroByToken(getState('app').account), ...[...reloads].map((reload) => reload())]);
    setIsRefreshing(false);
  };
  return { reloads, isRefreshing, refresh };
}
