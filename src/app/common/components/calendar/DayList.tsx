import {
  memo,
  type ReactNode,
  type RefObject,
  useDeferredValue,
  useEffect,
  useMemo,
  useReducer,
  useRef,
  useState,
} from 'react';
import { FlatList, type LayoutChangeEvent, StyleSheet, View } from 'react-native';

import { translate } from '@/core/i18n/translate';
import { ThemeResources } from '@/core/theme/resources';
import { type Day, dayText } from '@/core/utils/days';
import { useLatest } from '@/core/utils/hooks';
import { getHeight } from '@/core/utils/sizing';
import { useToday } from '@/core/utils/useClock';
import { Text } from '@/platform/kit/Text';

import { endsAboveAddPlus } from '../buttons/AddPlus';
import { EndRoom } from '../screen/EndRoom';
import { ItemTrong } from '../screen/ItemTrong';
import { type Motion, moved } from './dayMotion';

/** A day and what it holds. */
export type DaySection<Row> = { title: Day; data: readonly Row[] };

type Props<Row> = {
  /** In the order of their days. */
  sections: readonly DaySection<Row>[];
  /**
   * The list goes there when this changes; a day without a section leaves it where it is. Sections of other days show
   * from this day on.
   */
  day: Day;
  /** The person has scrolled to another day. */
  onDayInView?: (day: Day) => void;
  /** Draws a day with its heading. One that stays the same function spares the days that are drawn already. */
  renderDay: (section: DaySection<Row>) => ReactNode;
  /** About how high a row is: the nearer, the less the list has to correct itself after a leap. */
  rowHeight?: number;
};

/** How near the top a day must be to count as the one in view. */
const NEAR = 10;
const AT_REST = 100;
const HEADING = 48;

/** The days of a calendar below one another, with a label that names the one at the top. */
export function DayList<Row>(props: Props<Row>) {
  // The calendar answers a press first, the list a moment later.
  const later = useDeferredValue(props as Props<unknown>);
  const dayNow = useLatest(props.day);
  return <Days {...later} dayNow={dayNow} />;
}

type DaysProps = Props<unknown> & {
  /** The calendar's own day, which the list follows a moment later. */
  dayNow: RefObject<Day>;
};

const Days = memo(function Days({ sections, day, dayNow, onDayInView, renderDay, rowHeight = 103 }: DaysProps) {
  const list = useRef<FlatList<DaySection<unknown>>>(null);
  // How high each day turned out, which still holds when the sections change.
  const [heights] = useState(() => new Map<Day, number>());
  const places = useMemo(() => placesOf(sections, rowHeight, heights), [sections, rowHeight, heights]);
  const [inView, setInView] = useState<Day>();
  const [height, setHeight] = useState(getHeight);
  const motion = useRef<Motion>({ state: 'resting', y: 0 });
  const scrolledTo = useRef(0);
  // Below another screen, a browser's list has no height and can't be sent anywhere.
  const isHidden = useRef(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const indexOf = (wanted: Day) => sections.findIndex(({ title }) => title === wanted);

  /** For when the list has stopped. True when it isn't where it should be yet, and so will stop once more. */
  const settle = useLatest(() => {
    if (isHidden.current) return false;
    const y = scrolledTo.current;
    const before = motion.current;
    const goal = before.state === 'going' ? before.to : before.at;
    const index = goal ? indexOf(goal) : -1;
    const place = sections[index] && { ...places.of(index), isMeasured: places.knows(sections[index].title) };
    const top = sections.findLast((_, i) => places.of(i).offset <= y + NEAR)?.title;
    const now = moved(before, { type: 'still', y, top, place });
    motion.current = now;
    if (now.state === 'going') {
      if (now !== before && now.sentTo !== undefined) {
        list.current?.scrollToOffset({ offset: now.sentTo, animated: false });
      }
      return true;
    }
    setInView(now.isNew ? undefined : top);
    // The calendar follows what is read here, but not while it has just been turned itself and the list is to follow.
    const isRead = now.state === 'resting' && !now.isHeld && now.at === top && dayNow.current === day;
    if (isRead && top && top !== inView) onDayInView?.(top);
    return false;
  });
  const wait = () => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      timer.current = undefined;
      if (settle.current()) wait();
    }, AT_REST);
  };

  const [, redraw] = useReducer((times: number) => times + 1, 0);
  const measured = useLatest((title: Day, height: number) => {
    // While the list is hidden, its days have no height either.
    const by = height && places.measure(title, height);
    if (!by) return;
    // The room below the last day depends on how high that is.
    if (title === sections.at(-1)?.title) redraw();
    // A day that is drawn late moves those below it, or the list's end.
    const before = motion.current;
    motion.current = moved(before, { type: 'measured', day: title, by });
    if (motion.current !== before) wait();
  });

  const start = indexOf(day);
  /** The place of the day or, where it holds nothing, of the next one. */
  const nearest = () => {
    const next = sections.findIndex(({ title }) => title >= day);
    return next < 0 ? sections.length - 1 : next;
  };
  // The day that people see first is drawn together with the list, all others a moment later.
  const [opensWith] = useState(() => sections[nearest()]?.title);
  const goTo = (index: number, animated: boolean) => {
    if (index >= 0) list.current?.scrollToOffset({ offset: places.of(index).offset, animated });
    wait();
  };
  const resized = ({ nativeEvent }: LayoutChangeEvent) => {
    const wasHidden = isHidden.current;
    isHidden.current = !nativeEvent.layout.height;
    if (isHidden.current) {
      // Left before it came to rest, it has been read nowhere, and will be back at the calendar's day.
      if (timer.current && motion.current.state !== 'going') motion.current = { state: 'going', to: dayNow.current };
      return;
    }
    setHeight(nativeEvent.layout.height);
    if (wasHidden && motion.current.state === 'going') goTo(indexOf(motion.current.to), false);
  };
  const followDay = useLatest(() => {
    const before = motion.current;
    motion.current = moved(before, { type: 'asked', day, isNew: start < 0 && before.isNew });
    if (motion.current !== before) goTo(start, true);
  });
  const taken = useRef('');
  const takeSections = useLatest(() => {
    const index = nearest();
    const days = sections.map(({ title }) => title).join();
    // The same days were renewed: somebody may be reading them.
    if (index < 0 || days === taken.current) return;
    taken.current = days;
    motion.current = { state: 'going', to: sections[index]!.title, isNew: true };
    goTo(index, false);
  });
  useEffect(() => followDay.current(), [day, followDay]);
  useEffect(() => takeSections.current(), [sections, takeSections]);
  useEffect(() => () => clearTimeout(timer.current), []);

  if (!sections.length) return <ItemTrong />;
  // So that the last day, too, can come to the top.
  const roomAtEnd = height - places.of(sections.length - 1).length;
  return (
    <View style={styles.box} onLayout={resized}>
      <FlatList
        ref={list}
        data={sections}
        keyExtractor={({ title }) => title}
        renderItem={({ item, index }) => (
          <DayView
            section={item}
            isDueAtOnce={item.title === opensWith}
            room={places.of(index).length}
            renderDay={renderDay}
            measured={measured}
          />
        )}
        getItemLayout={(_, index) => places.of(index)}
        initialScrollIndex={start > 0 ? start : undefined}
        initialNumToRender={1}
        maxToRenderPerBatch={1}
        windowSize={5}
        maintainVisibleContentPosition={{ minIndexForVisible: 0 }}
        showsVerticalScrollIndicator={false}
        ListFooterComponent={
          <View style={[endsAboveAddPlus, { minHeight: roomAtEnd }]}>
            <EndRoom />
          </View>
        }
        onScrollBeginDrag={() => {
          motion.current = moved(motion.current, { type: 'grabbed' });
          wait();
        }}
        onScroll={({ nativeEvent }) => {
          if (!nativeEvent.layoutMeasurement.height) return;
          scrolledTo.current = nativeEvent.contentOffset.y;
          wait();
        }}
        scrollEventThrottle={20}
      />
      {inView && <PinnedDay day={inView} />}
    </View>
  );
});

