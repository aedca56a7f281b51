import type { FormState } from '@/common/components/fields/formState';
import { SingleSelectForm } from '@/common/components/fields/SingleSelectForm';
import { Loaded } from '@/common/components/load/Loaded';
import { useLoad } from '@/common/components/load/useLoad';
import { choicesOf } from '@/core/constants/options';
import { translate } from '@/core/i18n/translate';
import { QuyTrinhDong } from '@/forms/quyTrinhDong/QuyTrinhDong';
import type { declarationOf } from '@/forms/quyTrinhDong/values';
import { recordOf } from '@/network/calls/answers';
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

/** The form of a step. */
export function StepForm({ request, step, declaration, form, isSending, onSend }: Props) {
  const { quyTrinhId, quyTrinh } = request;
  const { maFormKhaiBao = '' } = step;
  const units = quyTrinh?.danhSachBoPhanXuLy;
  const defaults = useLoad(async () => {
    const record = await recordOf(getThongTinMacDinhDonHanhChinh(quyTrinhId, maFormKhaiBao));
    return record === null ? {} : record;
  }, [quyTrinhId, maFormKhaiBao]);
  return (
    <Loaded of={defaults} isEmpty={() => false}>
      {(defaultValue) => (
        <QuyTrinhDong
          invisible
          control={form}
          formKhaiBao={declaration.fields}
          defaultValue={defaultValue}
          formData={declaration.values}
          titleButton={translate('tavlo:Declare')}
          isSending={isSending}
          onPress={form.submit(onSend)}
        >
          {picksUnit(step) && (
            <SingleSelectForm
              required
              control={form}
              name="boPhanId"
              label={translate('tavlo:Processing_unit')}
              placeholder={translate('tavlo:Select_processing_unit')}
              data={choicesOf(units, 'ten', 'ma')}
              defaultValue={units?.find(({ ma }) => ma === step.maBoPhanXuLy)?.ma}
            />
          )}
        </QuyTrinhDong>
      )}
    </Loaded>
  );
}
