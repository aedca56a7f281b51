/*
 * Shows one list of the declaration as a table and opens the row screen to change it. The rows
 * come from the form field called name, and useRowList turns that field's value and onChange into
 * save and remove. Both travel to the row screen as callbacks, so an edit lands in this form and
 * not in a copy.
 */
import { useMemo } from 'react';

import { useField } from '@/common/components/fields/formState';
import { BoxHSNS } from '@/common/components/rows/BoxHSNS';
import { type Column, Table } from '@/common/components/table/Table';
import { navigateScreen } from '@/core/navigation/navigation';
import { APP_SCREEN } from '@/core/navigation/screens';
import { isNumber, numberText } from '@/core/utils/numbers';
import { useRowList } from '@/forms/shared/rows/useRowList';
import type { AssetRow } from '@/network/records/assetDeclarations';

import type { AssetTable } from './assetTables';
import type { TabProps } from './declaration';

/**
 * Taken off 343 before the rest is halved: (343 - 43) / 2 gives 150 for a column when there are at
 * most two.
 */
const NUMBERS = 43;

/** One kind of assets. Rows are added and edited on a screen of their own; the declaration's form keeps them. */
export function TableKeKhai({ title, name, table, form, isReadOnly }: AssetTable & TabProps) {
  const { value, onChange } = useField(form, name);
  const { rows, save, remove } = useRowList<AssetRow>(value, onChange);
  const columns = useMemo(() => columnsOf(table), [table]);
  // Without arguments this adds a row; the table passes the row and its index to edit one.
  const open = (itemSV?: AssetRow, indexSV?: number) => {
    const row = { itemSV, indexSV, onAddItem: save, handleDelete: remove };
    navigateScreen(APP_SCREEN.VIEWADDKEKHAI, { title, form: table, ...row });
  };
  return (
    <BoxHSNS title={title} visibleAdd={!isReadOnly} onPress={() => open()}>
      <Table columns={columns} rows={rows} onPress={isReadOnly ? undefined : open} />
    </BoxHSNS>
  );
}

/** Two columns share the width; more of them scroll. */
const columnsOf = (fields: AssetTable['table']): Column<AssetRow>[] =>
  fields.map(({ name, label, type }) => ({
    title: label,
    width: fields.length > 2 ? 130 : (343 - NUMBERS) / 2,
    cell: (row) => {
      // Null, an empty string and 0 all become undefined, so a zero amount leaves its cell blank.
      const value = (row[name] as string | number | undefined) || undefined;
      return value && isNumber(type) ? numberText(value, type) : value;
    },
  }));
