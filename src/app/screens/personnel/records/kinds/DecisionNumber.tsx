import { useEffect, useState } from 'react';

import { FIELD_GAP } from '@/common/components/fields/FieldFrame';
import { type FormState, useFormValue } from '@/common/components/fields/formState';
import { InputNBForm } from '@/common/components/fields/InputNBForm';
import { SingleSelectForm } from '@/common/components/fields/SingleSelectForm';
import { choicesOf } from '@/core/constants/options';
import { translate } from '@/core/i18n/translate';
import type { CommendationDecision } from '@/network/records/personnelCatalogues';
import { Box } from '@/platform/kit/Box';
import { Checkbox } from '@/platform/kit/Checkbox';

export const decisionWith = (number: unknown, decisions: readonly CommendationDecision[]) =>
  decisions.find(({ soQuyetDinh }) => soQuyetDinh && soQuyetDinh === number);

type Props = { form: FormState; decisions: readonly CommendationDecision[] };

/** The number of a decision, chosen among those that the university knows or typed. A known one fills in the rest. */
export function DecisionNumber({ form, decisions }: Props) {
  const number = useFormValue(form, 'soQuyetDinh');
  const decision = decisionWith(number, decisions);
  const [isListed, setIsListed] = useState(!number || !decisions.length || !!decision);

  useEffect(() => {
    if (!decision) return;
    const { coQuanQuyetDinh, ngayQuyetDinh, nguoiKy, ngayKy } = decision;
    form.fill({ coQuanQuyetDinh, ngayQuyetDinh, nguoiKy, ngayKy });
  }, [decision, form]);

  const field = { control: form, name: 'soQuyetDinh', label: translate('hoSoNhanSu:soQuyetDinh'), required: true };
  return (
    <>
      <Box marginBottom={FIELD_GAP}>
        <Checkbox isChecked={isListed} onChange={setIsListed}>
          {translate('hoSoNhanSu:Da_co_so_QD')}
        </Checkbox>
      </Box>
      {isListed ? (
        <SingleSelectForm {...field} data={choicesOf(decisions, 'soQuyetDinh', 'soQuyetDinh')} />
      ) : (
        <InputNBForm {...field} />
      )}
    </>
  );
}
