import { isEmpty } from '@/common/components/fields/rules';
import { EKieuDuLieu, MapModeTime } from '@/core/constants/formFields';
import { translate } from '@/core/i18n/translate';
import { type DateValue, formatDate } from '@/core/utils/dateText';
import { numberText } from '@/core/utils/numbers';
import type { FileItem } from '@/network/records/files';
import type { FormFieldConfig } from '@/network/records/forms';

/** A field together with what was declared for it: in rows as the stored record `{ value }`, in cells as it is. */
export type FieldWithValue = FormFieldConfig & { value?: unknown };

export function storedValueOf({ value }: FieldWithValue): unknown {
  const stored = typeof value === 'object' && value !== null && 'value' in value ? value.value : value;
  // What has no answer may be stored as `{}`.
  return isEmpty(stored) ? undefined : stored;
}

/** Stored files may also be a single address. */
export const filesIn = (value: unknown) => [value || []].flat() as FileItem[];

const { BOOLEAN, DECIMAL, FILE, HOUR, DATE, MONTH, DOAN_VAN_BAN } = EKieuDuLieu;
type Reading = (value: unknown, field: FormFieldConfig) => string | undefined;

const asText: Reading = (value) => `${(value ?? '') as string}`;
const asDate: Reading = (value, { kieuDuLieu }) => formatDate(value as DateValue, MapModeTime(kieuDuLieu));
const readings: { [Kind in FormFieldConfig['kieuDuLieu']]?: Reading } = {
  [DECIMAL]: (value) => numberText((value ?? '') as string | number),
  [BOOLEAN]: (value) => translate(value ? 'tavlo:Yes' : 'tavlo:Deny'),
  [FILE]: (value) => (filesIn(value).length ? translate('tavlo:See_details') : undefined),
  [HOUR]: asDate,
  [DATE]: asDate,
  [MONTH]: asDate,
  [DOAN_VAN_BAN]: (_, { customDefaultValue }) => customDefaultValue as string,
};

/** The text that stands for a field's stored value; zero is one. */
export const getValue = (field: FieldWithValue) =>
  (readings[field.kieuDuLieu] ?? asText)(storedValueOf(field), field) || '--';
