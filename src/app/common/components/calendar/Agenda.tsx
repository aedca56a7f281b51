import { memo, useCallback, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { LOAI_SU_KIEN } from '@/core/constants/calendar';
import { colorLoaiDoiTuongChuTri } from '@/core/constants/weeklySchedule';
import { translate } from '@/core/i18n/translate';
import { selectAppConfig } from '@/core/store/selectors';
import { compareFunction, getDayOfWeek, renderCalendar } from '@/core/utils/calendar';
import { type Day, dayText, today, weekday } from '@/core/utils/days';
import { WIDTH } from '@/core/utils/sizing';
import type { CalendarItem } from '@/network/records/calendar';
import { Heading } from '@/platform/kit/Text';

import { ItemCalendar } from '../cards/ItemCalendar';
import { EntryDetail } from '../schedule/EntryDetail';
import { DayList, type DaySection } from './DayList';

type Props = {
  sections: readonly DaySection<CalendarItem>[];
  day: Day;
  onDayInView?: (day: Day) => void;
  onRefresh?: () => void;
  /** The entries can't be pressed. */
  isPlain?: boolean;
};

/** The entries of a calendar by day. A press shows the entry's details. */
export const Agenda = memo(function Agenda({ sections, day, onDayInView, onRefresh, isPlain }: Props) {
  const { colorCalendar } = useSelector(selectAppConfig);
  const [chosen, setChosen] = useState<CalendarItem>();
  const colors = useMemo(
    () => Object.fromEntries((colorCalendar ?? []).map(({ loaiLich, maMau }) => [loaiLich, maMau])),
    [colorCalendar],
  );
  const renderDay = useCallback(
    ({ title, data }: DaySection<CalendarItem>) => (
      <View style={styles.day}>
        <Heading fontSize="md">{headingOf(title)}</Heading>
        {[...data].sort(compareFunction).map((entry) => (
          <ItemCalendar
            key={entry._id}
            timeStart={entry.thoiGianBatDau ?? entry.tuNgay}
            timeEnd={entry.thoiGianKetThuc ?? entry.denNgay}
            {...renderCalendar(entry)}
            color={
              entry.loaiSuKien === LOAI_SU_KIEN.LICH_LAM_VIEC_TUAN
                ? colorLoaiDoiTuongChuTri[entry.loaiDoiTuong ?? '']
                : colors[entry.loaiSuKien]
            }
            onPress={isPlain ? undefined : () => setChosen(entry)}
          />
        ))}
      </View>
    ),
    [colors, isPlain],
  );
  return (
    <>
      <DayList sections={sections} day={day} onDayInView={onDayInView} renderDay={renderDay} />
      <EntryDetail entry={chosen} onClose={() => setChosen(undefined)} onRefresh={onRefresh} />
    </>
  );
});

export const headingOf = (day: Day) =>
  day === today() ? translate('tavlo:toDay') : `${getDayOfWeek(weekday(day))}, ${dayText(day)}`;

const styles = StyleSheet.create({ day: { gap: 12, paddingHorizontal: WIDTH(16), paddingTop: 16 } });
