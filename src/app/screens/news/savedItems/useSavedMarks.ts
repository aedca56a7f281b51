import { useLoad } from '@/common/components/load/useLoad';
import { MapKeyDaLuu } from '@/core/constants/news';
import { rowsOf } from '@/network/calls/answers';
import { getDSXemSauMany } from '@/network/calls/savedItems';

/** What the person saved of one kind, an `EDaLuu` text. Without an answer, nothing counts as saved. */
export function useSavedMarks(kind: string) {
  const { data: saved = [], reload } = useLoad(() => rowsOf(getDSXemSauMany(MapKeyDaLuu[kind] ?? '')), [kind]);
  return { saved, onRefresh: () => void reload({ silent: true }) };
}
