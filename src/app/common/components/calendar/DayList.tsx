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
import { type Day, dayText, today } from '@/core/utils/days';
import { useLatest } from '@/core/utils/hooks';
import { getHeight } from '@/core/utils/sizing';
import { Text } from '@/platform/kit/Text';

import { EndRoom } from '../screen/EndRoom';
import { ItemTrong } from '../screen/ItemTrong';

/** A day and what it holds. */
export type DaySection<Row> = { title: Day; data: readonly Row[] };

type Props<Row> = {
  /** In the order of their days. */
  sections: readonly DaySection<Row>[];
  /**
   * The list goes there when this changes; a day without a section leaves it where it is. New sections show from this
   * day on.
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
  return <Days {...later} />;
}

type Scroll = {
  /** Where the list stands. */
  y: number;
  /** The day that it is on its way to: what it passes doesn't count as read. */
  aim?: Day;
  tried?: number;
  /** Where it came to rest, until the person scrolls on. */
  arrived?: Day;
  /** Opened with new sections: their first heading stands at the top and needs no label. */
  isNew?: boolean;
  /** The day that was last reported. */
  told?: Day;
  timer?: ReturnType<typeof setTimeout>;
};

const Days = memo(function Days({ sections, day, onDayInView, renderDay, rowHeight = 103 }: Props<unknown>) {
  const list = useRef<FlatList<DaySection<unknown>>>(null);
  // Known heights outlive a change of the sections.
  const [heights] = useState(() => new Map<Day, number>());
  const places = useMemo(() => placesOf(sections, rowHeight, heights), [sections, rowHeight, heights]);
  const [inView, setInView] = useState<Day>();
  const [height, setHeight] = useState(getHeight);
  const scroll = useRef<Scroll>({ y: 0 });
  const indexOf = (wanted?: Day) => sections.findIndex(({ title }) => title === wanted);

  /** Whether the list has to come to rest once more. */
  const settle = useLatest(() => {
    const { y, tried } = scroll.current;
    const index = indexOf(scroll.current.aim);
    const aim = sections[index]?.title;
    if (aim && !places.knows(aim)) return true;
    const offset = aim ? places.of(index).offset : y;
    if (Math.abs(offset - y) > 1 && offset !== tried) {
      // The days on the way were higher than expected. A second try would change nothing: the list ends here.
      scroll.current.tried = offset;
      list.current?.scrollToOffset({ offset, animated: false });
      return true;
    }
    const top = sections.findLast((_, i) => places.of(i).offset <= y + NEAR)?.title;
    Object.assign(scroll.current, { aim: undefined, arrived: aim, isNew: scroll.current.isNew && !!aim });
    setInView(scroll.current.isNew ? undefined : top);
    if (!aim && top && top !== inView) {
      scroll.current.told = top;
      onDayInView?.(top);
    }
    return false;
  });
  const wait = () => {
    clearTimeout(scroll.current.timer);
    scroll.current.timer = setTimeout(() => settle.current() && wait(), AT_REST);
  };

  const [, redraw] = useReducer((times: number) => times + 1, 0);
  const measured = useLatest((title: Day, height: number) => {
    if (!places.measure(title, height)) return;
    // The room below the last day depends on how high that is.
    if (title === sections.at(-1)?.title) redraw();
    // A day that is drawn late moves those below it, or the list's end.
    const aim = scroll.current.aim ?? scroll.current.arrived;
    if (!aim) return;
    Object.assign(scroll.current, { aim, tried: undefined });
    wait();
  });

  const start = indexOf(day);
  /** The place of the day or, where it holds nothing, of the next one. */
  const nearest = () => {
    const next = sections.findIndex(({ title }) => title >= day);
    return next < 0 ? sections.length - 1 : next;
  };
  // What people wait for is there with the list.
  const [opensWith] = useState(() => sections[nearest()]?.title);
  const goTo = (index: number, isNew: boolean) => {
    if (index < 0) return;
    Object.assign(scroll.current, { aim: sections[index]?.title, isNew, tried: undefined, told: undefined });
    list.current?.scrollToOffset({ offset: places.of(index).offset, animated: !isNew });
  };
  const followDay = useLatest(() => {
    // When the calendar only follows the list, it stands there already.
    if (day !== scroll.current.told) goTo(start, false);
  });
  const takeSections = useLatest(() => goTo(nearest(), true));
  useEffect(() => followDay.current(), [day, followDay]);
  useEffect(() => takeSections.current(), [sections, takeSections]);
  useEffect(() => () => clearTimeout(scroll.current.timer), []);

  if (!sections.length) return <ItemTrong />;
  // So that the last day, too, can come to the top.
  const roomAtEnd = height - places.of(sections.length - 1).length;
  return (
    <View style={styles.box} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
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
          <View style={{ minHeight: roomAtEnd }}>
            <EndRoom />
          </View>
        }
        // Whoever takes hold of the list on its way goes elsewhere.
        onScrollBeginDrag={() => (scroll.current.aim = undefined)}
        onScroll={({ nativeEvent }) => {
          scroll.current.y = nativeEvent.contentOffset.y;
          if (!scroll.current.aim) scroll.current.arrived = undefined;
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
    measure(day: Day, height: number) {
      if (heights.get(day) === height) return false;
      heights.set(day, height);
      offsets = [];
      return true;
    },
  };
}

/** At the right, where it covers no heading. */
const PinnedDay = ({ day }: { day: Day }) => (
  <View style={styles.pinned}>
    <Text style={styles.label}>{day === today() ? translate('tavlo:toDay') : dayText(day)}</Text>
  </View>
);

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
