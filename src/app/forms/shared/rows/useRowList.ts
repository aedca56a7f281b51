import { useEffect, useMemo, useRef } from 'react';

import { useLatest } from '@/core/utils/hooks';

/** What a row screen gets to hand its row back. */
export type RowActions<Row> = {
  /** With an index, 0 included, the row takes that place; without one it comes last. */
  save: (row: Row, index?: number) => void;
  add: (rows: readonly Row[]) => void;
  remove: (index: number) => void;
};

/**
 * The rows that a form holds for a table field. The actions can be handed to other screens: they change the rows as
 * they are by then, and report the new list.
 */
export function useRowList<Row>(held: unknown, onChange: (rows: Row[]) => void) {
  const rows = Array.isArray(held) ? (held as Row[]) : [];
  const report = useLatest(onChange);
  // The newest rows. The form may lie below an open screen, and isn't drawn again between two changes then.
  const now = useRef(rows);
  useEffect(() => {
    now.current = rows;
  });

  const actions = useMemo<RowActions<Row>>(() => {
    const set = (next: Row[]) => {
      now.current = next;
      report.current(next);
    };
    return {
      save: (row, index) =>
        set(index === undefined ? [...now.current, row] : now.current.map((held, i) => (i === index ? row : held))),
      add: (added) => set([...now.current, ...added]),
      remove: (index) => set(now.current.filter((_, i) => i !== index)),
    };
  }, [report]);

  return { rows, ...actions };
}
