/*
 * Shows the facts of a task as label and value rows in a section that folds. The rows are first
 * written as short pairs and turned into the objects that LabelRows takes when they are drawn.
 */
import { FoldedSection } from '@/common/components/rows/FoldedSection';
import { LabelRows } from '@/common/components/rows/LabelRows';
import { translate } from '@/core/i18n/translate';
import { formatDate } from '@/core/utils/dateText';
import type { PlanTask } from '@/network/records/workPlans';

import { listed } from './listed';

/** What a task is about, folded away above its review. */
export function ThongTinCongViec({ item }: { item: PlanTask }) {
  // The task hangs on an activity plan, which in turn hangs on an entry of the year's plan. Either
  // link may be missing, and the names are then undefined.
  const { ten, keHoachNam } = item.keHoachHoatDongNam ?? {};
  // The order here is the order on the screen. People and units are joined by listed, where a
  // nameless one shows as "--".
  const rows: [label: string, value?: string][] = [
    ['Mã hoạt động', keHoachNam?.maHoatDong],
    ['Tên hoạt động theo Kế hoạch năm', keHoachNam?.noiDung],
    ['Tên hoạt động thực tế', ten],
    ['Tên công việc', item.ten],
    ['Cá nhân phụ trách', item.caNhanPhuTrach?.ten],
    ['Đơn vị đầu mối', item.donViDauMoi?.tenDonVi],
    ['Đơn vị phối hợp', listed(item.donViPhoiHop?.map(({ tenDonVi }) => tenDonVi))],
    ['Cá nhân phối hợp', listed(item.caNhanPhoiHop?.map((person) => person.ten))],
    ['Thời gian bắt đầu', formatDate(item.thoiGianBatDau)],
    ['Thời gian kết thúc', formatDate(item.thoiGianKetThuc)],
    ['Yêu cầu, kết quả chính cần đạt', listed(item.thongTinYeuCauCanDat?.map(({ yeuCauCanDat }) => yeuCauCanDat))],
  ];
  return (
    <FoldedSection title={translate('tavlo:Work_info')}>
      <LabelRows missing="--" rows={rows.map(([label, value]) => ({ label, value }))} />
    </FoldedSection>
  );
}
