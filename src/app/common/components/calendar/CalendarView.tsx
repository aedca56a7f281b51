import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { outOfReach } from '@/platform/kit/outOfReach';

import { FailedView } from '../screen/FailedView';
import { NotLoaded } from '../screen/NotLoaded';
import { Agenda } from './Agenda';
import { Calendar } from './Calendar';
import { SkeletonCalendarWeek } from './SkeletonCalendarWeek';
import type { useCalendar } from './useCalendar';

type Props = {
  of: ReturnType<typeof useCalendar>;
  /** Called after an entry was changed. The person's own calendar has it; its weeks also open into their month. */
  onRefresh?: () => void;
  /** The entries can't be pressed. */
  isPlain?: boolean;
};

/** Most answers come sooner: a placeholder would only flash, and drawing it would hold them up. */
const LONG = 150;

function useIsLong(isWaiting: boolean) {
  const [isLong, setIsLong] = useState(false);
  useEffect(() => {
    if (!isWaiting) return undefined;
    const timer = setTimeout(() => setIsLong(true), LONG);
    return () => {
      clearTimeout(timer);
      setIsLong(false);
    };
  }, [isWaiting]);
  return isWaiting && isLong;
}

/** A calendar above the list of its entries: each follows the other. */
export function CalendarView({ of: calendar, onRefresh, isPlain }: Props) {
  const { day, setDay, isOpen, setIsOpen, sections, marks } = calendar;
  const { data, earlier, isLoading, isWaiting, isRefreshing, hasFailed, reason, reload } = calendar;
  const hasPlaceholder = useIsLong(isWaiting);
  return (
    <>
      <Calendar
        day={day}
        onDayChange={setDay}
        marks={marks}
        isOpen={isOpen}
        onOpenChange={onRefresh ? setIsOpen : undefined}
        isLoading={isLoading || isRefreshing}
      />
      {!!data?.missing?.length && <NotLoaded atEdge what={data.missing.join(', ')} onRetry={reload} />}
      {hasPlaceholder && <SkeletonCalendarWeek />}
      {hasFailed && <FailedView text={reason} onRetry={reload} />}
      {data && !hasPlaceholder && (
        <View {...outOfReach(!!earlier)} style={[styles.entries, !!earlier && styles.outdated]}>
          <Agenda sections={sections} day={day} onDayInView={setDay} onRefresh={onRefresh} isPlain={isPlain} />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({ entries: { flex: 1 }, outdated: { opacity: 0.5, pointerEvents: 'none' } });
