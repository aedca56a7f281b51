import { APP_SCREEN } from '@/core/navigation/screens';

import type { FormElement } from '../formElement';
import type { WidgetProps } from '../widgetProps';
import { cellText } from './cellText';
import { ElementTable } from './ElementTable';

/** A row is its form, with the values that were filled in. */
export type TableRow = FormElement[];

/** Rows of which each is a small form of its own. The first two elements of that form show here. */
export function Table({ rowForm, ...field }: WidgetProps & { rowForm: FormElement[] }) {
  const columns = rowForm.slice(0, 2).map(({ _id, label }) => ({
    title: label,
    cell: (row: TableRow) => cellText(row.find((element) => element._id === _id)),
  }));
  return (
    <ElementTable<TableRow>
      field={field}
      columns={columns}
      screen={APP_SCREEN.THEMMOITABLE}
      paramsOf={(relatedElement = rowForm) => ({ relatedElement })}
    />
  );
}
