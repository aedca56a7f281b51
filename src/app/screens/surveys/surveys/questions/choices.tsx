import { useState } from 'react';

import { translate } from '@/core/i18n/translate';
import type { SurveyChoice } from '@/network/records/surveys';
import { CheckboxGroup } from '@/platform/kit/Checkbox';
import { RadioGroup } from '@/platform/kit/Radio';
import type { Choice } from '@/platform/kit/Select';

import { numbersOf } from '../surveyAnswers';
import { QuestionFrame } from './QuestionFrame';
import { AnswerText } from './texts';
import { type QuestionProps, useAnswer } from './useAnswer';

export const optionsOf = (choices?: SurveyChoice[]) =>
  (choices ?? []).map(({ _id, noiDung }) => ({ label: noiDung ?? '', value: _id }));

/** The options of a question. Where it can only be read, those that weren't chosen are greyed out. */
export const readable = <Value,>(
  options: Choice<Value>[],
  disabled = false,
  chosen: (Value | null | undefined)[] = [],
) => (disabled ? options.map((option) => ({ ...option, isDisabled: !chosen.includes(option.value) })) : options);

const OTHER = 'other';

export function SingleChoice(props: QuestionProps) {
  const { data, index, disabled } = props;
  const { answer, error, give } = useAnswer(props);
  // Whether "other" is chosen. The answer only tells once a text was typed for it.
  const [isOther, setIsOther] = useState(!!answer.traLoiKhac);
  const chosen = isOther ? OTHER : answer.listLuaChon?.[0];
  const options = optionsOf(data.luaChon);
  if (data.cauTraLoiKhac) options.push({ label: translate('tavlo:Other'), value: OTHER });
  const choose = (value: string) => {
    // Pressing "other" a second time must not empty the text that was typed for it.
    if (value === chosen) return;
    setIsOther(value === OTHER);
    give({ listLuaChon: value === OTHER ? [] : [value], listLuaChonBang: [], traLoiKhac: '' });
  };
  return (
    <QuestionFrame data={data} index={index} error={error}>
      <RadioGroup choices={readable(options, disabled, [chosen])} value={chosen} onChange={choose} />
      {isOther && (
        <AnswerText
          isLong
          label={translate('tavlo:Other')}
          text={answer.traLoiKhac}
          disabled={disabled}
          onChange={(traLoiKhac) => give({ listLuaChon: [], listLuaChonBang: [], traLoiKhac })}
        />
      )}
    </QuestionFrame>
  );
}

export function MultipleChoice(props: QuestionProps) {
  const { data, index, disabled } = props;
  const { answer, error, give } = useAnswer(props);
  return (
    <QuestionFrame data={data} index={index} error={error}>
      <CheckboxGroup
        choices={readable(optionsOf(data.luaChon), disabled, answer.listLuaChon)}
        values={answer.listLuaChon ?? []}
        onChange={(listLuaChon) => give({ listLuaChon })}
      />
    </QuestionFrame>
  );
}

export function NumbericRange(props: QuestionProps) {
  const { data, index, disabled } = props;
  const numbers = numbersOf(data).map((value) => ({ label: String(value), value }));
  // A range without bounds has no numbers to choose from, so no answer can be required.
  const asked = { ...data, batBuoc: data.batBuoc && numbers.length > 0 };
  const { answer, error, give } = useAnswer({ ...props, data: asked });
  return (
    <QuestionFrame data={asked} index={index} error={error}>
      <RadioGroup
        inRow
        choices={readable(numbers, disabled, [answer.luaChonTuyenTinh])}
        value={answer.luaChonTuyenTinh ?? undefined}
        style={{ flexWrap: 'wrap' }}
        onChange={(luaChonTuyenTinh) => give({ luaChonTuyenTinh })}
      />
    </QuestionFrame>
  );
}
