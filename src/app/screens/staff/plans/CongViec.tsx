/*
 * Gives each of two roles a tab with its own task list, PHU_TRACH before PHOI_HOP. The role's
 * value is both the title of the tab and what the list filters by.
 */
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { TabbarCustome } from '@/common/components/tabs/TabbarCustome';
import { ECongViec } from '@/core/constants/personnel';
import { translate } from '@/core/i18n/translate';

import { DanhSachCongViec } from './DanhSachCongViec';

/** The tasks that concern a member of staff. */
export default function CongViec() {
  return (
    <ScreenFrame title={translate('tavlo:Personal_work')}>
      <TabbarCustome
        tabs={[ECongViec.PHU_TRACH, ECongViec.PHOI_HOP].map((role) => ({
          title: role,
          page: <DanhSachCongViec role={role} />,
        }))}
      />
    </ScreenFrame>
  );
}
