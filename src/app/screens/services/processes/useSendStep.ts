import { useSaveForm } from '@/common/components/save/useSaveForm';
import { MixPanelEvent, trackEvent } from '@/core/analytics/analytics';
import { translate } from '@/core/i18n/translate';
import { CallRatingApp } from '@/core/utils/appPages';
import { popupOk } from '@/core/utils/interaction';
import { declarationOf, declaredWithDates, filesOf, withAddresses, withEdits } from '@/forms/quyTrinhDong/values';
import { recordOf } from '@/network/calls/answers';
import { getThongTinChinhSuaDonHanhChinh, updateQuyTrinh, validateQuyTrinh } from '@/network/calls/processes';
import type { ProcessStep, ServiceRequest } from '@/network/records/processes';

import { picksUnit } from './steps';

type Options = {
  request: ServiceRequest;
  step: ProcessStep;
  /** Its fields, and what was declared on it when it was opened. */
  declaration: ReturnType<typeof declarationOf>;
  onSent: () => void;
};

/** Sends what was filled in on a step, once the gateway finds nothing wrong with it. */
export function useSendStep({ request: { _id, quyTrinhId }, step, declaration: { fields, values }, onSent }: Options) {
  return useSaveForm({
    check: async (info: Record<string, unknown>) => {
      if (!step.cauHinhValidateDon?.isValidate) return true;
      const verdict = await recordOf(validateQuyTrinh({ info, maBuoc: step.ma, quyTrinhId }));
      if (verdict?.allowed) return true;
      const unknown = verdict === undefined && translate('tavlo:Da_co_loi_xay_ra');
      popupOk(translate('tavlo:Notice_t'), unknown || verdict?.reason || translate('tavlo:Don_khong_hop_le'));
      return false;
    },
    files: (info) => filesOf(fields, info),
    // A parent may have corrected it meanwhile, or the person on another device.
    stored: () => recordOf(getThongTinChinhSuaDonHanhChinh(_id)),
    send: (info, uploaded, stored) =>
      updateQuyTrinh(_id, step.ma, {
        ...(picksUnit(step) && { maBoPhanXuLy: String(info.boPhanId) }),
        thongTinKhaiBao: withEdits(fields, {
          stored: declarationOf(stored ?? {}, step, false).values,
          opened: values,
          filled: declaredWithDates(fields, withAddresses(info, uploaded)),
        }),
      }),
    refresh: onSent,
    onSaved: () => {
      trackEvent(MixPanelEvent.SU_DUNG_DICH_VU_HANH_CHINH);
      // Once the screen has gone and the message was read.
      setTimeout(CallRatingApp, 1500);
    },
  });
}
