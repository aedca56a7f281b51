import { useMemo } from 'react';

import { lookUp, type TranslateOptions } from '../i18n/instance';

/** A form's message that still has to be put into words; the values of `optionsTx` are text keys themselves. */
export type ErrorMessage = { keyT: string; options?: TranslateOptions; optionsTx?: Record<string, string> };

/** The message as text, for form rules that can only hand on texts. */
export const stringifyObjectValidate = (message: ErrorMessage) => JSON.stringify(message);

/** What a form field shows: a text, the text of a key, or the text of a message record. */
export const useErrorMessageTranslation = (message?: string) => useMemo(() => errorText(message), [message]);

function errorText(message?: string) {
  if (typeof message !== 'string') return undefined;
  const record = readRecord(message);
  if (!record) return lookUp(message);
  const translated = Object.entries(record.optionsTx ?? {}).map(([name, key]) => [name, lookUp(String(key))]);
  return lookUp(record.keyT, { ...record.options, ...Object.fromEntries(translated) });
}

function readRecord(message: string): ErrorMessage | undefined {
  try {
    const record = JSON.parse(message) as Partial<ErrorMessage> | null;
    return record?.keyT ? (record as ErrorMessage) : undefined;
  } catch {
    return undefined;
  }
}
