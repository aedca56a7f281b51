import { useMemo } from 'react';

import type { FormState } from '@/common/components/fields/formState';
import { SingleSelectForm } from '@/common/components/fields/SingleSelectForm';
import { Loaded } from '@/common/components/load/Loaded';
import { useLoad } from '@/common/components/load/useLoad';
import { useSaveForm } from '@/common/components/save/useSaveForm';
import { MixPanelEvent, trackEvent } from '@/core/analytics/analytics';
import { BaseButtonNB } from '@/core/button/BaseButtonNB';
import { choicesOf } from '@/core/constants/options';
import { EDoiTuongDieuPhoi } from '@/core/constants/services';
import { translate } from '@/core/i18n/translate';
import { CallRatingApp } from '@/core/utils/appPages';
import { popupOk } from '@/core/utils/interaction';
import { WIDTH } from '@/core/utils/sizing';
import { QuyTrinhDong } from '@/forms/quyTrinhDong/QuyTrinhDong';
import { declarationOf, declaredWithDates, filesOf, withAddresses } from '@/forms/quyTrinhDong/values';
import { recordOf } from '@/network/calls/answers';
import { getThongTinMacDinhDonHanhChinh, updateQuyTrinh, validateQuyTrinh } from '@/network/calls/processes';
import type { ProcessStep, ServiceRequest } from '@/network/records/processes';

type Props = { request: ServiceRequest; step: ProcessStep; form: FormState; onSent: () => void };

/** The form of a step, filled with what was declared on it before. */
export function StepForm({ request, step, form, onSent }: Props) {
  const { _id, quyTrinhId, quyTrinh } = request;
  const { fields, values } = useMemo(() => declarationOf(request, step), [request, step]);
  const defaults = useLoad(async () => {
    const record = await recordOf(getThongTinMacDinhDonHanhChinh(quyTrinhId, step.maFormKhaiBao ?? ''));
    return record === null ? {} : record;
  });
  const picksUnit = step.doiTuongDieuPhoi === EDoiTuongDieuPhoi.NGUOI_CU_THE;

  const { save, isSaving } = useSaveForm({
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
        ...(picksUnit && { maBoPhanXuLy: String(info.boPhanId) }),
        thongTinKhaiBao: declaredWithDates(fields, withAddresses(info, uploaded)),
      }),
    onSaved: () => {
      trackEvent(MixPanelEvent.SU_DUNG_DICH_VU_HANH_CHINH);
      onSent();
      // Once the screen has gone and the message was read.
      setTimeout(CallRatingApp, 1500);
    },
  });

  return (
    <Loaded of={defaults} isEmpty={() => false}>
      {(defaultValue) => (
        <QuyTrinhDong invisible control={form} formKhaiBao={fields} defaultValue={defaultValue} formData={values}>
          {picksUnit && (
            <SingleSelectForm
              required
              control={form}
              name="boPhanId"
              label={translate('tavlo:Processing_unit')}
              placeholder={translate('tavlo:Select_processing_unit')}
              data={choicesOf(quyTrinh?.danhSachBoPhanXuLy, 'ten', 'ma')}
            />
          )}
          <BaseButtonNB
            width={WIDTH(140)}
            title={translate('tavlo:Declare')}
            isLoading={isSaving}
            isLoadingText={translate('tavlo:Sending')}
            onPress={form.submit(save)}
          />
        </QuyTrinhDong>
      )}
    </Loaded>
  );
}
