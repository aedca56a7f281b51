/*
 * Shows the details of one entry of the year's plan in a modal. The caller owns the entry and the
 * open state: passing data opens the modal, and closeButton has to clear it. detailsOf turns the
 * entry into rows, and a last row leads on to the activity plans if the caller says that there are
 * some.
 */
import { ModalCustome } from '@/common/components/modal/ModalCustome';
import { type LabelRow, LabelRows } from '@/common/components/rows/LabelRows';
import type { OptionItem } from '@/core/constants/options';
import { translate } from '@/core/i18n/translate';
import { navigateScreen } from '@/core/navigation/navigation';
import { APP_SCREEN } from '@/core/navigation/screens';
import type { AnnualPlan } from '@/network/records/workPlans';

import { monthsOf } from './annualPlan';
import { listed } from './listed';

type Props = {
  /** The modal is open while there is one. */
  data?: AnnualPlan;
  /** Plans of the person's own unit carry it out. */
  hasPlans: boolean;
  /** The round in which it stands. */
  idDot?: string;
  /** Names the rounds. */
  listDot: readonly OptionItem[];
  /**
   * Has to take data away, since the modal keeps no open state of its own.
   */
  closeButton: () => void;
};

/** An entry of the year's plan, with the way to the plans that carry it out. */
export const ModalThongTinKeHoachNam = ({ data, hasPlans, idDot, listDot, closeButton }: Props) => (
  <ModalCustome isVisible={!!data} closeButton={closeButton} title="Thông tin kế hoạch">
    {data && (
      <LabelRows
        missing={translate('tavlo:Chua_cap_nhat')}
        rows={[
          ...detailsOf(data),
          hasPlans && {
            label: 'Danh sách kế hoạch hoạt động',
            value: 'Xem chi tiết',
            // The modal is not closed here, so the caller's entry stays set while the next screen
            // opens.
            onPress: () => navigateScreen(APP_SCREEN.DSKEHOACHHOATDONG, { id: idDot, listDot, item: data }),
          },
        ]}
      />
    )}
  </ModalCustome>
);

/**
 * Values may be undefined. They are passed on as they are, and the text for missing ones is given
 * to LabelRows.
 */
function detailsOf(plan: AnnualPlan): LabelRow[] {
  return [
    { label: 'Mã hoạt dộng', value: plan.maHoatDong },
    { label: 'Tên lĩnh vực chung', value: plan.linhVucChung?.ten },
    { label: 'Tên lĩnh vực chi tiết', value: plan.linhVucChiTiet?.ten },
    { label: translate('tavlo:time'), value: monthsOf(plan) },
    { label: 'Đơn vị đầu mối', value: plan.donViDauMoi?.tenDonVi },
    { label: 'Đơn vị phối hợp', value: bulleted(plan.donViPhoiHop?.map(({ tenDonVi }) => tenDonVi)), multiLine: true },
    { label: 'Nguồn kinh phí', value: listed(plan.nguonKinhPhi?.map(({ ten }) => ten)), multiLine: true },
    { label: 'Yêu cầu chi tiết', value: bulleted(plan.danhSachYeuCau?.map(({ noiDung }) => noiDung)), multiLine: true },
  ];
}

/**
 * Puts each text on its own line, as in "- A" above "- B". A missing list gives an empty text,
 * while a missing item keeps its bare dash.
 */
const bulleted = (texts: (string | undefined)[] = []) => texts.map((text) => `- ${text ?? ''}`).join('\n');
