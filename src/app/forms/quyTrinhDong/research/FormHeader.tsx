/*
 * Decides whether the time of a research work is asked for at the top of the form, and as what.
 * Without a time kind nothing shows; a span becomes a Period, anything else a TimePoint. Either is
 * left out here when the type places it after another field.
 */
import { type FormState, HoldField, type Rule, useField } from '@/common/components/fields/formState';
import { translate } from '@/core/i18n/translate';
import { dayOf } from '@/core/utils/days';
import type { ResearchType } from '@/network/records/forms';

import { DateFromTo, type DateRange } from '../dates/DateFromTo';
import { isPlaced } from './fixedFields';
import { spanLabel, timeKindOf } from './timeKinds';
import { TimePoint } from './TimePoint';

type Props = { control: FormState; loaiHinh?: ResearchType };

/** When a research work was done: a span or a point in time, as its type asks. */
export function FormHeader({ control, loaiHinh }: Props) {
  const time = timeKindOf(loaiHinh);
  if (!time) return null;
  if (time.isRange) {
    // Of start and end, the one that the type lists first decides for the whole span.
    const hasMoved = isPlaced(loaiHinh, 'THOI_GIAN_BAT_DAU', 'THOI_GIAN_KET_THUC');
    return hasMoved ? null : <Period control={control} loaiHinh={loaiHinh} />;
  }
  if (isPlaced(loaiHinh, 'MOC_THOI_GIAN')) return null;
  return <TimePoint control={control} loaiHinh={loaiHinh} label={loaiHinh?.timelineLabel} />;
}

/**
 * Rendered only after FormHeader has found a time kind, which is why the one read here can't be
 * undefined.
 */
function Period({ control, loaiHinh }: Props) {
  const { value, error, onChange, hold } = useField(control, 'thoiGian', periodRule);
  return (
    <HoldField value={hold}>
      <DateFromTo
        {...timeKindOf(loaiHinh)!}
        isRequired
        label={loaiHinh && spanLabel(loaiHinh)}
        error={error}
        value={value}
        onChangeValue={onChange}
      />
    </HoldField>
  );
}

const periodRule: Rule<DateRange> = (period) => {
  // Half a span counts as missing, so below this line both days can be compared.
  if (!period?.start || !period.end) return translate('tavlo:Required');
  // Only the days count: a stored date may have any time of day.
  return dayOf(period.end)! < dayOf(period.start)! ? translate('tavlo:Time_end_greater_time_start') : undefined;
};
