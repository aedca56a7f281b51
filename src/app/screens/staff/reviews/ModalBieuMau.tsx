/*
 * Loads the forms that an evaluation can be written on, preselects one and hands the chosen form
 * to the caller. The list and the stored sheet are fetched together, and the choice appears only
 * once both have been looked at. From then on `FormChoice` holds the chosen id itself, and its
 * button turns the id back into a form.
 */
import { useState } from 'react';

import { FIELD_GAP } from '@/common/components/fields/FieldFrame';
import { SingleSelect } from '@/common/components/fields/SingleSelect';
import { Loaded } from '@/common/components/load/Loaded';
import { useLoad } from '@/common/components/load/useLoad';
import { usePerson } from '@/common/components/load/usePerson';
import { ModalCustome } from '@/common/components/modal/ModalCustome';
import { BaseButtonNB } from '@/core/button/BaseButtonNB';
import { choicesOf } from '@/core/constants/options';
import { translate } from '@/core/i18n/translate';
import { showToastError } from '@/core/utils/interaction';
import { HEIGHT } from '@/core/utils/sizing';
import { recordIfAny, rowsOf } from '@/network/calls/answers';
import { getDanhSachBieuMau, getDetailBieuMau } from '@/network/calls/staffReviews';
import type { StaffEvaluationRound } from '@/network/records/staffReviews';
import type { SurveyForm } from '@/network/records/surveys';
import { Heading } from '@/platform/kit/Text';

import { isBegun } from './evaluation';

type Props = {
  round: StaffEvaluationRound;
  closeButton: () => void;
  onContinue: (form: SurveyForm) => void;
};

/** Asks on which form the evaluation is to be written. */
export function ModalBieuMau({ round, closeButton, onContinue }: Props) {
  const { ssoId, ...person } = usePerson();
  const choice = useLoad(
    async () => {
      const [forms, sheet] = await Promise.all([
        rowsOf(getDanhSachBieuMau()),
        recordIfAny(getDetailBieuMau(ssoId, round._id), isBegun(round.trangThaiLam)),
      ]);
      // An undefined sheet stops the load just as a missing list does, because the form that was
      // begun would be unknown. A null sheet goes on and counts as nothing saved.
      if (!forms || sheet === undefined) return undefined;
      // On another form, the scores saved so far would seem lost, and the next save would replace them.
      const saved = sheet?.data?.find((one) => one.ssoId === ssoId);
      // With a sheet saved on the second form, `start` is the second. With none saved, or one on a
      // form that the list lacks, it is the first, and undefined if the list is empty.
      const begun = forms.find(({ _id }) => _id === saved?.idKhaoSat);
      return { forms, start: begun ?? forms[0] };
    },
    [round, ssoId],
    { after: person },
  );
  return (
    <ModalCustome isVisible closeButton={closeButton}>
      <Heading fontSize="xs" fontWeight="400" color="gray.500" style={{ marginBottom: HEIGHT(4) }}>
        {FORM}
      </Heading>
      <Loaded of={choice}>{(loaded) => <FormChoice {...loaded} onContinue={onContinue} />}</Loaded>
    </ModalCustome>
  );
}

/** Looks like the label of the field below, but names the modal, too. */
const FORM = 'Biểu mẫu đánh giá';

type ChoiceProps = Pick<Props, 'onContinue'> & { forms: SurveyForm[]; start?: SurveyForm };

function FormChoice({ forms, start, onContinue }: ChoiceProps) {
  // The start counts only at the first render, so this component has to be mounted after the load;
  // later only the user's choice changes the state.
  const [chosen, choose] = useState(start?._id);
  // Without a match the button shows a message instead of going on.
  const form = forms.find(({ _id }) => _id === chosen);
  return (
    <>
      <SingleSelect
        name={FORM}
        marginBottom={FIELD_GAP}
        placeholder="Chọn biểu mẫu đánh giá"
        data={choicesOf(forms, 'tieuDe', '_id')}
        defaultValue={chosen}
        onChangeValue={choose}
      />
      <BaseButtonNB
        title={translate('tavlo:Continue')}
        onPress={() => (form ? onContinue(form) : showToastError('Vui lòng chọn biểu mẫu'))}
      />
    </>
  );
}
