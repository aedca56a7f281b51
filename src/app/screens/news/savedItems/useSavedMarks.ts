import { useMemo } from 'react';

import { useLoad } from '@/common/components/load/useLoad';
import { rowsOf } from '@/network/calls/answers';
import { getDSXemSauMany } from '@/network/calls/savedItems';
import type { SavedItem, SavedKind } from '@/network/records/savedItems';

/**
 * What the person saved of one kind. Without an answer, nothing counts as saved. The same record until that changes, so
 * that the cards which get it needn't be drawn anew.
 */
export function useSavedMarks(kind: SavedKind) {
  const { data: saved = NOTHING, reload } = useLoad(() => rowsOf(getDSXemSauMany(kind)), [kind]);
  return useMemo(() => ({ saved, onRefresh: () => reload({ silent: true }) }), [saved, reload]);
}

const NOTHING: SavedItem[] = [];
