import { useState } from 'react';

import type { ScreenProps } from '@/core/navigation/screens';
import { deepCloneObject } from '@/core/utils/records';

import { type CvTableRow, formThemMoi } from '../research/cvTables';
import { RowForm } from '../RowForm';
import type { SubFormParams } from '../subForm';

declare module '@/core/navigation/screens' {
  interface ScreenParams {
    THEMMOILYLICH: SubFormParams<CvTableRow>;
  }
}

/** Edits one row of a table of the scientific CV. */
export default function ThemMoiLyLich({ route }: ScreenProps<'THEMMOILYLICH'>) {
  const { id = '', item, ...params } = route.params;
  const { index } = params;
  const [elements] = useState(() => formThemMoi(id, item, index));
  // As the gateway keeps them: with dates as texts.
  const rowOf = (values: object): CvTableRow => deepCloneObject({ ...values, idType: id, ...(!!index && { index }) });
  return <RowForm {...params} elements={elements} rowOf={rowOf} />;
}
