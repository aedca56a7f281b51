import { ButtonAdd } from '@/common/components/buttons/ButtonAdd';
import type { FieldFrameProps } from '@/common/components/fields/FieldFrame';
import { pushScreenOnce } from '@/core/navigation/navigation';
import { APP_SCREEN } from '@/core/navigation/screens';
import type { FormFieldConfig } from '@/network/records/forms';

import { RowTable } from '../../shared/rows/RowTable';
import { useRowList } from '../../shared/rows/useRowList';
import type { TableRow } from './params';
import { columnsOf } from './columns';

type Props = Pick<FieldFrameProps, 'label' | 'required' | 'error'> & {
  /** Its columns are fields themselves. */
  item: FormFieldConfig;
  defaultValue?: unknown;
  onChange: (rows: TableRow[]) => void;
};

/** A field that holds rows, each filled in on a screen of its own. */
export function TableQuyTrinh({ item, defaultValue, onChange, ...frame }: Props) {
  const { rows, save, remove } = useRowList<TableRow>(defaultValue, onChange);
  // A column may be a table itself, so one row screen can lie over another.
  const open = (dataInit?: TableRow, index?: number) =>
    pushScreenOnce(APP_SCREEN.ADDTABLE, { item, getData: save, delItem: remove, dataInit, index });

  return (
    <RowTable
      {...frame}
      action={<ButtonAdd onAdd={() => open()} />}
      rows={rows}
      columns={columnsOf(item)}
      onOpen={open}
    />
  );
}
