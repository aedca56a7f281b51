import { useEffect, useState } from 'react';

import { subscribeEvent } from '@/core/eventBus';
import { translate } from '@/core/i18n/translate';
import { isIos } from '@/platform/device';

import { type Rule, useField } from './formState';
import type { InForm } from './inForm';
import { InputLabel } from './InputLabel';
import { requiredRule } from './rules';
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
  const [isTyping, setIsTyping] = useState(false);
  useEffect(() => subscribeEvent(FORM_REFUSED, () => setIsTyping(false)), []);
  const { value, error, onChange } = useField(control, name, scoreRule({ min, max, required, isDisabled }, messages));
  const problem = error ?? scoreRule({ min, max, isDisabled }, messages)(value);
  // On the way to 15 stands a 1, which may be too little.
  const isUnfinished = isTyping && !(Number(value) > (max ?? Infinity));
  const message = isUnfinished ? undefined : problem;
  // The keyboard for numbers has a minus sign on Android only.
  const needsMinus = isIos && !((min ?? -1) >= 0);
  return (
    <InputLabel
      {...input}
      required={required}
      isDisabled={isDisabled}
      error={message}
      value={String(value ?? '')}
      keyboardType={needsMinus ? 'numbers-and-punctuation' : 'numeric'}
      onBlur={() => setIsTyping(false)}
      onChangeText={(text) => {
        setIsTyping(true);
        onChange(text.replaceAll(',', '.').replace(/[^\d.-]/g, ''));
      }}
    />
  );
}

const scoreRule =
  ({ min, max, required, isDisabled }: Bounds, { notANumber, tooLow, tooHigh }: ScoreMessages): Rule<Score> =>
  (score) => {
    // Nobody could mend a score that is only shown.
    if (isDisabled) return undefined;
    const text = String(score ?? '');
    if (!text) return requiredRule(required)(text);
    if (!/^-?\d*(\.\d+)?$/.test(text) || text === '-') return notANumber;
    if (typeof min === 'number' && Number(text) < min) return tooLow(min);
    if (typeof max === 'number' && Number(text) > max) return tooHigh(max);
    return undefined;
  };
