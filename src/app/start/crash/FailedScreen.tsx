import { FailedView } from '@/common/components/screen/FailedView';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { translate } from '@/core/i18n/translate';

/** Stands for a screen that couldn't be drawn: the way back, and another try. */
export default function FailedScreen({ onRetry }: { onRetry: () => void }) {
  return (
    <ScreenFrame title={translate('tavlo:Notice_t')}>
      <FailedView onRetry={onRetry} />
    </ScreenFrame>
  );
}
