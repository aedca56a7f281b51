import { type Load, useLoad } from '@/common/components/load/useLoad';
import { rowsOf } from '@/network/calls/answers';

import type { Description, Lists } from './description';

const nothing: Record<string, never> = {};

/** The lists of a description. Without one of them nothing shows, but all can be tried again. */
export function useCatalogues({ lists = nothing }: Description): Load<Lists> {
  const load = useLoad(async () => {
    const names = Object.keys(lists);
    const loaded = await Promise.all(names.map((name) => rowsOf(lists[name]!())));
    return loaded.includes(undefined)
      ? undefined
      : (Object.fromEntries(names.map((name, i) => [name, loaded[i]])) as Lists);
  }, [lists]);
  // Without lists to load the form shows at once, with no flash of the placeholder.
  return lists === nothing ? { ...load, data: nothing, isLoading: false } : load;
}
