import { type ReactNode, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import { Calendar } from '@/common/components/calendar/Calendar';
import type { Marks } from '@/common/components/calendar/CalendarPage';
import { useChosenDay } from '@/common/components/calendar/useChosenDay';
import { useRange } from '@/common/components/calendar/useRange';
import { FailedView } from '@/common/components/screen/FailedView';
import { NotLoaded } from '@/common/components/screen/NotLoaded';
import { PageScroll } from '@/common/components/screen/PageScroll';
import type { Day } from '@/core/utils/days';
import { HEIGHT, WIDTH } from '@/core/utils/sizing';
import { Skeleton, SkeletonText } from '@/platform/kit/Skeleton';

import { type Month, monthOf } from './periods';

type Props<T> = {
  /** `missing` names the parts that couldn't be loaded. */
  load: (month: Month) => Promise<(T & { missing?: string[] }) | undefined>;
  /** The dots of the days. One that stays the same function spares the calendar. */
  marksOf: (data: T) => Marks;
  /** Between the calendar and the chosen day. */
  legend?: ReactNode;
  /** Draws the chosen day. */
  children: (data: T, day: Day) => ReactNode;
};

/** A month with its dots, and below it the chosen day. Another month starts at its first day. */
export function MonthPage<T extends object>({ load, marksOf, legend, children }: Props<T>) {
  const [day, setDay] = useChosenDay();
  const { data, isLoading, reload } = useRange({ day, isMonth: true }, () => load(monthOf(day)));
  // The chosen day shows no dots.
  const marks = useMemo(() => ({ ...(data && marksOf(data)), [day]: [] }), [data, marksOf, day]);
  return (
    <PageScroll style={styles.page} contentContainerStyle={styles.content}>
      <Calendar isOpen day={day} onDayChange={setDay} marks={marks} />
      {legend}
      {isLoading && <Waiting />}
      {!isLoading && !data && <FailedView onRetry={reload} />}
      {!isLoading && data && (
        <>
          {!!data.missing?.length && <NotLoaded atEdge what={data.missing.join(', ')} onRetry={reload} />}
          <View style={styles.day}>{children(data, day)}</View>
        </>
      )}
    </PageScroll>
  );
}

const Waiting = () => (
  <View style={styles.waiting}>
    <Skeleton height={HEIGHT(40)} bg="primary.100" rounded="md" />
    {(['30%', '50%', '30%'] as const).map((width, i) => (
      <SkeletonText key={i} lines={1} width={width} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  page: { backgroundColor: 'white' },
  content: { gap: 0, paddingHorizontal: 0, paddingTop: 0 },
  day: { paddingHorizontal: WIDTH(16), paddingTop: HEIGHT(8) },
  waiting: { width: WIDTH(320), alignSelf: 'center', gap: HEIGHT(16), marginTop: HEIGHT(16) },
});
