import { FlatlistItem } from '@/common/components/menu/FlatlistItem';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { translate } from '@/core/i18n/translate';

/** What there is to see of the university's buildings and things. */
export default function CoSoVatChat() {
  return (
    <ScreenFrame title={translate('tavlo:Infrastructure')}>
      <FlatlistItem data={[{ title: translate('tavlo:Assets_and_supplies') }]} />
    </ScreenFrame>
  );
}
