/*
 * Shows the dormitory menu, which has one entry, for the registration, under the same translated
 * title that the registration screens carry.
 */
import { FlatlistItem } from '@/common/components/menu/FlatlistItem';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { translate } from '@/core/i18n/translate';

/** What students can do about the dormitory. */
export default function KyTucXa() {
  return (
    <ScreenFrame title={translate('tavlo:Dormitory')}>
      <FlatlistItem data={[{ title: translate('tavlo:Dorm_register') }]} />
    </ScreenFrame>
  );
}
