import { useEffect, useState } from 'react';

import { subscribeEvent } from '@/core/eventBus';
import { translate } from '@/core/i18n/translate';
import { numberText, readNumber } from '@/core/utils/numbers';
import { isIos } from '@/platform/device';

import { type Rule, useField } from './formState';
import type { InForm } from './inForm';
import { InputLabel } from './InputLabel';
import { isEmpty, requiredRule } from './rules';
import { FORM_REFUSED } from './wrongFields';

type Score = string | number | null;

type Bounds = { min?: number | null; max?: number | null; required?: boolean; isDisabled?: boolean };

type Props<Values extends object> = InForm<Values, string | number, string> &
  Bounds & {
    label: string;
    /** After the label, in a lighter colour. */
    hint?: string;
    placeholder?: string;
    /** For sheets with texts of their own. */
    messages?: ScoreMessages;
  };

type ScoreMessages = { notANumber: string; tooLow: (min: number) => string; tooHigh: (max: number) => string };

const usualMessages: ScoreMessages = {
  notANumber: translate('tavlo:Not_a_number'),
  tooLow: (min) => translate('tavlo:Min', { min }),
  tooHigh: (max) => translate('tavlo:Max', { max }),
};

/** A small box for a score, beside what it is given for. The form holds it as text, with a point for the comma. */
export function ScoreField<Values extends object>({ control, name, ...props }: Props<Values>) {
  const { min, max, required, isDisabled, messages = usualMessages, ...input } = props;
  /** Stays as it is until the box is left. */
  const [typed, setTyped] = useState<string>();
  useEffect(() => subscribeEvent(FORM_REFUSED, () => setTyped(undefined)), []);
  const { value, error, onChange } = useField(control, name, scoreRule({ min, max, required, isDisabled }, messages));
  const problem = error ?? scoreRule({ min, max, isDisabled }, messages)(value);
  // On the way to 15 stands a 1, which may be too little.
  const isUnfinished = typed !== undefined && !(Number(value) > (max ?? Infinity));
  const message = isUnfinished ? undefined : problem;
  // The keyboard for numbers has a minus sign on Android only.
  const needsMinus = isIos && !((min ?? -1) >= 0);
  return (
    <InputLabel
      {...input}
      required={required}
      isDisabled={isDisabled}
      error={message}
      value={typed ?? numberText(value ?? '')}
      keyboardType={needsMinus ? 'numbers-and-punctuation' : 'numeric'}
      onBlur={() => setTyped(undefined)}
      onChangeText={(text) => {
        const score = readNumber(text);
        setTyped(text);
        onChange(Number.isNaN(score) ? text : String(score));
      }}
    />
  );
}

const scoreRule =
  ({ min, max, required, isDisabled }: Bounds, { notANumber, tooLow, tooHigh }: ScoreMessages): Rule<Score> =>
  (score) => {
    // Nobody could mend a score that is only shown.
    if (isDisabled) return undefined;
    if (isEmpty(score)) return requiredRule(required)(score);
    const number = readNumber(score);
    if (Number.isNaN(number)) return notANumber;
    if (typeof min === 'number' && number < min) return tooLow(min);
    if (typeof max === 'number' && number > max) return tooHigh(max);
    return undefined;
  };
