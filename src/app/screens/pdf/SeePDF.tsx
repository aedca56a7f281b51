import type { ScreenProps } from '@/core/navigation/screens';
import { EndRoom } from '@/common/components/screen/EndRoom';
import { ItemTrong } from '@/common/components/screen/ItemTrong';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { translate } from '@/core/i18n/translate';
import { PdfView } from '@/platform/PdfView';

declare module '@/core/navigation/screens' {
  interface ScreenParams {
    SEEPDF: { content: { title?: string; sourcePDF?: string } };
  }
}

/** Shows one PDF document. */
export default function SeePDF({ route }: ScreenProps<'SEEPDF'>) {
  const { title = '', sourcePDF = '' } = route.params.content;
  return (
    <ScreenFrame title={title}>
      {sourcePDF ? <PdfView address={sourcePDF} failedText={translate('tavlo:Cannot_open_file')} /> : <ItemTrong />}
      <EndRoom />
    </ScreenFrame>
  );
}
