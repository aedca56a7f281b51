import { ItemLabel } from '@/common/components/rows/ItemLabel';
import { pushScreenOnce } from '@/core/navigation/navigation';
import { APP_SCREEN } from '@/core/navigation/screens';

import { RowTable } from '../../shared/rows/RowTable';
import { columnsOf } from '../table/columns';
import type { TableRow } from '../table/params';
import { type FieldWithValue, storedValueOf } from './getValue';

/** What the screen that shows one row is opened with. */
export type ViewTableParams = { item: FieldWithValue; dataInit: TableRow };

/** The rows that were declared for a table field; each opens on a screen of its own. */
export function ItemTable({ data, isLast }: { data: FieldWithValue; isLast?: boolean }) {
  const stored = storedValueOf(data);
  const rows = Array.isArray(stored) ? (stored as TableRow[]) : [];
  const open = (dataInit: TableRow) => pushScreenOnce(APP_SCREEN.VIEWTABLE, { item: data, dataInit });
  return (
    <ItemLabel
      multiLine
      numberOfLines={10}
      label={data.ten}
      isLast={isLast}
      value={rows.length ? <RowTable rows={rows} columns={columnsOf(data, 300)} onOpen={open} /> : null}
    />
  );
}
