import { useState } from 'react';

import { evidenceOf, type EvidenceRow, formMinhChung } from '../research/evidence';
import { RowForm } from '../RowForm';
import type { SubFormParams } from '../subForm';

/** Edits a piece of evidence. */
export default function ThemMoiMinhChung({ route }: { route: { params: SubFormParams<EvidenceRow> } }) {
  const { item, ...params } = route.params;
  const [elements] = useState(() => formMinhChung(item));
  return <RowForm {...params} elements={elements} rowOf={evidenceOf} />;
}
