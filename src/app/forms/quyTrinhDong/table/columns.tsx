import type { Column } from '@/common/components/table/Table';
import type { FormFieldConfig } from '@/network/records/forms';

import { ItemTableQTD } from '../views/ItemTableQTD';
import type { TableRow } from './params';

/** What a table field shows of its rows. An empty list of visible columns stands for all of them. */
export function columnsOf({ danhSachCot = [], danhSachCotHienThi: shown }: FormFieldConfig, widthOfOnly = 150) {
  const columns = shown?.length === 0 ? danhSachCot : danhSachCot.filter(({ ma }) => shown?.includes(ma));
  return columns.map((column): Column<TableRow> => ({
    title: column.ten,
    width: columns.length === 1 ? widthOfOnly : 150,
    cell: (row) => <ItemTableQTD info={{ ...column, value: row[column.ma] }} />,
  }));
}
