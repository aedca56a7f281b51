/*
 * Builds the checks that turn a field's value into a message, or undefined when it passes.
 * `inputRule` leaves empty values to `requiredRule` and stops at the first failure among the
 * others.
 */
import { translate } from '@/core/i18n/translate';
import { isNumber, numberKinds, readNumber } from '@/core/utils/numbers';

/** Gives the message to show when a value doesn't pass. */
export type Rule<Value = unknown> = (value: Value | undefined) => string | undefined;

/** False, 0 and blanks are answers. */
export const isEmpty = (value: unknown) => {
  if (value === undefined || value === null || value === '' || Number.isNaN(value)) return true;
  // Dates have no keys of their own and would look empty; { files: [] } has one and counts as
  // filled.
  return typeof value === 'object' && !(value instanceof Date) && !Object.keys(value).length;
};

export const requiredRule =
  (required = false): Rule =>
  (value) =>
    required && isEmpty(value) ? translate('tavlo:Required') : undefined;

type Bounds = {
  required?: boolean;
  min?: number | null;
  max?: number | null;
  type?: string | null;
};

export const inputRule =
  ({ required, min, max, type }: Bounds): Rule<string | number | null> =>
  (value) => {
    if (isEmpty(value)) return requiredRule(required)(value);
    // A null `min` falls back to the least of the number kind, while a `min` of 0 stands.
    const least = min ?? (isNumber(type) ? numberKinds[type].min : undefined);
    if (typeof least !== 'number' && typeof max !== 'number' && !isNumber(type)) return undefined;

    const number = readNumber(value);
    // A stored 0 stands for one that isn't known.
    if (type === 'year' && number !== 0 && !/^\d{4}$/.test(String(value))) return translate('tavlo:Not_a_year');
    // NaN compares false with both bounds and would pass them.
    if (Number.isNaN(number)) return translate('tavlo:Not_a_number');
    if (typeof least === 'number' && number < least) return translate('tavlo:Min', { min: least });
    if (typeof max === 'number' && number > max) return translate('tavlo:Max', { max });
    return undefined;
  };
