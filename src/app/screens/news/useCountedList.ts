import { useState } from 'react';

import { usePagedList } from '@/common/components/list/usePagedList';
import type { Page } from '@/network/http/types';

type Options<Row> = Omit<Parameters<typeof usePagedList<Row>>[0], 'fetchPage'> & {
  /** As `recordOf` gives it. */
  fetchPage: (page: number, limit: number) => Promise<Page<Row> | null | undefined>;
};

/** A list that comes by the page and tells how many rows there are in all. */
export function useCountedList<Row>({ fetchPage, ...options }: Options<Row>) {
  const [total, setTotal] = useState(0);
  const list = usePagedList({
    ...options,
    fetchPage: async (page, limit) => {
      const found = await fetchPage(page, limit);
      if (found === undefined) return undefined;
      setTotal(found?.total ?? 0);
      return found?.result ?? [];
    },
  });
  return { list, total };
}
