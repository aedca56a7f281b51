import { useState } from 'react';

import { translate } from '@/core/i18n/translate';
import type { SurveyChoice } from '@/network/records/surveys';
import { CheckboxGroup } from '@/platform/kit/Checkbox';
import { RadioGroup } from '@/platform/kit/Radio';

import { QuestionFrame } from './QuestionFrame';
import { AnswerText } from './texts';
import { type QuestionProps, useAnswer } from './useAnswer';

export const optionsOf = (choices: SurveyChoice[] = []) =>
  choices.map(({ _id, noiDung = '' }) => ({ label: noiDung, value: _id }));

const OTHER = 'other';

export function SingleChoice(props: QuestionProps) {
  const { data, index, disabled } = props;
  const { answer, error, give } = useAnswer(props);
  // Before anything is typed, the answer doesn't tell.
  const [isOther, setIsOther] = useState(!!answer.traLoiKhac);
  const options = optionsOf(data.luaChon);
  const choose = (value: string) => {
    setIsOther(value === OTHER);
    give({ listLuaChon: value === OTHER ? [] : [value], listLuaChonBang: [], traLoiKhac: '' });
  };
  return (
    <QuestionFrame index={index} content={data.noiDungCauHoi} required={data.batBuoc} error={error}>
      <RadioGroup
        choices={data.cauTraLoiKhac ? [...options, { label: translate('tavlo:Other'), value: OTHER }] : options}
        value={isOther ? OTHER : answer.listLuaChon?.[0]}
        isDisabled={disabled}
        isInvalid={!!error}
        accessibilityLabel={data.noiDungCauHoi}
        onChange={choose}
      />
      {isOther && (
        <AnswerText
          isLong
          label={translate('tavlo:Other')}
          text={answer.traLoiKhac}
          disabled={disabled}
          isInvalid={!!error}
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
    <QuestionFrame index={index} content={data.noiDungCauHoi} required={data.batBuoc} error={error}>
      <CheckboxGroup
        choices={optionsOf(data.luaChon)}
        values={answer.listLuaChon ?? []}
        isDisabled={disabled}
        isInvalid={!!error}
        onChange={(listLuaChon) => give({ listLuaChon })}
      />
    </QuestionFrame>
  );
}

export function NumbericRange(props: QuestionProps) {
  const { data, index, disabled } = props;
  const { gioiHanDuoiTuyenTinh: from = NaN, gioiHanTrenTuyenTinh: to = NaN } = data;
  const numbers = Array.from({ length: to - from + 1 }, (_, i) => from + i);
  // Without its bounds a range offers nothing to answer with.
  const required = data.batBuoc && numbers.length > 0;
  const { answer, error, give } = useAnswer({ ...props, data: { ...data, batBuoc: required } });
  return (
    <QuestionFrame index={index} content={data.noiDungCauHoi} required={required} error={error}>
      <RadioGroup
        inRow
        choices={numbers.map((number) => ({ label: String(number), value: number }))}
        value={answer.luaChonTuyenTinh ?? undefined}
        isDisabled={disabled}
        isInvalid={!!error}
        accessibilityLabel={data.noiDungCauHoi}
        style={{ flexWrap: 'wrap' }}
        onChange={(luaChonTuyenTinh) => give({ luaChonTuyenTinh })}
      />
    </QuestionFrame>
  );
}
