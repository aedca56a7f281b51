import { useSaveForm } from '@/common/components/save/useSaveForm';
import { MixPanelEvent, trackEvent } from '@/core/analytics/analytics';
import { translate } from '@/core/i18n/translate';
import { CallRatingApp } from '@/core/utils/appPages';
import { popupOk } from '@/core/utils/interaction';
import { declaredWithDates, filesOf, withAddresses } from '@/forms/quyTrinhDong/values';
import { recordOf } from '@/network/calls/answers';
import { updateQuyTrinh, validateQuyTrinh } from '@/network/calls/processes';
import type { FormFieldConfig } from '@/network/records/forms';
import type { ProcessStep, ServiceRequest } from '@/network/records/processes';

import { picksUnit } from './steps';

type Options = { request: ServiceRequest; step: ProcessStep; fields: FormFieldConfig[]; onSent: () => void };

/** Sends what was filled in on a step, once the gateway finds nothing wrong with it. */
export const useSendStep = ({ request: { _id, quyTrinhId }, step, fields, onSent }: Options) =>
  useSaveForm({
    check: async (info: Record<string, unknown>) => {
      if (!step.cauHinhValidateDon?.isValidate) return true;
      const verdict = await recordOf(validateQuyTrinh({ info, maBuoc: step.ma, quyTrinhId }));
      if (verdict?.allowed) return true;
      const unknown = verdict === undefined && translate('tavlo:Da_co_loi_xay_ra');
      popupOk(translate('tavlo:Notice_t'), unknown || verdict?.reason || translate('tavlo:Don_khong_hop_le'));
      return false;
    },
    files: (info) => filesOf(fields, info),
    send: (info, uploaded) =>
      updateQuyTrinh(_id, step.ma, {
        ...(picksUnit(step) && { maBoPhanXuLy: String(info.boPhanId) }),
        thongTinKhaiBao: declaredWithDates(fields, withAddresses(info, uploaded)),
      }),
    refresh: onSent,
    onSaved: () => {
      trackEvent(MixPanelEvent.SU_DUNG_DICH_VU_HANH_CHINH);
      // Once the screen has gone and the message was read.
      setTimeout(CallRatingApp, 1500);
    },
  });
