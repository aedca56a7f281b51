import { memo, useCallback, useEffect, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, type Text as NativeText, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';

import { ARRAY_MONTH, ARRAY_SHORT_DAY } from '@/core/constants/dates';
import { translate } from '@/core/i18n/translate';
import { addDays, type Day, firstOfMonth, mondayOf } from '@/core/utils/days';
import { useLatest } from '@/core/utils/hooks';
import { useToday } from '@/core/utils/useClock';
import { enterControl } from '@/platform/kit/browserKeyboard';
import { KitIcon } from '@/platform/kit/icons';
import { outOfReach } from '@/platform/kit/outOfReach';
import { Pressable } from '@/platform/kit/Pressable';
import { Text } from '@/platform/kit/Text';

import { PRIMARY } from './CalendarDay';
import { CalendarPage, type Marks } from './CalendarPage';
import { useCalendarMotion } from './useCalendarMotion';

type Props = {
  /** The selected day. The calendar shows its week, or its month when open. */
  day: Day;
  /** A day was pressed, or another week or month brought into view: then the same weekday, or the month's first day. */
  onDayChange: (day: Day) => void;
  marks?: Marks;
  isOpen?: boolean;
  /** Lets people open and close it. Without it the calendar stays a week, or a month without its neighbours' days. */
  onOpenChange?: (isOpen: boolean) => void;
  isLoading?: boolean;
};

const DAYS = [0, 1, 2, 3, 4, 5, 6];
const REST_AFTER = 600;

export const Calendar = memo(function Calendar(props: Props) {
  const { day, onDayChange, marks = {}, isOpen = false, onOpenChange, isLoading } = props;
  const movedBy = (step: number) => (isOpen ? firstOfMonth(day, step) : addDays(day, 7 * step));
  const turn = (step: number) => onDayChange(movedBy(step));

  const slot = useSlot(day, isOpen);
  const { gesture, row, open, isDragged } = useCalendarMotion({ slot, isOpen, onTurn: turn, onOpenChange });
  const latest = useLatest(onDayChange);
  // Letting go of the mouse after a drag also clicks on a day, which nobody meant.
  const choose = useCallback((chosen: Day) => isDragged.get() || latest.current(chosen), [isDragged, latest]);
  const keys = useArrowKeys(day, onDayChange);
  const hasRest = useHasRest();

  const now = useToday();
  const title = useRef<NativeText>(null);
  const goToToday = () => {
    onDayChange(now);
    // The button goes, and would take the keyboard with it.
    enterControl(title.current!);
  };
  const [year = '', month = ''] = day.split('-');
  return (
    <View style={styles.calendar}>
      <View style={styles.head}>
        <Text ref={title} accessibilityRole="header" aria-live="polite" style={styles.title}>
          {ARRAY_MONTH[Number(month) - 1]}, {year}
        </Text>
        {isLoading && <ActivityIndicator size="small" color={PRIMARY} />}
        {day !== now && (
          <Pressable hitSlop={0} style={styles.button} onPress={goToToday}>
            <Text style={styles.today}>{translate('tavlo:toDay')}</Text>
          </Pressable>
        )}
        <Arrow label={isOpen ? 'Tháng trước' : 'Tuần trước'} turned="90deg" onPress={() => turn(-1)} />
        <Arrow label={isOpen ? 'Tháng sau' : 'Tuần sau'} turned="-90deg" onPress={() => turn(1)} />
      </View>
      <View style={styles.week} aria-hidden>
        {DAYS.map((i) => (
          <Text key={i} style={styles.weekday}>
            {ARRAY_SHORT_DAY[(i + 1) % 7]}
          </Text>
        ))}
      </View>
      <GestureDetector gesture={gesture} touchAction={onOpenChange ? 'none' : 'pan-y'}>
        <View role="radiogroup" aria-label="Lịch" style={styles.window} {...keys.listener}>
          <Animated.View style={row}>
            {(hasRest ? [-1, 0, 1] : [0]).map((step) => (
              <View
                key={slot + step}
                style={[styles.page, !!step && styles.neighbour, { left: `${(slot + step) * 100}%` }]}
                {...outOfReach(!!step)}
              >
                <CalendarPage
                  shown={step ? movedBy(step) : day}
                  selected={step ? undefined : day}
                  selectedRef={step ? undefined : keys.selected}
                  now={now}
                  marks={marks}
                  isOpen={isOpen}
                  isWhole={isOpen || (hasRest && !step && !!onOpenChange)}
                  hasOthers={!!onOpenChange}
                  open={open}
                  onPress={choose}
                />
              </View>
            ))}
          </Animated.View>
        </View>
      </GestureDetector>
      {onOpenChange && (
        <Pressable
          accessibilityLabel={isOpen ? 'Thu gọn về tuần' : 'Mở cả tháng'}
          aria-expanded={isOpen}
          hitSlop={0}
          style={styles.knob}
          onPress={() => onOpenChange(!isOpen)}
        >
          <View style={styles.bar} />
        </Pressable>
      )}
    </View>
  );
});

/**
 * The place of the shown week or month in the row of pages. A neighbour slides in from its side; what lies further away
 * is there at once.
 */
function useSlot(day: Day, isOpen: boolean) {
  const first = isOpen ? firstOfMonth(day) : mondayOf(day);
  const [seen, setSeen] = useState({ first, isOpen, slot: 0 });
  if (seen.first === first && seen.isOpen === isOpen) return seen.slot;
  const moved = (step: number) => (isOpen ? firstOfMonth(seen.first, step) : addDays(seen.first, 7 * step));
  const step = seen.isOpen === isOpen ? ([-1, 1].find((side) => moved(side) === first) ?? 0) : 0;
  setSeen({ first, isOpen, slot: seen.slot + step });
  return seen.slot + step;
}

/** The neighbours and the folded weeks wait until the screen has come up: nobody sees them before a swipe or a pull. */
function useHasRest() {
  const [hasRest, setHasRest] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setHasRest(true), REST_AFTER);
    return () => clearTimeout(timer);
  }, []);
  return hasRest;
}

