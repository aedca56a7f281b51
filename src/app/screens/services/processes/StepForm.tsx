import { useState } from 'react';

import type { FormState } from '@/common/components/fields/formState';
import { SingleSelectForm } from '@/common/components/fields/SingleSelectForm';
import { StandIn } from '@/common/components/load/StandIn';
import { useLoad } from '@/common/components/load/useLoad';
import { NotLoaded } from '@/common/components/screen/NotLoaded';
import { choicesOf } from '@/core/constants/options';
import { translate } from '@/core/i18n/translate';
import { popupCancel } from '@/core/utils/interaction';
import { QuyTrinhDong } from '@/forms/quyTrinhDong/QuyTrinhDong';
import { needsRecord } from '@/forms/quyTrinhDong/useFieldValues';
import type { declarationOf } from '@/forms/quyTrinhDong/values';
import { recordIfAny } from '@/network/calls/answers';
import { getThongTinMacDinhDonHanhChinh } from '@/network/calls/processes';
import type { ProcessStep, ServiceRequest } from '@/network/records/processes';

import { picksUnit } from './steps';

type Props = {
  request: ServiceRequest;
  step: ProcessStep;
  /** Its fields, and what was declared on it before. */
  declaration: ReturnType<typeof declarationOf>;
  form: FormState;
  isSending: boolean;
  onSend: (values: Record<string, unknown>) => unknown;
};

/** The form of a step. It can be filled in even when what the gateway would fill in by itself can't be loaded. */
export function StepForm({ request, step, declaration, form, isSending, onSend }: Props) {
  const { quyTrinhId, quyTrinh } = request;
  const { maFormKhaiBao = '' } = step;
  const { fields, values } = declaration;
  const hasFields = fields.length > 0;
  const units = quyTrinh?.danhSachBoPhanXuLy;
  const defaults = useLoad(async () => {
    const record = hasFields ? await recordIfAny(getThongTinMacDinhDonHanhChinh(quyTrinhId, maFormKhaiBao)) : null;
    return record === null ? {} : record;
  }, [quyTrinhId, maFormKhaiBao, hasFields]);

  // Another try must not take away what somebody is filling in.
  const [isOpen, setIsOpen] = useState(false);
  if (!isOpen && !defaults.isLoading) setIsOpen(true);
  if (!isOpen) return <StandIn for={defaults} />;

  const send = (typed: Record<string, unknown>) => {
    if (defaults.data || !needsRecord(fields, typed)) return onSend(typed);
    const question = 'Chưa tải được thông tin điền sẵn. Vẫn gửi mà không có thông tin này?';
    // Read anew: what was missing may have come while the question was open.
    return popupCancel(translate('tavlo:Notice_t'), question, form.submit(onSend));
  };
  return (
    <>
      {defaults.hasFailed && <NotLoaded what="Thông tin điền sẵn" onRetry={defaults.reload} />}
      <QuyTrinhDong
        invisible
        control={form}
        formKhaiBao={fields}
        defaultValue={defaults.data}
        formData={values}
        titleButton={translate('tavlo:Declare')}
        isSending={isSending}
        onPress={form.submit(send)}
      >
        {picksUnit(step) && (
          <SingleSelectForm
            required
            control={form}
            name="boPhanId"
            label={translate('tavlo:Processing_unit')}
            placeholder={translate('tavlo:Select_processing_unit')}
            data={choicesOf(units, 'ten', 'ma')}
            // A step that was never sent may name an office too, but nobody has chosen that one.
            defaultValue={step.coKhaiBao ? units?.find(({ ma }) => ma === step.maBoPhanXuLy)?.ma : undefined}
          />
        )}
      </QuyTrinhDong>
    </>
  );
}
