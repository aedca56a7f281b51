import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { ItemCalendar } from '@/common/components/cards/ItemCalendar';
import { EntryDetail } from '@/common/components/schedule/EntryDetail';
import { translate } from '@/core/i18n/translate';
import { navigateScreen } from '@/core/navigation/navigation';
import { APP_SCREEN } from '@/core/navigation/screens';
import { selectAppConfig } from '@/core/store/selectors';
import { ThemeResources } from '@/core/theme/resources';
import { renderCalendar } from '@/core/utils/calendar';
import type { CalendarItem } from '@/network/records/calendar';
import { Link } from '@/platform/kit/Text';

import { useSection } from './refresh';
import { SectionDivider } from './SectionDivider';
import { loadUpcoming } from './upcoming';

const SHOWN = 2;

/** What comes next in the person's calendar; nothing at all when the week is free. */
export function LichV2() {
  const { account, colorCalendar = [] } = useSelector(selectAppConfig);
  const { data: entries = [], isLoading, reload } = useSection(() => loadUpcoming(account?.isGiaoVien));
  const [chosen, setChosen] = useState<CalendarItem>();

  const colors = Object.fromEntries(colorCalendar.map(({ loaiLich, maMau }) => [loaiLich, maMau]));
  return (
    <>
      {!isLoading && entries.length > 0 && (
        <>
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
        </>
      )}
      <EntryDetail entry={chosen} onClose={() => setChosen(undefined)} onRefresh={() => void reload()} />
    </>
  );
}

const openCalendar = () => navigateScreen(APP_SCREEN.THOIKHOABIEUV2);

const styles = StyleSheet.create({
  cards: { gap: 12, paddingHorizontal: 16 },
  more: { alignSelf: 'center', marginTop: 12, padding: 4 },
});
