import { EKieuDuLieu } from '@/core/constants/formFields';
import { translate } from '@/core/i18n/translate';
import { readDecimal } from '@/core/utils/numbers';

/** Gives the message to show when a value doesn't pass. */
export type Rule<Value = unknown> = (value: Value | undefined) => string | undefined;

/** False, 0 and blanks are answers. */
export const isEmpty = (value: unknown) => {
  if (value === undefined || value === null || value === '' || Number.isNaN(value)) return true;
  return typeof value === 'object' && !(value instanceof Date) && !Object.keys(value).length;
};

export const requiredRule =
  (required = false): Rule =>
  (value) =>
    required && isEmpty(value) ? translate('tavlo:Required') : undefined;

/** Data kinds whose text is a number. */
const isNumeric = (kind?: string | null) => kind === EKieuDuLieu.NUMBER || kind === EKieuDuLieu.DECIMAL;

/** People write a decimal point or a comma. */
export const readNumber = (value: unknown) => Number(String(value).replace(',', '.'));

type Bounds = {
  required?: boolean;
  min?: number | null;
  max?: number | null;
  type?: string | null;
  refusesBlanks?: boolean;
};

export const inputRule =
  ({ required, min, max, type, refusesBlanks = false }: Bounds): Rule<string | number | null> =>
  (given) => {
    const value = refusesBlanks && typeof given === 'string' ? given.trim() : given;
    if (isEmpty(value)) return requiredRule(required)(value);
    const hasMin = typeof min === 'number';
    const hasMax = typeof max === 'number';
    if (!hasMin && !hasMax && !isNumeric(type)) return undefined;

    const number = type === EKieuDuLieu.DECIMAL ? readDecimal(value) : readNumber(value);
    if (Number.isNaN(number)) return translate('tavlo:Not_a_number');
    if (hasMin && number < min) return translate('tavlo:Min', { min });
    if (hasMax && number > max) return translate('tavlo:Max', { max });
    return undefined;
  };
