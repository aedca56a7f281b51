import { type FormState, useField } from '@/common/components/fields/formState';
import { translate } from '@/core/i18n/translate';
import type { SurveyQuestion } from '@/network/records/surveys';

import { isAnswered, type SurveyValue } from '../surveyAnswers';

export type QuestionProps = {
  data: SurveyQuestion;
  /** Its place in the block, from 0. */
  index: number;
  control: FormState;
  /** The answer can only be read. */
  disabled?: boolean;
};

type Asked = Pick<QuestionProps, 'control' | 'disabled'> & {
  data: Pick<SurveyQuestion, '_id' | 'batBuoc'>;
  idHang?: string;
};

/** Binds a question, or one row of a grid, to its form. */
export function useAnswer({ control, data: { _id: idCauHoi, batBuoc }, idHang, disabled }: Asked) {
  const { value, error, onChange } = useField<SurveyValue>(control, idHang ?? idCauHoi, (answer) =>
    batBuoc && !(answer && isAnswered(answer)) ? translate('tavlo:Required') : undefined,
  );
  const answer: Partial<SurveyValue> = value ?? {};
  const give = (given: Omit<SurveyValue, 'idCauHoi' | 'idHang'>) => {
    if (!disabled) onChange({ idCauHoi, ...(idHang && { idHang }), ...given });
  };
  return { answer, error, give };
}
