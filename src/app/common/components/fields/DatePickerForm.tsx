import { translate } from '@/core/i18n/translate';
import type { DateValue } from '@/core/utils/dateText';

import { type DatePickerProps, DatePickerQuyTrinhDong } from './DatePickerQuyTrinhDong';
import { type InForm, useInForm } from './inForm';

/** The form gets a `Date`. */
export function DatePickerForm({ control, name, ...props }: DatePickerProps & InForm) {
  // Records come with null for an empty date, which is an answer.
  const { onChangeValue, ...bound } = useInForm<DateValue, Date>({ control, name }, props, (value) =>
    props.isRequired && value === undefined ? translate('tavlo:Required') : undefined,
  );
  return <DatePickerQuyTrinhDong {...props} {...bound} onDateChange={onChangeValue} />;
}