/** In a browser the arrow keys move the selected day, as they do in any group of choices. */
function useArrowKeys(day: Day, onDayChange: (day: Day) => void) {
  const selected = useRef<View>(null);
  const isByKey = useRef(false);
  useEffect(() => {
    // Scrolling to it would shift the pages.
    if (isByKey.current) (selected.current as unknown as HTMLElement).focus({ preventScroll: true });
    isByKey.current = false;
  }, [day]);

  const onKeyDown = (event: KeyboardEvent) => {
    const monday = mondayOf(day);
    const next: Record<string, Day> = {
      ArrowLeft: addDays(day, -1),
      ArrowRight: addDays(day, 1),
      ArrowUp: addDays(day, -7),
      ArrowDown: addDays(day, 7),
      Home: monday,
      End: addDays(monday, 6),
      PageUp: firstOfMonth(day, -1),
      PageDown: firstOfMonth(day, 1),
    };
    const chosen = next[event.key];
    if (!chosen) return;
    event.preventDefault();
    isByKey.current = true;
    onDayChange(chosen);
  };
  return { selected, listener: { onKeyDown } };
}

const Arrow = ({ label, turned, onPress }: { label: string; turned: string; onPress: () => void }) => (
  <Pressable accessibilityLabel={label} hitSlop={0} style={styles.button} onPress={onPress}>
    <View style={{ transform: [{ rotate: turned }] }}>
      <KitIcon name="chevronDown" color="black" />
    </View>
  </Pressable>
);

const styles = StyleSheet.create({
  calendar: { backgroundColor: 'white', paddingBottom: 4 },
  head: { flexDirection: 'row', alignItems: 'center', minHeight: 44, paddingLeft: 16, paddingRight: 4 },
  title: { flex: 1, fontSize: 16, fontWeight: '600', color: 'black' },
  today: { fontSize: 14, fontWeight: '500', color: PRIMARY },
  button: { minWidth: 44, height: 44, paddingHorizontal: 8, alignItems: 'center', justifyContent: 'center' },
  week: { flexDirection: 'row', paddingHorizontal: 8, overflow: 'hidden' },
  weekday: { flex: 1, textAlign: 'center', fontSize: 12, lineHeight: 20, color: '#6F6F6F' },
  window: { overflow: 'hidden' },
  page: { width: '100%' },
  neighbour: { position: 'absolute', top: 0 },
  knob: { alignItems: 'center', justifyContent: 'center', height: 20 },
  bar: { width: 36, height: 4, borderRadius: 2, backgroundColor: '#C8C8C8' },
});
