/*
 * Shows one of two pickers for the same props, so that a caller such as DateFromTo need not know
 * which one is open. The caller owns isOpen: nothing here closes until onClose has made it false.
 */
import { translate } from '@/core/i18n/translate';
import { type DateValue, readDate } from '@/core/utils/dateText';
import { dayOf } from '@/core/utils/days';
import { DateTimePicker } from '@/platform/DateTimePicker';

import { WheelsBelow, type WheelType } from '../../shared/dates/WheelsBelow';
import { latestYear } from './latestYear';

export type TimeType = 'date' | WheelType;

type Props = {
  type: TimeType;
  isOpen: boolean;
  value?: DateValue;
  /** ISO text. */
  onPick: (value: string) => void;
  onClose: () => void;
};

/** Chooses a day in the system's picker; a month or a year on wheels below the field. */
export function TimePicker({ type, isOpen, value, onPick, onClose }: Props) {
  if (type !== 'date') {
    // The wheels report through onMonthChange for a year as well as for a month.
    const wheels = { type, isOpen, max: latestYear(), onMonthChange: onPick, onClose };
    return <WheelsBelow {...wheels} defaultValue={value} />;
  }
  return (
    <DateTimePicker
      isVisible={isOpen}
      mode="date"
      value={readDate(value)}
      confirmText={translate('tavlo:Agree')}
      cancelText={translate('tavlo:Cancel')}
      onCancel={onClose}
      onConfirm={(day) => {
        onClose();
        // Confirming the day that is already held reports nothing, so the stored text keeps its
        // time of day.
        if (dayOf(day) !== dayOf(value)) onPick(day.toISOString());
      }}
    />
  );
}
