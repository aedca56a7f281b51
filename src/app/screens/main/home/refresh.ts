import { createContext, use, useEffect, useState } from 'react';

import { useLoad } from '@/common/components/load/useLoad';
import { getState } from '@/core/store/RXStore';
import { getVaiTroByToken } from '@/network/session';

type Reload = () => Promise<void>;

export const Reloads = createContext(new Set<Reload>());

/** Loads what a section of the home page shows, and again whenever the page is pulled down. */
export function useSection<T>(load: () => Promise<T | undefined>) {
  const section = useLoad(load);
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
