import { useRef } from 'react';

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
 * long as it comes after it, and comes back with a start that was wrong for a moment. Only what is brought forward by its
 * whole length moves with its picked end.
 */
export function PeriodFields<Values extends Period>(props: Props<Values>) {
  const { startLabel, endLabel, isDisabled, isStored = false } = props;
  const form = props.form as FormState<object> as FormState<Period>;
  /** As it was when somebody picked the end. */
  const picked = useRef(isStored ? form.values() : {});

  const pickStart = (start: Date) => {
    const [before, end] = [readDate(form.get('thoiGianBatDau')), readDate(form.get('thoiGianKetThuc'))];
    if (isSameMinute(start, before)) return;
    form.set('thoiGianBatDau', start);
    if (!before || !end) return;
    const moved = new Date(start.getTime() + Math.max(end.getTime() - before.getTime(), 0));
    const { thoiGianBatDau: first = before, thoiGianKetThuc: last } = picked.current;
    const length = minuteOf(last) - minuteOf(first);
    const isEarlier = length >= 0 && minuteOf(first) - minuteOf(start) >= length && dayOf(start)! < dayOf(first)!;
    // One that has moved along stays while only the hour is corrected.
    const ends = [!isEarlier && last, dayOf(start) === dayOf(before) && end];
    form.set('thoiGianKetThuc', (last && ends.find((one) => one && start <= readDate(one)!)) || moved);
  };
  const pickEnd = (end: Date) => {
    const start = form.get('thoiGianBatDau');
    // A stored start may have seconds, which nobody can pick.
    form.set('thoiGianKetThuc', start && isSameMinute(end, start) ? start : end);
    picked.current = form.values();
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
