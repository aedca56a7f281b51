import { useRef } from 'react';

import { type Load, useLoad } from '@/common/components/load/useLoad';
import { useRetryOnline } from '@/common/components/load/useRetryOnline';
import { rowsOf } from '@/network/calls/answers';

import type { Description, Lists } from './description';

const nothing: Record<string, never> = {};

/**
 * The lists of a description, once all have answered. Those that failed are missing: `hasFailed` tells of them, `reload`
 * asks for them again, and meanwhile `isLoading` is true once more.
 */
export function useCatalogues({ lists: calls = nothing }: Description): Load<Lists> {
  const loaded = useRef<Lists>({});
  const load = useLoad(async () => {
    const missing = Object.keys(calls).filter((name) => !loaded.current[name]);
    const rows = await Promise.all(missing.map((name) => rowsOf(calls[name]!())));
    loaded.current = { ...loaded.current, ...Object.fromEntries(missing.map((name, i) => [name, rows[i]])) };
    return loaded.current;
  }, [calls]);

  const { data, isLoading, isRefreshing, reload } = load;
  const hasFailed = !isRefreshing && !!data && Object.values(data).includes(undefined);
  useRetryOnline(hasFailed, reload);

  // Without lists to load the form shows at once, with no flash of the placeholder.
  if (calls === nothing) return { ...load, data: nothing, isLoading: false };
  return { ...load, isLoading: isLoading || isRefreshing, hasFailed };
}
