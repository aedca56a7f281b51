/*
 * Rebuilds the form of a table row from the elements in `relatedElement`, and turns the values
 * back into such a list on saving.
 */
import { useState } from 'react';

import type { ScreenProps } from '@/core/navigation/screens';

import type { FormElement } from '../formElement';
import { RowForm } from '../RowForm';
import type { SubFormParams } from '../subForm';
import { filledIn, formOfRow } from '../table/rowValues';
import type { TableRow } from '../table/Table';

declare module '@/core/navigation/screens' {
  interface ScreenParams {
    THEMMOITABLE: SubFormParams<TableRow>;
  }
}

/** Edits one row of a table. */
export default function ThemMoiTable({ route }: ScreenProps<'THEMMOITABLE'>) {
  const { relatedElement = [], ...params } = route.params;
  // `start` carries the values of sub-form elements, which `formOfRow` takes out of `elements`.
  const [form] = useState(() => formOfRow(relatedElement as FormElement[]));
  return <RowForm {...params} {...form} rowOf={(values) => filledIn(form.elements, values)} />;
}
