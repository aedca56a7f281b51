/*
 * Sends a request for one date to one of two fields, by how exact the type is, and passes the
 * choice on as text.
 */
import { DatePickerQuyTrinhDong } from '@/common/components/fields/DatePickerQuyTrinhDong';
import type { FieldFrameProps } from '@/common/components/fields/FieldFrame';

import { WheelField } from '../../shared/dates/WheelField';
import { latestYear } from './latestYear';
import type { TimeType } from './TimePicker';

type Props = Pick<FieldFrameProps, 'label' | 'required' | 'error'> & {
  type: TimeType;
  value?: string;
  /** Gets ISO text. */
  onChangeValue: (value: string) => void;
};

/** One point in time, as exact as the form asks for it. */
export function MyDatePicker({ type, value, onChangeValue, ...frame }: Props) {
  // Any type but 'date' is chosen on wheels, which offer years up to the one ten years from now.
  if (type !== 'date') {
    return <WheelField {...frame} type={type} value={value} max={latestYear()} onChange={onChangeValue} />;
  }
  // The calendar field hands over a Date, so it is turned into ISO text here.
  return (
    <DatePickerQuyTrinhDong
      mode="date"
      label={frame.label}
      isRequired={frame.required}
      error={frame.error}
      defaultValue={value}
      onDateChange={(day) => onChangeValue(day.toISOString())}
    />
  );
}
