import { useState } from 'react';

import type { FormElement } from '../formElement';
import { RowForm } from '../RowForm';
import type { SubFormParams } from '../subForm';
import { filledIn, formOfRow } from '../table/rowValues';
import type { TableRow } from '../table/Table';

/** Edits one row of a table. */
export default function ThemMoiTable({ route }: { route: { params: SubFormParams<TableRow> } }) {
  const { relatedElement = [], ...params } = route.params;
  const [form] = useState(() => formOfRow(relatedElement as FormElement[]));
  return <RowForm {...params} {...form} rowOf={(values) => filledIn(form.elements, values)} />;
}
