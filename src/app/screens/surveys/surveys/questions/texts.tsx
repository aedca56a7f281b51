/*
 * Holds the questions answered by typing or by files, and the text input that the "other" option
 * of a single choice uses too. Each question binds to the form through `useAnswer`, shows the
 * value it gets back and reports changes with `give`, so no component keeps a copy of its own.
 */
import { UploadFileV2 } from '@/common/components/fields/UploadFileV2';
import { FixedText, LengthNote } from '@/common/components/fields/InputNB';
import { translate } from '@/core/i18n/translate';
import { Input, TextArea } from '@/platform/kit/Input';

import { QuestionFrame } from './QuestionFrame';
import { type QuestionProps, useAnswer } from './useAnswer';

type TextProps = {
  text?: string;
  label?: string;
  isLong?: boolean;
  maxLength?: number;
  disabled?: boolean;
  onChange: (text: string) => void;
};

/**
 * `input` is left with `maxLength` alone, which goes to both the control and the note so that they
 * work with the same limit.
 */
export function AnswerText({ text = '', label, isLong = false, disabled, onChange, ...input }: TextProps) {
  // An answer that can only be read is shown as fixed text, with neither input nor length note.
  if (disabled) return <FixedText text={text} />;
  const Control = isLong ? TextArea : Input;
  return (
    <>
      <Control
        value={text}
        accessibilityLabel={label}
        placeholder={translate('tavlo:Enter_here')}
        onChangeText={onChange}
        {...input}
      />
      <LengthNote text={text} {...input} />
    </>
  );
}

export const TextQuestion = (props: QuestionProps) => <TypedAnswer {...props} isLong />;
export const TextShortQuestion = (props: QuestionProps) => <TypedAnswer {...props} />;

/**
 * `isLong` is taken out of the props first, as it concerns the input and not the binding. Both
 * kinds store `traLoiText` and allow 255 characters.
 */
function TypedAnswer({ isLong, ...props }: QuestionProps & { isLong?: boolean }) {
  const { data, index, disabled } = props;
  const { answer, error, give } = useAnswer(props);
  return (
    <QuestionFrame data={data} index={index} error={error}>
      <AnswerText
        isLong={isLong}
        text={answer.traLoiText}
        maxLength={255}
        disabled={disabled}
        onChange={(traLoiText) => give({ traLoiText })}
      />
    </QuestionFrame>
  );
}

/**
 * Takes up to five files. They stay in the form as picked; `filesOf` collects them when the survey
 * is saved, and the answer then carries the stored addresses. A list reported as undefined is
 * stored as empty.
 */
export function UploadFileKS(props: QuestionProps) {
  const { data, index, disabled } = props;
  const { answer, error, give } = useAnswer(props);
  return (
    <QuestionFrame data={data} index={index} error={error}>
      <UploadFileV2
        maxFilesAllow={5}
        arrayFile={answer.listUrlFile}
        disableDelete={disabled}
        hideButton={disabled}
        hideNotice={disabled}
        changeListFile={(listUrlFile = []) => give({ listUrlFile })}
      />
    </QuestionFrame>
  );
}
