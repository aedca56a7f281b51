import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { TabbarLong } from '@/common/components/tabs/TabbarLong';
import type { OptionItem } from '@/core/constants/options';
import { translate } from '@/core/i18n/translate';
import type { ScreenProps } from '@/core/navigation/screens';
import type { ActivityPlan } from '@/network/records/workPlans';

import { ChiTietKeHoach } from './ChiTietKeHoach';
import { DuToanKinhPhi } from './DuToanKinhPhi';
import { ThongTinKeHoachChuyenMon } from './ThongTinKeHoachChuyenMon';

declare module '@/core/navigation/screens' {
  interface ScreenParams {
    /** `listDot` names the rounds, where they are known. */
    CHITIETKEHOACHHOATDONG: { item: ActivityPlan; listDot: readonly OptionItem[] };
  }
}

/** How a unit carries out an entry of the year's plan. */
export default function ChiTietKeHoachHoatDong({ route: { params } }: ScreenProps<'CHITIETKEHOACHHOATDONG'>) {
  const { item, listDot } = params;
  // An empty list of sources says that the plan costs nothing. A missing one says nothing.
  const isFree = item.keHoachNam?.maNguonKinhPhi?.length === 0;
  return (
    <ScreenFrame title={translate('tavlo:Activity_plan')}>
      <TabbarLong
        tabs={[
          {
            title: 'Thông tin kế hoạch chuyên môn',
            page: <ThongTinKeHoachChuyenMon item={item} listDot={listDot} />,
          },
          { title: 'Chi tiết kế hoạch', page: <ChiTietKeHoach item={item} /> },
          ...(isFree ? [] : [{ title: 'Dự toán kinh phí', page: <DuToanKinhPhi item={item} /> }]),
        ]}
      />
    </ScreenFrame>
  );
}
