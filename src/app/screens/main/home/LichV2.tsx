import { type ReactNode, useEffect, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';

import { CALENDAR_CHANGED, loadCalendar } from '@/common/components/calendar/loadCalendar';
import { EntryCard } from '@/common/components/schedule/EntryCard';
import { EntryDetail } from '@/common/components/schedule/EntryDetail';
import { NotLoaded } from '@/common/components/screen/NotLoaded';
import { subscribeEvent } from '@/core/eventBus';
import { translate } from '@/core/i18n/translate';
import { navigateScreen } from '@/core/navigation/navigation';
import { APP_SCREEN } from '@/core/navigation/screens';
import { KEY_STORAGE } from '@/core/storage/keys';
import { load, save } from '@/core/storage/storage';
import { useAccount } from '@/core/store/useAccount';
import { ThemeResources } from '@/core/theme/resources';
import { addDays, today } from '@/core/utils/days';
import { WIDTH } from '@/core/utils/sizing';
import { useMinute } from '@/core/utils/useClock';
import type { CalendarItem } from '@/network/records/calendar';
import { Skeleton } from '@/platform/kit/Skeleton';
import { Link } from '@/platform/kit/Text';

import { nextOf } from './nextOf';
import { useSection } from './refresh';
import { SectionDivider } from './SectionDivider';

const DAYS = 7;

/** The height of two cards of one line each and the link below them, which is what most people get. */
const USUAL_ROOM = 271;

const settlingFrom = (room: number) =>
  ({
    animationName: { from: { minHeight: room, maxHeight: room }, to: { minHeight: 0, maxHeight: 400 } },
    animationDuration: '0.4s',
    animationTimingFunction: 'ease-out',
  }) as const;

/** What comes next in the person's calendar; nothing at all when the week is free. */
export function LichV2() {
  const { isStaff } = useAccount();
  const { data, earlier, isLoading, reload, renew } = useSection(isStaff ? loadStaffWeek : loadStudentWeek, {
    isOfToday: true,
  });
  const now = useMinute();
  useEffect(() => subscribeEvent(CALENDAR_CHANGED, renew), [renew]);
  const [chosen, setChosen] = useState<CalendarItem>();
  // As high as last time, so that nothing moves when the entries come.
  const [room] = useState(() => load<number>(KEY_STORAGE.SCHEDULE_HEIGHT) ?? USUAL_ROOM);

  const shown = data ?? earlier;
  if (!shown && isLoading) return <Waiting height={room} />;

  const entries = nextOf(shown?.entries ?? [], now);
  const missing = shown?.missing ?? [translate('tavlo:Calendar')];
  const remember = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    // Below another screen, entries have no height.
    const isCovered = !layout.height && entries.length > 0;
    if (!isCovered && !missing.length) save(KEY_STORAGE.SCHEDULE_HEIGHT, layout.height);
  };
  return (
    <Settling from={room}>
      {/* Has its whole height at once, also while the room around it still changes. */}
      <View onLayout={remember}>
        {missing.length > 0 && <NotLoaded atEdge what={missing.join(', ')} onRetry={reload} />}
        {entries.length > 0 && (
          <>
            <View style={[styles.cards, !data && styles.outdated]}>
              {entries.map((entry, i) => (
                <EntryCard key={entry._id ?? i} home entry={entry} onPress={data && setChosen} />
              ))}
            </View>
            <Link color={ThemeResources.colors.grayText} style={styles.more} onPress={openCalendar}>
              {translate('tavlo:Expand')}
            </Link>
          </>
        )}
        {entries.length + missing.length > 0 && <SectionDivider />}
        <EntryDetail entry={chosen} onClose={() => setChosen(undefined)} onRefresh={renew} />
      </View>
    </Settling>
  );
}

/**
 * When the entries need more or less than the room that was kept, what lies below moves gradually: somebody may be
 * about to press it.
 */
function Settling({ from: room, children }: { from: number; children: ReactNode }) {
  const [settling] = useState(() => settlingFrom(room));
  const [hasSettled, setHasSettled] = useState(useReducedMotion());
  // A browser would play it anew with each later drawing.
  useEffect(() => {
    const timer = setTimeout(() => setHasSettled(true), 500);
    return () => clearTimeout(timer);
  }, []);
  return <Animated.View style={[styles.widget, !hasSettled && settling]}>{children}</Animated.View>;
}

const loadStaffWeek = () => loadWeek(true);
const loadStudentWeek = () => loadWeek(false);

function loadWeek(isStaff: boolean) {
  const end = new Date(`${addDays(today(), DAYS)}T23:59:59.999`);
  return loadCalendar(isStaff, { start: new Date().toISOString(), end: end.toISOString() });
}

const openCalendar = () => navigateScreen(APP_SCREEN.THOIKHOABIEUV2);

const Waiting = ({ height }: { height: number }) => (
  <View style={[styles.widget, styles.cards, { height }]}>
    {[1, 2].map((card) => (
      <View key={card} style={styles.waiting}>
        <Skeleton width="45%" height={14} rounded="sm" />
        <Skeleton height={68} />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  widget: { overflow: 'hidden' },
  cards: { gap: 12, paddingHorizontal: WIDTH(16) },
  outdated: { opacity: 0.5 },
  // The touch area reaches beyond the text without moving it.
  more: { alignSelf: 'center', marginTop: 4, marginBottom: -8, padding: 12 },
  waiting: { gap: 10 },
});