type DayViewProps = Pick<Props<unknown>, 'renderDay'> & {
  section: DaySection<unknown>;
  isDueAtOnce: boolean;
  /** The height to keep free until it is drawn. */
  room: number;
  measured: RefObject<(day: Day, height: number) => void>;
};

const DayView = memo(
  function DayView({ section, isDueAtOnce, room, renderDay, measured }: DayViewProps) {
    // A full day takes longer than a frame. Drawn a moment late, it can be interrupted, so that scrolling stays smooth.
    const isDue = useDeferredValue(true, isDueAtOnce);
    const measure = ({ nativeEvent }: LayoutChangeEvent) => measured.current(section.title, nativeEvent.layout.height);
    if (!isDue) return <View style={{ height: room }} />;
    // With a key of its own: a view that gets its onLayout later never reports in a browser.
    return (
      <View key="drawn" onLayout={measure}>
        {renderDay(section)}
      </View>
    );
  },
  (before, now) => before.section === now.section && before.renderDay === now.renderDay,
);

/** Where each day stands. A day that was never drawn is taken to be as high as its rows let expect. */
function placesOf(sections: readonly DaySection<unknown>[], rowHeight: number, heights: Map<Day, number>) {
  let offsets: number[] = [];
  const heightOf = ({ title, data }: DaySection<unknown>) => heights.get(title) ?? HEADING + rowHeight * data.length;
  return {
    knows: (day: Day) => heights.has(day),
    of(index: number) {
      for (let i = offsets.length; i <= index; i++) offsets[i] = i ? offsets[i - 1]! + heightOf(sections[i - 1]!) : 0;
      return { index, offset: offsets[index]!, length: sections[index] ? heightOf(sections[index]) : 0 };
    },
    /** How much higher the day is than expected. */
    measure(day: Day, height: number) {
      const section = sections.find(({ title }) => title === day);
      const by = section ? height - heightOf(section) : 0;
      heights.set(day, height);
      if (by) offsets = [];
      return by;
    },
  };
}

/** At the right, where it covers no heading. */
function PinnedDay({ day }: { day: Day }) {
  const isToday = day === useToday();
  return (
    <View style={styles.pinned}>
      <Text style={styles.label}>{isToday ? translate('tavlo:toDay') : dayText(day)}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flex: 1 },
  pinned: {
    position: 'absolute',
    top: 8,
    right: 16,
    paddingHorizontal: 14,
    paddingVertical: 5,
    borderRadius: 16,
    backgroundColor: 'white',
    boxShadow: '0 1px 6px rgba(0, 0, 0, 0.25)',
    pointerEvents: 'none',
  },
  label: { fontSize: 13, fontFamily: ThemeResources.fonts.BeVietnamProMedium },
});
