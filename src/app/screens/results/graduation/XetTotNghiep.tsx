import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { TabbarCustome } from '@/common/components/tabs/TabbarCustome';
import { translate } from '@/core/i18n/translate';

import { DieuKienXetTN } from './DieuKienXetTN';
import { DotXetTotNghiep } from './DotXetTotNghiep';

/** What a student still needs for graduating, and the review that is under way. */
export default function XetTotNghiep() {
  return (
    <ScreenFrame title={translate('tavlo:Graduation')}>
      <TabbarCustome
        lazy={false}
        tabs={[
          { title: translate('tavlo:Dieu_kien_xet_TN'), page: <DieuKienXetTN /> },
          { title: translate('tavlo:Graduation'), page: <DotXetTotNghiep /> },
        ]}
      />
    </ScreenFrame>
  );
}
