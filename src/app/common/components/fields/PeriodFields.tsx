import { useRef } from 'react';

import { DAY_BY_MILLISECONDS } from '@/core/constants/dates';
import { translate } from '@/core/i18n/translate';
import { type DateValue, readDate } from '@/core/utils/dateText';
import { dayOf } from '@/core/utils/days';

import { DatePickerForm } from './DatePickerForm';
import type { FormState } from './formState';

export type Period = { thoiGianBatDau: string | Date; thoiGianKetThuc: string | Date };
type Props<Values extends Period> = {
  form: FormState<Values>;
  startLabel: string;
  endLabel: string;
  isDisabled?: boolean;
  /** Somebody has picked the end before, and it was stored. */
  isStored?: boolean;
};

/**
 * Start and end of something in a calendar. The end moves along with the start, but one that somebody has picked stays as
 * long as it comes after it, and comes back with a start that was wrong for a moment. Only what lasts less than a day
 * moves to an earlier one as a whole.
 */
export function PeriodFields<Values extends Period>(props: Props<Values>) {
  const { startLabel, endLabel, isDisabled, isStored = false } = props;
  const form = props.form as FormState<object> as FormState<Period>;
  const picked = useRef(isStored ? form.get('thoiGianKetThuc') : undefined);

  const pickStart = (start: Date) => {
    const [before, end] = [readDate(form.get('thoiGianBatDau')), readDate(form.get('thoiGianKetThuc'))];
    if (isSameMinute(start, before)) return;
    form.set('thoiGianBatDau', start);
    if (!before || !end) return;
    const length = end.getTime() - before.getTime();
    const moved = new Date(start.getTime() + Math.max(length, 0));
    const isBroughtForward = length >= 0 && length < DAY_BY_MILLISECONDS && dayOf(start)! < dayOf(before)!;
    if (picked.current && isBroughtForward) picked.current = moved;
    // One that has moved along stays while only the hour is corrected.
    const shown = dayOf(start) === dayOf(before) ? [end] : [];
    const kept = picked.current && [picked.current, ...shown].find((one) => start <= readDate(one)!);
    form.set('thoiGianKetThuc', kept ?? moved);
  };
  const pickEnd = (end: Date) => {
    const start = form.get('thoiGianBatDau');
    // A stored start may have seconds, which nobody can pick.
    picked.current = start && isSameMinute(end, start) ? start : end;
    form.set('thoiGianKetThuc', picked.current);
  };
  const afterStart = (end: DateValue) =>
    readDate(end)! < readDate(form.get('thoiGianBatDau'))! ? translate('tavlo:Time_end_greater_time_start') : undefined;

  const field = { control: form, isDisabled, isRequired: true };
  return (
    <>
      <DatePickerForm {...field} name="thoiGianBatDau" label={startLabel} onChangeValue={pickStart} />
      <DatePickerForm {...field} name="thoiGianKetThuc" label={endLabel} rule={afterStart} onChangeValue={pickEnd} />
    </>
  );
}

const MINUTE = 60_000;
const minuteOf = (moment: DateValue) => Math.floor(Number(readDate(moment)) / MINUTE);
const isSameMinute = (one: DateValue, other: DateValue) => minuteOf(one) === minuteOf(other);

/** Start and end stay together: with one from elsewhere, the end could come first. */
export const PERIOD = ['thoiGianBatDau', 'thoiGianKetThuc'] as const;
