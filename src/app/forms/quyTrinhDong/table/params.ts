import type { FormFieldConfig } from '@/network/records/forms';

/** The values of one row, by the columns' codes. */
export type TableRow = Record<string, unknown>;

/** What the screen that edits a row is opened with. */
export type AddTableParams = {
  item: FormFieldConfig;
  /** Gets the finished row, and its place unless it is new. */
  getData: (row: TableRow, index?: number) => void;
  delItem: (index: number) => void;
  dataInit?: TableRow;
  index?: number;
};
