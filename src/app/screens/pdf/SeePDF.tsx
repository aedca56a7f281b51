/*
 * Shows the document of the route's parameters in a frame, or a placeholder when no address was
 * given. A single flag in `Document` decides between the PDF and the failure view: a failure sets
 * it, and a retry clears it.
 */
import { useState } from 'react';

import type { ScreenProps } from '@/core/navigation/screens';
import { EndRoom } from '@/common/components/screen/EndRoom';
import { FailedView } from '@/common/components/screen/FailedView';
import { ItemTrong } from '@/common/components/screen/ItemTrong';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { BaseButtonNB } from '@/core/button/BaseButtonNB';
import { openOutside, showLink } from '@/core/utils/showLink';
import { HEIGHT } from '@/core/utils/sizing';
import { PdfView } from '@/platform/PdfView';

declare module '@/core/navigation/screens' {
  interface ScreenParams {
    SEEPDF: { content: { title?: string; sourcePDF?: string } };
  }
}

/** Shows one PDF document. */
export default function SeePDF({ route }: ScreenProps<'SEEPDF'>) {
  // Both parts may be missing, but `content` itself must be there, or this line throws.
  const { title = '', sourcePDF = '' } = route.params.content;
  return (
    <ScreenFrame title={title}>
      {sourcePDF ? <Document address={sourcePDF} /> : <ItemTrong />}
      <EndRoom />
    </ScreenFrame>
  );
}

function Document({ address }: { address: string }) {
  const [hasFailed, setFailed] = useState(false);
  // The PDF view isn't mounted while the failure is shown, so a retry mounts a new one that starts
  // from its initial state.
  if (!hasFailed) {
    return <PdfView address={address} onFailed={() => setFailed(true)} onLinkPress={(link) => showLink(link)} />;
  }
  return (
    <>
      <FailedView text="Không mở được tệp này" onRetry={() => setFailed(false)} />
      {/* One with a password, say. */}
      <BaseButtonNB
        variant="outline"
        title="Mở bằng ứng dụng khác"
        marginTop={HEIGHT(12)}
        onPress={() => void openOutside(address)}
      />
    </>
  );
}
