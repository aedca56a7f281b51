import type { FormElement, FormElementOption } from './formElement';

/** What the screens on which a table's rows are filled in are opened with. */
export type SubFormParams<Row> = {
  /** Gets the finished row, and its place unless it is new. */
  onAddItem: (row: Row, index?: number) => void;
  index?: number;
  /** The row can only be read. */
  disabled?: boolean;
  /** The row as it is, where rows aren't lists of elements. */
  item?: Row;
  /** The row's form, or the roles that a member can have. */
  relatedElement?: FormElement[] | FormElementOption[];
  /** The kind of the table. */
  id?: string;
};
