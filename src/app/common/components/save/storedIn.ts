import { loadWholeList } from '../list/useWholeList';

/**
 * A record as it is stored by now, for those that the gateway tells only in a list; null when it isn't there any more.
 */
export async function storedIn<Row extends { _id?: string }>(
  fetchPage: (page: number, limit: number) => Promise<Row[] | undefined>,
  id: string,
) {
  let found: Row | undefined;
  const others = await loadWholeList(async (page, limit) => {
    const rows = await fetchPage(page, limit);
    found = rows?.find(({ _id }) => _id === id);
    return found ? [] : rows;
  });
  return found ?? (others && null);
}
