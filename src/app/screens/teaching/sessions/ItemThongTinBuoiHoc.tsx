import { StyleSheet, View } from 'react-native';

import { Card } from '@/common/components/cards/Card';
import { sessionTitle } from '@/common/components/schedule/sessionTitle';
import { translate } from '@/core/i18n/translate';
import { ThemeResources } from '@/core/theme/resources';
import { dayOf, today } from '@/core/utils/days';
import { infoDiemDanh } from '@/core/utils/status';
import type { AttendanceState, ClassSession } from '@/network/records/classes';
import { Badge } from '@/platform/kit/Badge';
import { Text } from '@/platform/kit/Text';

import { RoomAndPeriods } from './RoomAndPeriods';

type Props = { data: ClassSession; state?: AttendanceState; onPress: (session: ClassSession) => void };

export const isToday = ({ ngay }: ClassSession) => dayOf(ngay) === today();

/** One session of a class; today's has an outline. */
export function ItemThongTinBuoiHoc({ data, state, onPress }: Props) {
  const { label, type } = infoDiemDanh(state);
  return (
    <Card style={[styles.card, isToday(data) && styles.today]} onPress={() => onPress(data)}>
      <View style={styles.head}>
        <Text fontWeight="500" numberOfLines={3} style={styles.title}>
          {sessionTitle(data)}
        </Text>
        <Badge scheme={type}>{label}</Badge>
      </View>
      <Text fontSize="xs" color="gray.500">
        {translate('tavlo:Type_learning')}: <Text color="primary.500">{data.loaiHinhHocTap || '--'}</Text>
      </Text>
      <RoomAndPeriods session={data} />
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 8, borderWidth: 1, borderColor: 'transparent' },
  today: { borderColor: ThemeResources.colors.primaryColor },
  head: { flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
  title: { flex: 1 },
});
