import { ItemTrong } from '@/common/components/screen/ItemTrong';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { translate, type TextKey } from '@/core/i18n/translate';

/** Stands for a screen that isn't built yet: its title, and the way back. */
export const ComingSoon = ({ title }: { title: TextKey }) => (
  <ScreenFrame title={translate(title)}>
    <ItemTrong content="Chức năng này sắp ra mắt." />
  </ScreenFrame>
);
