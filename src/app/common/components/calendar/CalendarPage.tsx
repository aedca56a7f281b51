import { memo, type Ref, useDeferredValue } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { addDays, type Day, firstOfMonth, mondayOf } from '@/core/utils/days';
import { outOfReach } from '@/platform/kit/outOfReach';

import { CalendarDay, ROW } from './CalendarDay';
import type { useCalendarMotion } from './useCalendarMotion';

/** The colours of the dots under each day. */
export type Marks = Readonly<Record<Day, readonly string[]>>;

type Props = {
  /** A day of the week or month that the page shows. */
  shown: Day;
  selected?: Day;
  selectedRef?: Ref<View>;
  now: Day;
  marks: Marks;
  isOpen: boolean;
  /** Has all weeks of the month, be they folded away. */
  isWhole: boolean;
  /** Shows the days of the months before and after. */
  hasOthers: boolean;
  folded: ReturnType<typeof useCalendarMotion>['folded'];
  onPress: (day: Day) => unknown;
};

const WEEKS = [0, 1, 2, 3, 4, 5];
const DAYS = [0, 1, 2, 3, 4, 5, 6];
const NONE: readonly string[] = [];

/** The page in sight is drawn at once. Its neighbours follow a moment later, so that nothing stutters. */
export const CalendarPage = memo(function CalendarPage(props: Props) {
  // The first value is null because React ignores an undefined one and would draw all pages at once.
  const later = useDeferredValue<Props | null>(props, null);
  const drawn = props.selected ? props : later;
  return drawn && <Weeks {...drawn} />;
});

const Weeks = memo(function Weeks(props: Props) {
  const { shown, selected, selectedRef, now, marks, isOpen, isWhole, hasOthers, folded, onPress } = props;
  // The same for the weeks that are folded away.
  const isFull = useDeferredValue(isWhole, isOpen);
  const week = mondayOf(shown);
  const first = isFull ? mondayOf(firstOfMonth(shown)) : week;

  return (isFull ? WEEKS : [0]).map((number) => {
    const monday = addDays(first, 7 * number);
    const isFolded = monday !== week;
    return (
      <Animated.View key={monday} style={[styles.week, isFolded && folded]} {...outOfReach(isFolded && !isOpen)}>
        {DAYS.map((i) => {
          const day = addDays(monday, i);
          const isOther = isOpen && day.slice(0, 7) !== shown.slice(0, 7);
          if (isOther && !hasOthers) return <View key={day} style={styles.none} />;
          return (
            <CalendarDay
              key={day}
              ref={day === selected ? selectedRef : undefined}
              day={day}
              dots={marks[day] ?? NONE}
              isSelected={day === selected}
              isToday={day === now}
              isOther={isOther}
              onPress={onPress}
            />
          );
        })}
      </Animated.View>
    );
  });
});

const styles = StyleSheet.create({
  week: { flexDirection: 'row', paddingHorizontal: 8, overflow: 'hidden' },
  none: { flex: 1, height: ROW },
});
