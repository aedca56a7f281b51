import { DVMC_TYPE } from '@/core/constants/formFields';
import { pushScreenOnce } from '@/core/navigation/navigation';
import { APP_SCREEN } from '@/core/navigation/screens';

import type { FormElement } from '../formElement';
import { formChuongSach } from '../research/chapters';
import type { MemberRow } from '../research/members';
import { useSibling, type WidgetProps } from '../widgetProps';
import { cellText } from './cellText';
import { ElementTable } from './ElementTable';

/** A row is its form, with the values that were filled in. */
export type TableRow = FormElement[];

/** Rows of which each is a small form of its own. */
export const Table = (field: WidgetProps) => (
  <FormRows field={field} rowForm={(field.element.relatedElement ?? []) as FormElement[]} />
);

/** The chapters of a book. Their authors are chosen from the members that the form lists. */
export function ChapterTable(field: WidgetProps) {
  const members = useSibling(field, ({ type }) => type === DVMC_TYPE.TABLE_NHAN_SU) as MemberRow[] | undefined;
  return <FormRows field={field} rowForm={formChuongSach(members ?? [])} />;
}

/** The first two elements of a row show in the table. */
function FormRows({ field, rowForm }: { field: WidgetProps; rowForm: FormElement[] }) {
  const columns = rowForm.slice(0, 2).map(({ _id, label }) => ({
    title: label,
    cell: (row: TableRow) => cellText(row.find((element) => element._id === _id)),
  }));
  return (
    <ElementTable<TableRow>
      field={field}
      columns={columns}
      openRow={(params) => pushScreenOnce(APP_SCREEN.THEMMOITABLE, params)}
      paramsOf={(relatedElement = rowForm) => ({ relatedElement })}
    />
  );
}
