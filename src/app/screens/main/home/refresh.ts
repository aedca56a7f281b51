import { createContext, use, useEffect, useState } from 'react';

import { type Load, useLoad } from '@/common/components/load/useLoad';
import { useRenewal } from '@/common/components/load/useRenewal';
import { getState } from '@/core/store/RXStore';
import { getVaiTroByToken } from '@/network/session';

type Reload = Load<unknown>['reload'];

export const Reloads = createContext(new Set<Reload>());

/**
 * Loads what a section of the home page shows, and again whenever the page is pulled down or seen after a while. `load`
 * must stay the same function from one drawing to the next.
 */
export function useSection<T>(load: () => Promise<T | undefined>, options?: Parameters<typeof useRenewal>[1]) {
  const section = useLoad(load, [load]);
  useRenewal(section, options);
  const { reload } = section;
  const reloads = use(Reloads);
  useEffect(() => {
    reloads.add(reload);
    return () => void reloads.delete(reload);
  }, [reloads, reload]);
  return section;
}

export function useRefresh() {
  const [reloads] = useState(() => new Set<Reload>());
  const [isRefreshing, setIsRefreshing] = useState(false);

  const refresh = async () => {
    setIsRefreshing(true);
    await Promise.all([getVaiTroByToken(getState('app').account), ...[...reloads].map((reload) => reload())]);
    setIsRefreshing(false);
  };
  return { reloads, isRefreshing, refresh };
}
