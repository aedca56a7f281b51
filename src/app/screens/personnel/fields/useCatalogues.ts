import { useState } from 'react';

import { type Load, useLoad } from '@/common/components/load/useLoad';
import { rowsOf } from '@/network/calls/answers';

import type { Description, Lists } from './description';

const nothing: Record<string, never> = {};

/**
 * The lists of a description, once all have answered. If one fails, so does the load, but those that have come stay
 * there, also while it is tried again.
 */
export function useCatalogues({ lists: calls = nothing }: Description): Load<Lists> {
  const [lists, setLists] = useState<Lists>();
  const load = useLoad(async () => {
    const names = Object.keys(calls);
    const found = await Promise.all(names.map((name) => rowsOf(calls[name]!())));
    setLists((known) => Object.fromEntries(names.map((name, i) => [name, found[i] ?? known?.[name]])));
    return found.includes(undefined) ? undefined : {};
  }, [calls]);

  // Without lists to load the form shows at once, with no flash of the placeholder.
  return calls === nothing ? { ...load, data: nothing, isLoading: false } : { ...load, data: lists };
}
