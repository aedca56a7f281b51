import { useLoad } from '@/common/components/load/useLoad';
import { rowsOf } from '@/network/calls/answers';
import { getDSXemSauMany } from '@/network/calls/savedItems';
import type { SavedKind } from '@/network/records/savedItems';

/** What the person saved of one kind. Without an answer, nothing counts as saved. */
export function useSavedMarks(kind: SavedKind) {
  const { data: saved = [], reload } = useLoad(() => rowsOf(getDSXemSauMany(kind)), [kind]);
  return { saved, onRefresh: () => void reload({ silent: true }) };
}
