import { useState } from 'react';

import { SingleSelect } from '@/common/components/fields/SingleSelect';
import { Loaded } from '@/common/components/load/Loaded';
import type { Load } from '@/common/components/load/useLoad';
import { ModalCustome } from '@/common/components/modal/ModalCustome';
import { BaseButtonNB } from '@/core/button/BaseButtonNB';
import { choicesOf } from '@/core/constants/options';
import { translate } from '@/core/i18n/translate';
import { showToastError } from '@/core/utils/interaction';
import type { SurveyForm } from '@/network/records/surveys';

type Props = {
  forms: Load<SurveyForm[]>;
  isVisible: boolean;
  closeButton: () => void;
  onContinue: (form: SurveyForm) => void;
};

/** Asks on which form the evaluation is to be written. */
export const ModalBieuMau = ({ forms, isVisible, closeButton, onContinue }: Props) => (
  <ModalCustome isVisible={isVisible} closeButton={closeButton}>
    <Loaded of={forms} isEmpty={() => false}>
      {(loaded) => <FormChoice forms={loaded} onContinue={onContinue} />}
    </Loaded>
  </ModalCustome>
);

type ChoiceProps = Pick<Props, 'onContinue'> & { forms: SurveyForm[] };

/** Starts with the first form each time that the modal opens. */
function FormChoice({ forms, onContinue }: ChoiceProps) {
  const [chosen, choose] = useState(forms[0]?._id);
  const form = forms.find(({ _id }) => _id === chosen);
  return (
    <>
      <SingleSelect
        label="Biểu mẫu đánh giá"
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
