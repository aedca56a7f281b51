/*
 * Shows a declared piece of evidence read-only, or opens the form to declare a new one, depending
 * on the `disable` route parameter.
 */
import { PageScroll } from '@/common/components/screen/PageScroll';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import type { ScreenProps } from '@/core/navigation/screens';
import type { EvidenceDeclaration } from '@/network/records/conductScores';

import { DeclaredEvidence } from './DeclaredEvidence';
import { EvidenceForm, type NewEvidenceParams } from './EvidenceForm';

declare module '@/core/navigation/screens' {
  interface ScreenParams {
    /**
     * The literal `true` lets the test of `disable` narrow the union, so one branch can read
     * `item` and the other can spread its parameters into the form.
     */
    THEMMOIMINHCHUNG: NewEvidenceParams | { item: EvidenceDeclaration; disable: true };
  }
}

/** Declares a piece of evidence, or shows one that was declared. */
export default function ThemMoiMinhChungRenLuyen({ route: { params } }: ScreenProps<'THEMMOIMINHCHUNG'>) {
  return params.disable ? (
    <ScreenFrame title="Chi tiết minh chứng">
      <PageScroll>
        <DeclaredEvidence declaration={params.item} />
      </PageScroll>
    </ScreenFrame>
  ) : (
    <EvidenceForm {...params} />
  );
}
