import { useMemo } from 'react';

import { translate, type TranslateOptions } from '../i18n/translate';

/** A form's message that still has to be put into words; the values of `optionsTx` are text keys themselves. */
export type ErrorMessage = { keyT: string; options?: TranslateOptions; optionsTx?: Record<string, string> };

/** The message as text, for form rules that can only hand on texts. */
export const stringifyObjectValidate = (message: ErrorMessage) => JSON.stringify(message);

/** What a form field shows: a text, the text of a key, or the text of a message record. */
export const useErrorMessageTranslation = (message?: string) => useMemo(() => errorText(message), [message]);

function errorText(message?: string) {
  if (typeof message !== 'string') return undefined;
  const record = readRecord(message);
  if (!record) return translate(message);
  const translated = Object.entries(record.optionsTx ?? {}).map(([name, key]) => [name, translate(String(key))]);
  return translate(record.keyT, { ...record.options, ...Object.fromEntries(translated) });
}

function readRecord(message: string): ErrorMessage | undefined {
  try {
    const record = JSON.parse(message) as Partial<ErrorMessage> | null;
    return record?.keyT ? (record as ErrorMessage) : undefined;
  } catch {
    return undefined;
  }
}
