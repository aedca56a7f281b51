import { DVMC_TYPE } from '@/core/constants/formFields';
import { DATE, DATE_TIME, type DateValue, formatDate } from '@/core/utils/dateText';

import { type ElementKind, type FormElement, optionsOf } from '../formElement';

const formats: { [Kind in ElementKind]?: string } = {
  [DVMC_TYPE.DATE_PICKER]: DATE,
  [DVMC_TYPE.DATE_TIME_PICKER]: DATE_TIME,
  [DVMC_TYPE.MONTH_YEAR]: 'MM/YYYY',
  [DVMC_TYPE.YEAR_PICKER]: 'YYYY',
};

/** What a table shows of an element of a row. Lists and records are for the row's own screen. */
export function cellText(element?: FormElement): string | number | undefined {
  if (!element) return undefined;
  const { type, value } = element;
  const format = formats[type];
  if (format) return formatDate(value as DateValue, format);
  const shown = optionsOf(element).find((option) => option.value === value)?.label ?? value;
  return typeof shown === 'number' || typeof shown === 'string' ? shown : undefined;
}
