import { useRef, useState } from 'react';

import { FIELD_GAP } from '@/common/components/fields/FieldFrame';
import type { FormState } from '@/common/components/fields/formState';
import { InputNBForm } from '@/common/components/fields/InputNBForm';
import { SingleSelectForm } from '@/common/components/fields/SingleSelectForm';
import { choicesOf } from '@/core/constants/options';
import { translate } from '@/core/i18n/translate';
import { formatDate } from '@/core/utils/dateText';
import { withCode } from '@/core/utils/text';
import type { CommendationDecision } from '@/network/records/personnelCatalogues';
import { Box } from '@/platform/kit/Box';
import { Checkbox } from '@/platform/kit/Checkbox';

import { withId } from '../parts';

type Props = { form: FormState; decisions?: readonly CommendationDecision[]; emptyText?: string };

const ID = 'idQuyetDinhKhenThuong';
const NUMBER = 'soQuyetDinh';

/**
 * The number of the decision on an award: chosen from the university's list, or typed. A decision from the list also
 * fills in the fields below, once it is chosen or the field with its typed number is left. Until then they keep what the
 * record says.
 */
export function DecisionNumber({ form, decisions = [], emptyText }: Props) {
  const [isNew] = useState(() => !form.get(NUMBER));
  /** What somebody has decided here. Until then the record decides, also once a late list has its decision. */
  const [isTicked, setIsTicked] = useState<boolean>();
  const isListed = isTicked ?? (isNew || !!withId(decisions, form.get(ID)));
  /** The number and the decision's id from before somebody began to type. */
  const earlier = useRef<{ number: unknown; id: unknown }>(undefined);

  // Numbers start anew each year, so several decisions can have the same one.
  const having = (number: unknown) => decisions.filter(({ soQuyetDinh }) => soQuyetDinh && soQuyetDinh === number);

  const choose = (decision: CommendationDecision | undefined) => {
    if (!decision) return;
    const { _id, soQuyetDinh, coQuanQuyetDinh, ngayQuyetDinh, nguoiKy, ngayKy } = decision;
    form.set(ID, _id);
    form.fill({ soQuyetDinh, coQuanQuyetDinh, ngayQuyetDinh, nguoiKy, ngayKy });
  };
  const type = (number: string) => {
    setIsTicked(false);
    earlier.current ??= { number: form.get(NUMBER), id: form.get(ID) };
    form.set(NUMBER, number);
    form.set(ID, number === earlier.current.number ? earlier.current.id : null);
  };
  const matchTyped = () => {
    const number = form.get(NUMBER);
    const [decision, ...others] = having(number);
    if (earlier.current && earlier.current.number !== number && !others.length) choose(decision);
    earlier.current = undefined;
  };

  const field = { control: form, label: translate('hoSoNhanSu:soQuyetDinh'), required: true };
  const label = ({ soQuyetDinh, ngayQuyetDinh }: CommendationDecision) =>
    having(soQuyetDinh).length > 1 ? withCode(soQuyetDinh, formatDate(ngayQuyetDinh)) : (soQuyetDinh ?? '');
  return (
    <>
      <Box marginBottom={FIELD_GAP}>
        <Checkbox isChecked={isListed} onChange={setIsTicked}>
          {translate('hoSoNhanSu:Da_co_so_QD')}
        </Checkbox>
      </Box>
      {isListed ? (
        <SingleSelectForm
          {...field}
          name={ID}
          data={choicesOf(decisions, label, '_id')}
          emptyText={emptyText}
          onChangeValue={(id) => choose(withId(decisions, id))}
        />
      ) : (
        <InputNBForm {...field} name={NUMBER} onChangeValue={type} onBlur={matchTyped} />
      )}
    </>
  );
}
