import { FlatlistItem } from '@/common/components/menu/FlatlistItem';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { translate } from '@/core/i18n/translate';

/** The way to conduct scores and to the evidence for them. */
export default function DiemRenLuyen() {
  return (
    <ScreenFrame title={translate('tavlo:Diem_ren_luyen')}>
      <FlatlistItem data={[{ title: translate('tavlo:Khai_minh_chung') }, { title: translate('tavlo:Phieu_diem') }]} />
    </ScreenFrame>
  );
}
