/*
 * Gives each value of EQuaTrinhDaoTaoBoiDuong a tab, in the order of that table. The value is both
 * the tab's title and the type that picks the calls, so changing its text changes both.
 */
import { TabbarCustome } from '@/common/components/tabs/TabbarCustome';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { EQuaTrinhDaoTaoBoiDuong } from '@/core/constants/personnel';
import { translate } from '@/core/i18n/translate';

import { DanhSachQuaTrinhCuDi } from './DanhSachQuaTrinhCuDi';

/** Trainings on which the person was sent, and those of their own choice. */
export default function QuaTrinhCuDiDTBD() {
  return (
    <ScreenFrame title={translate('tavlo:Process_sending_for_training')}>
      <TabbarCustome
        tabs={Object.values(EQuaTrinhDaoTaoBoiDuong).map((type) => ({
          title: type,
          page: <DanhSachQuaTrinhCuDi type={type} />,
        }))}
      />
    </ScreenFrame>
  );
}
