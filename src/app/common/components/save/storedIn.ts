import { loadWholeList } from '../list/useWholeList';

/**
 * A record as it is stored by now, for those that the gateway tells only in a list; null when it isn't there any more.
 */
export async function storedIn<Row extends { _id: string }>(
  fetchPage: (page: number, limit: number) => Promise<Row[] | undefined>,
  id: string,
) {
  const rows = await loadWholeList(fetchPage);
  return rows && (rows.find(({ _id }) => _id === id) ?? null);
}
