import { ModalCustome } from '@/common/components/modal/ModalCustome';
import { translate } from '@/core/i18n/translate';
import { navigateScreen } from '@/core/navigation/navigation';
import { APP_SCREEN } from '@/core/navigation/screens';
import type { AnnualPlan } from '@/network/records/workPlans';

import { type LabelRow, LabelRows } from '../LabelRows';
import { monthsOf } from './annualPlan';

type Props = {
  /** The modal is open while there is one. */
  data?: AnnualPlan;
  /** Plans of the person's own unit carry it out. */
  hasPlans: boolean;
  /** The round in which it stands. */
  idDot?: string;
  closeButton: () => void;
};

/** An entry of the year's plan, with the way to the plans that carry it out. */
export const ModalThongTinKeHoachNam = ({ data, hasPlans, idDot, closeButton }: Props) => (
  <ModalCustome isVisible={!!data} closeButton={closeButton} title="Thông tin kế hoạch">
    {data && (
      <LabelRows
        rows={[
          ...rowsOf(data),
          ...(hasPlans
            ? [
                {
                  label: 'Danh sách kế hoạch hoạt động',
                  value: 'Xem chi tiết',
                  onPress: () => navigateScreen(APP_SCREEN.DSKEHOACHHOATDONG, { id: idDot, item: data }),
                },
              ]
            : []),
        ]}
      />
    )}
  </ModalCustome>
);

function rowsOf(plan: AnnualPlan): LabelRow[] {
  const missing = translate('tavlo:Chua_cap_nhat');
  const listed = (texts: (string | undefined)[] = []) => texts.map((text) => `- ${text ?? ''}`).join('\n') || missing;
  return [
    { label: 'Mã hoạt dộng', value: plan.maHoatDong },
    { label: 'Tên lĩnh vực chung', value: plan.linhVucChung?.ten || missing },
    { label: 'Tên lĩnh vực chi tiết', value: plan.linhVucChiTiet?.ten || missing },
    { label: translate('tavlo:time'), value: monthsOf(plan) },
    { label: 'Đơn vị đầu mối', value: plan.donViDauMoi?.tenDonVi || missing },
    { label: 'Đơn vị phối hợp', value: listed(plan.donViPhoiHop?.map(({ tenDonVi }) => tenDonVi)), multiLine: true },
    { label: 'Nguồn kinh phí', value: plan.nguonKinhPhi?.map(({ ten }) => ten).join(', ') || missing, multiLine: true },
    { label: 'Yêu cầu chi tiết', value: listed(plan.danhSachYeuCau?.map(({ noiDung }) => noiDung)), multiLine: true },
  ];
}
