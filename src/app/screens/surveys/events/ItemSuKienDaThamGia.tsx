/*
 * Draws one row of the event lists: the days and times on the left, a pressable card on the right.
 * The state of the event picks the colour of the bar and of the type line, while the state of the
 * person's attendance picks the badge. Both are looked up by the server's own Vietnamese texts,
 * with a fallback for texts that the tables don't know.
 */
import { StyleSheet, View } from 'react-native';

import { Card } from '@/common/components/cards/Card';
import { translate } from '@/core/i18n/translate';
import { formatDate, TIME } from '@/core/utils/dateText';
import { WIDTH } from '@/core/utils/sizing';
import type { EventAttendance } from '@/network/records/events';
import { Badge, type BadgeScheme } from '@/platform/kit/Badge';
import { Text } from '@/platform/kit/Text';
import { colorOf } from '@/platform/kit/theme';

type Props = { item: EventAttendance; showModal: (item: EventAttendance) => void };

/**
 * The keys must match the server's texts exactly; another or a missing state turns blue in the
 * lookup below.
 */
const eventColors: Record<string, string> = { 'Chưa diễn ra': 'yellow.400', 'Đã diễn ra': 'green.400' };

const badges: Record<string, { text: string; scheme: BadgeScheme }> = {
  'Xác nhận': { text: 'Xác nhận', scheme: 'green' },
  'Chưa xác nhận': { text: 'Chờ phòng công tác sinh viên xác nhận', scheme: 'yellow' },
  'Từ chối': { text: 'Từ chối', scheme: 'red' },
};

/** An event with its days and times, and whether the office has confirmed the person. */
export function ItemSuKienDaThamGia({ item, showModal }: Props) {
  const { suKien, dataSuKien, trangThaiThamGia } = item;
  const color = eventColors[dataSuKien?.trangThai ?? ''] ?? 'blue.400';
  // Without a status there is no badge. An unknown status is shown as it came, in the default
  // colours, rather than hidden.
  const badge = trangThaiThamGia && (badges[trangThaiThamGia] ?? { text: trangThaiThamGia, scheme: 'default' });
  return (
    <View style={styles.row}>
      <Dates {...suKien} />
      <Card barColor={colorOf(color)} style={styles.card} onPress={() => showModal(item)}>
        {badge && <Badge scheme={badge.scheme}>{badge.text}</Badge>}
        <Text fontSize="xs" color={color}>
          {suKien?.loaiSuKien || translate('tavlo:Chua_cap_nhat')}
        </Text>
        <Text fontWeight="500" numberOfLines={3}>
          {suKien?.tenSuKien}
        </Text>
      </Card>
    </View>
  );
}

/**
 * When the event is missing, spreading it adds no props, so both times are undefined here instead
 * of the row failing.
 */
function Dates({ thoiGianBatDau, thoiGianKetThuc }: NonNullable<EventAttendance['suKien']>) {
  // Days are compared as formatted text, so an event that starts and ends on the same day shows
  // that day once, with both times under it. The year isn't part of the comparison.
  const [from, to] = [thoiGianBatDau, thoiGianKetThuc].map((time) => formatDate(time, 'DD/MM'));
  return (
    <View style={styles.dates}>
      <Text fontWeight="500">{from ?? '--'}</Text>
      <Time of={thoiGianBatDau} />
      {to && to !== from && <Text fontWeight="500">{to}</Text>}
      <Time of={thoiGianKetThuc} />
    </View>
  );
}

/**
 * Renamed on the way in, so that callers can write `of` and the body can read `time`.
 */
const Time = ({ of: time }: { of?: string }) => (
  <Text fontSize="xs" color="gray.500">
    {formatDate(time, TIME)}
  </Text>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: WIDTH(12) },
  // A day in one line on every phone.
  dates: { minWidth: 48, paddingTop: 8 },
  card: { flex: 1, gap: 6 },
});
