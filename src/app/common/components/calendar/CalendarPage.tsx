import { memo, type ReactNode, type Ref, useDeferredValue, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import { addDays, type Day, firstOfMonth, mondayOf } from '@/core/utils/days';
import { outOfReach } from '@/platform/kit/outOfReach';

import { CalendarDay, ROW } from './CalendarDay';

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
  /** From 0 for a week to 1 for the whole month. */
  open: SharedValue<number>;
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
  // A neighbour that kept the reference would take it from the page in sight when it lets go.
  return drawn && <Weeks {...drawn} selectedRef={props.selectedRef} />;
});

const Weeks = memo(function Weeks(props: Props) {
  const { shown, selected, selectedRef, now, marks, isOpen, isWhole, hasOthers, open, onPress } = props;
  // The same for the weeks that are folded away.
  const isFull = useDeferredValue(isWhole, isOpen);
  const week = mondayOf(shown);
  const first = isFull ? mondayOf(firstOfMonth(shown)) : week;
  // A week that comes from among the folded ones is drawn anew: its animated style would give it its height a frame late.
  const [kept, setKept] = useState(week);
  if (!isOpen && kept !== week) setKept(week);

  return (isFull ? WEEKS : [0]).map((number) => {
    const monday = addDays(first, 7 * number);
    return (
      <Week key={monday === kept ? `${monday} in view` : monday} isInView={monday === week} isOpen={isOpen} open={open}>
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
      </Week>
    );
  });
});

type WeekProps = Pick<Props, 'isOpen' | 'open'> & { isInView: boolean; children: ReactNode };

/** Folds away unless it is the one in view. The style is there for both: one that is taken away leaves its last height. */
function Week({ isInView, isOpen, open, children }: WeekProps) {
  const motion = useAnimatedStyle(() => {
    const share = isInView ? 1 : open.get();
    return { height: share * ROW, opacity: share };
  });
  return (
    <Animated.View style={[styles.week, motion]} {...outOfReach(!isInView && !isOpen)}>
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  week: { flexDirection: 'row', paddingHorizontal: 8, overflow: 'hidden' },
  none: { flex: 1, height: ROW },
});
