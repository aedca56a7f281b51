/*
 * Shows, for an activity plan, the entry of the year's plan behind it as rows on one card. Most
 * values come from that entry, while the name of the round is looked up in the list that the
 * caller hands over.
 */
import { Card } from '@/common/components/cards/Card';
import { LabelRows } from '@/common/components/rows/LabelRows';
import { PageScroll } from '@/common/components/screen/PageScroll';
import type { OptionItem } from '@/core/constants/options';
import { translate } from '@/core/i18n/translate';
import { tick } from '@/core/utils/text';
import type { ActivityPlan, AnnualPlan } from '@/network/records/workPlans';

import { listed } from './listed';

/**
 * The item holds just the id of its round, so listDot must contain that round for its name to
 * show; otherwise the row has no value.
 */
type Props = { item: ActivityPlan; listDot: readonly OptionItem[] };

/** The entry of the year's plan that is carried out. */
export function ThongTinKeHoachChuyenMon({ item, listDot }: Props) {
  // An empty object stands in for a missing entry, so that the rows below can be read without a
  // check and simply have no value.
  const plan: Partial<AnnualPlan> = item.keHoachNam ?? {};
  // Taken out because each is tested before use: month 3 gives "Tháng 3", while a missing month
  // stays undefined instead of becoming part of the text. In the same way, the words for the
  // attachment appear only together with a url to open.
  const { tuThang, denThang, url } = plan;
  return (
    <PageScroll>
      <Card>
        <LabelRows
          missing={translate('tavlo:Chua_cap_nhat')}
          rows={[
            { label: 'Đợt kế hoạch năm', value: listDot.find(({ value }) => value === item.dotKeHoachNamId)?.label },
            { label: 'Tên kế hoạch chuyên môn', value: plan.noiDung },
            { label: 'Mã hoạt động', value: plan.maHoatDong },
            { label: 'Lĩnh vực chung', value: plan.linhVucChung?.ten },
            { label: 'Lĩnh vực chi tiết', value: plan.linhVucChiTiet?.ten },
            { label: 'Bắt đầu', value: tuThang && `Tháng ${tuThang}` },
            { label: 'Kết thúc', value: denThang && `Tháng ${denThang}` },
            { label: 'Đơn vị đầu mối', value: plan.donViDauMoi?.tenDonVi },
            {
              label: 'Đơn vị phối hợp',
              value: listed(plan.donViPhoiHop?.map(({ tenDonVi }) => tenDonVi)),
              multiLine: true,
            },
            { label: 'Đơn vị khác', value: plan.donViPhoiHopKhac },
            { label: 'Nguồn kinh phí', value: listed(plan.nguonKinhPhi?.map(({ ten }) => ten)), multiLine: true },
            { label: 'Tệp đính kèm', value: url && 'Xem chi tiết', link: url },
            { label: 'Phòng kế toán duyệt', value: tick(plan.phongKeToanDuyet) },
            {
              label: 'Danh sách yêu cầu',
              value: plan.danhSachYeuCau?.map(({ noiDung = '' }, i) => `${i + 1}. ${noiDung}`).join('\n'),
              multiLine: true,
            },
          ]}
        />
      </Card>
    </PageScroll>
  );
}
