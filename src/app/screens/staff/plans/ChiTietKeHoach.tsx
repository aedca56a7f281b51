import { Card } from '@/common/components/cards/Card';
import { LabelRows } from '@/common/components/rows/LabelRows';
import { PageScroll } from '@/common/components/screen/PageScroll';
import { translate } from '@/core/i18n/translate';
import { formatDate } from '@/core/utils/dateText';
import type { ActivityPlan } from '@/network/records/workPlans';
import { Heading } from '@/platform/kit/Text';

import { CardsWithDetails } from './CardsWithDetails';
import { listed } from './listed';

/** What a plan says, and the work that it consists of. */
export const ChiTietKeHoach = ({ item }: { item: ActivityPlan }) => (
  <PageScroll>
    <Card>
      <LabelRows
        missing={translate('tavlo:Chua_cap_nhat')}
        rows={[
          { label: 'Số kế hoạch', value: item.soKeHoachHoatDong },
          { label: 'Tên kế hoạch hoạt động', value: item.ten },
          { label: 'Mục đích yêu cầu', value: item.mucTieuYeuCau, typeHTML: true },
          { label: 'Thời gian, địa điểm, thành phần', value: item.thoiGianDiaDiemThanhPhan, typeHTML: true },
          { label: 'Phân công nhiệm vụ', value: item.phanCongNhiemVu, typeHTML: true },
        ]}
      />
    </Card>
    <Heading fontSize="md">Tổ chức các công việc cụ thể</Heading>
    <CardsWithDetails
      rows={item.danhSachCongViecCuThe ?? []}
      card={({ ten, thoiGianKetThuc, caNhanPhuTrach }) => ({
        title: ten,
        lines: [
          ['Thời gian hoàn thành', formatDate(thoiGianKetThuc)],
          ['Cá nhân phụ trách', caNhanPhuTrach?.ten],
        ],
      })}
      details={(task) => [
        { label: 'Tên công việc', value: task.ten, mutiline: true },
        { label: 'Cá nhân phụ trách', value: task.caNhanPhuTrach?.ten },
        { label: 'Đơn vị đầu mối', value: task.donViDauMoi?.tenDonVi },
        { label: 'Đơn vị phối hợp', value: listed(task.donViPhoiHop?.map(({ tenDonVi }) => tenDonVi)), mutiline: true },
        { label: 'Cá nhân phối hợp', value: listed(task.caNhanPhoiHop?.map(({ ten }) => ten)), mutiline: true },
        { label: 'Thời gian bắt đầu', value: formatDate(task.thoiGianBatDau) },
        { label: 'Thời gian kết thúc', value: formatDate(task.thoiGianKetThuc) },
        { label: 'Yêu cầu, kết quả chính cần đạt', value: task.yeuCauCanDat, mutiline: true },
      ]}
    />
  </PageScroll>
);
