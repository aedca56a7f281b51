/*
 * Shows the form of one piece of evidence and has `RowForm` turn its values into a row through
 * `evidenceOf`.
 */
import { useState } from 'react';

import type { ScreenProps } from '@/core/navigation/screens';

import { evidenceOf, type EvidenceRow, formMinhChung } from '../research/evidence';
import { RowForm } from '../RowForm';
import type { SubFormParams } from '../subForm';

declare module '@/core/navigation/screens' {
  interface ScreenParams {
    THEMMOIMC: SubFormParams<EvidenceRow>;
  }
}

/** Edits a piece of evidence. */
export default function ThemMoiMinhChung({ route }: ScreenProps<'THEMMOIMC'>) {
  const { item, ...params } = route.params;
  // Built once, so that later renders keep the same elements.
  const [elements] = useState(() => formMinhChung(item));
  return <RowForm {...params} elements={elements} rowOf={evidenceOf} />;
}
