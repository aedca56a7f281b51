import { useMemo, useState } from 'react';

import { usePagedList, type PagedListOptions } from '@/common/components/list/usePagedList';
import { useLatest } from '@/core/utils/hooks';
import type { Page } from '@/network/http/types';

/** A list that comes by the page and tells how many rows there are in all. `fetchPage` hands on what `recordOf` gives. */
export function useCountedList<Row>(
  fetchPage: (page: number, limit: number) => Promise<Page<Row> | null | undefined>,
  deps: readonly unknown[],
  options?: PagedListOptions<Row>,
) {
  const [total, setTotal] = useState(0);
  // oxlint-disable-next-line react/exhaustive-deps, react/use-memo -- the caller names what the rows depend on
  const question = useMemo(() => ({}), deps);
  const latest = useLatest(question);
  const fetchRows = async (page: number, limit: number) => {
    const found = await fetchPage(page, limit);
    if (found === undefined) return undefined;
    if (question === latest.current) setTotal(found?.total ?? 0);
    return found?.result ?? [];
  };
  // oxlint-disable-next-line react/exhaustive-deps -- the caller names what the rows depend on
  return { list: usePagedList(fetchRows, deps, options), total };
}
