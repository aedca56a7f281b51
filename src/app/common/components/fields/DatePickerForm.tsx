import { translate } from '@/core/i18n/translate';
import type { DateValue } from '@/core/utils/dateText';

import { type DatePickerProps, DatePickerQuyTrinhDong } from './DatePickerQuyTrinhDong';
import { emptying, type InForm, useInForm } from './inForm';

type Props<Values extends object> = DatePickerProps &
  InForm<Values, DateValue, Date> & {
    /** Puts the date into the form itself. */
    onChangeValue?: (date: Date) => void;
  };

/** The form gets a `Date`. */
export function DatePickerForm<Values extends object>({ control, name, rule, ...props }: Props<Values>) {
  // Null stands in records for a date that was left empty, which counts as an answer.
  const { onChangeValue, ...bound } = useInForm<Values, DateValue, Date>({ control, name, rule }, props, (value) =>
    props.isRequired && value === undefined ? translate('tavlo:Required') : undefined,
  );
  const field = { onClear: emptying({ control, name }), ...props, ...bound };
  return <DatePickerQuyTrinhDong {...field} onDateChange={onChangeValue} />;
}
