import { memo, useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { translate } from '@/core/i18n/translate';
import { compareFunction, getDayOfWeek } from '@/core/utils/calendar';
import { type Day, dayText, weekday } from '@/core/utils/days';
import { WIDTH } from '@/core/utils/sizing';
import { useToday } from '@/core/utils/useClock';
import type { CalendarItem } from '@/network/records/calendar';
import { Heading } from '@/platform/kit/Text';

import { EntryCard } from '../schedule/EntryCard';
import { EntryDetail } from '../schedule/EntryDetail';
import { RowBoundary } from '../screen/RowBoundary';
import { DayList, type DaySection } from './DayList';

type Props = {
  sections: readonly DaySection<CalendarItem>[];
  day: Day;
  onDayInView?: (day: Day) => void;
  /** Asked to load the calendar again after an entry was changed. */
  onRefresh?: () => void;
  /** The entries can't be pressed. */
  isPlain?: boolean;
};

/** The entries of a calendar by day. A press shows the entry's details. */
export const Agenda = memo(function Agenda({ sections, day, onDayInView, onRefresh, isPlain = false }: Props) {
  const [chosen, setChosen] = useState<CalendarItem>();
  const renderDay = useCallback(
    ({ title, data }: DaySection<CalendarItem>) => (
      <View style={styles.day}>
        <DayHeading day={title} />
        {[...data].sort(compareFunction).map((entry, i) => (
          <RowBoundary key={entry._id ?? i} of={entry}>
            <EntryCard entry={entry} onPress={isPlain ? undefined : setChosen} />
          </RowBoundary>
        ))}
      </View>
    ),
    [isPlain],
  );
  return (
    <>
      <DayList sections={sections} day={day} onDayInView={onDayInView} renderDay={renderDay} />
      <EntryDetail entry={chosen} onClose={() => setChosen(undefined)} onRefresh={onRefresh} />
    </>
  );
});

/** How a day is called above what it holds. */
export function DayHeading({ day }: { day: Day }) {
  const isToday = day === useToday();
  return (
    <Heading fontSize="md">
      {isToday ? translate('tavlo:toDay') : `${getDayOfWeek(weekday(day))}, ${dayText(day)}`}
    </Heading>
  );
}

const styles = StyleSheet.create({ day: { gap: 12, paddingHorizontal: WIDTH(16), paddingTop: 16 } });
