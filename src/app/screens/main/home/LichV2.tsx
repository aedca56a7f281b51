import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';
import { useSelector } from 'react-redux';

import { ItemCalendar } from '@/common/components/cards/ItemCalendar';
import { EntryDetail } from '@/common/components/schedule/EntryDetail';
import { translate } from '@/core/i18n/translate';
import { navigateScreen } from '@/core/navigation/navigation';
import { APP_SCREEN } from '@/core/navigation/screens';
import { selectAppConfig } from '@/core/store/selectors';
import { ThemeResources } from '@/core/theme/resources';
import { renderCalendar } from '@/core/utils/calendar';
import { WIDTH } from '@/core/utils/sizing';
import type { CalendarItem } from '@/network/records/calendar';
import { Link } from '@/platform/kit/Text';

import { useSection } from './refresh';
import { SectionDivider } from './SectionDivider';
import { loadUpcoming } from './upcoming';

const SHOWN = 2;

/** What lies below gives way step by step: somebody may be about to press it. */
const unfolding = {
  animationName: { from: { maxHeight: 0, opacity: 0 }, to: { maxHeight: 400, opacity: 1 } },
  animationDuration: '0.4s',
  animationTimingFunction: 'ease-out',
} as const;

/** What comes next in the person's calendar; nothing at all when the week is free. */
export function LichV2() {
  const { account, colorCalendar = [] } = useSelector(selectAppConfig);
  const { data: entries = [], reload } = useSection(() => loadUpcoming(account?.isGiaoVien));
  const isStill = useReducedMotion();
  const [chosen, setChosen] = useState<CalendarItem>();

  const colors = Object.fromEntries(colorCalendar.map(({ loaiLich, maMau }) => [loaiLich, maMau]));
  return (
    <>
      {entries.length > 0 && (
        <Animated.View style={[styles.widget, !isStill && unfolding]}>
          <View style={styles.cards}>
            {entries.slice(0, SHOWN).map((entry) => (
              <ItemCalendar
                key={entry._id}
                home
                timeStart={entry.thoiGianBatDau ?? entry.tuNgay}
                timeEnd={entry.thoiGianKetThuc ?? entry.denNgay}
                {...renderCalendar(entry)}
                color={colors[entry.loaiSuKien]}
                onPress={() => setChosen(entry)}
              />
            ))}
          </View>
          <Link color={ThemeResources.colors.grayText} style={styles.more} onPress={openCalendar}>
            {translate('tavlo:Expand')}
          </Link>
          <SectionDivider />
        </Animated.View>
      )}
      <EntryDetail entry={chosen} onClose={() => setChosen(undefined)} onRefresh={() => void reload()} />
    </>
  );
}

const openCalendar = () => navigateScreen(APP_SCREEN.THOIKHOABIEUV2);

const styles = StyleSheet.create({
  widget: { overflow: 'hidden' },
  cards: { gap: 12, paddingHorizontal: WIDTH(16) },
  more: { alignSelf: 'center', marginTop: 12, padding: 4 },
});
