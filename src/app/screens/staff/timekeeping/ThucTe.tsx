import { StyleSheet, View } from 'react-native';

import { DayHeading } from '@/common/components/calendar/Agenda';
import { sectionsOf } from '@/common/components/calendar/sections';
import { EMapColorTrangThaiLamNgoaiGio } from '@/core/constants/weeklySchedule';
import { translate } from '@/core/i18n/translate';
import { formatDate, TIME } from '@/core/utils/dateText';
import { dayOf } from '@/core/utils/days';
import { HEIGHT, WIDTH } from '@/core/utils/sizing';
import type { OvertimeEntry } from '@/network/records/staff';
import { Text } from '@/platform/kit/Text';

import { ColorCard } from './ColorCard';
import { loadOvertime } from './loadOvertime';
import { MonthPage } from './MonthPage';
import type { Month } from './periods';

/** The overtime that was worked, a month at a time. */
export const ThucTe = () => (
  <MonthPage load={loadMonth} marksOf={marksOf}>
    {({ entries }, day) => {
      const ofDay = entries.filter(({ tuNgay }) => dayOf(tuNgay) === day);
      return (
        <View style={styles.day}>
          <DayHeading day={day} />
          {ofDay.map((entry, i) => (
            <Overtime key={entry._id ?? i} entry={entry} />
          ))}
          {!ofDay.length && <Text color="gray.500">{translate('tavlo:No_data')}</Text>}
        </View>
      );
    }}
  </MonthPage>
);

const loadMonth = ({ thang, nam }: Month) => loadOvertime({ thang, nam, loai: 'lam-ngoai-gio' });

const colorOf = ({ loaiLamThemGio = '' }: OvertimeEntry) => EMapColorTrangThaiLamNgoaiGio[loaiLamThemGio];

const marksOf = ({ entries }: { entries: OvertimeEntry[] }) =>
  Object.fromEntries(
    sectionsOf(entries, ({ tuNgay }) => dayOf(tuNgay)).map(({ title, data }) => [
      title,
      data.map((entry) => colorOf(entry) ?? 'transparent'),
    ]),
  );

function Overtime({ entry }: { entry: OvertimeEntry }) {
  const times = [entry.thoiGianBatDau, entry.thoiGianKetThuc];
  const hasTwoDays = dayOf(times[0]) !== dayOf(times[1]);
  return (
    <View style={styles.entry}>
      <View style={styles.times}>
        {times.map((time, i) => (
          <View key={i}>
            <Text>{formatDate(time, TIME)}</Text>
            {hasTwoDays && (
              <Text fontSize="xs" color="gray.500">
                {formatDate(time, 'DD/MM')}
              </Text>
            )}
          </View>
        ))}
      </View>
      <View style={styles.card}>
        <ColorCard
          color={colorOf(entry)}
          title={entry.loaiLamThemGio}
          lines={[
            ['Số giờ làm thêm', entry.soGioLamThem || undefined],
            ['Nội dung công việc', entry.congViecLamThem],
          ]}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  day: { gap: HEIGHT(16) },
  entry: { flexDirection: 'row', gap: WIDTH(12) },
  times: { minWidth: WIDTH(40), justifyContent: 'space-between' },
  card: { flex: 1 },
});
