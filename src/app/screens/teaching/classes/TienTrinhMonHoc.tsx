/*
 * Shows how far a class has come, as a fraction in the heading and as a bar beneath it. The
 * sessions' dates are turned into days and compared with today's, so progress follows the calendar
 * and not whether attendance was taken.
 */
import { StyleSheet, View } from 'react-native';

import { Card } from '@/common/components/cards/Card';
import { translate } from '@/core/i18n/translate';
import { ThemeResources } from '@/core/theme/resources';
import { dayOf } from '@/core/utils/days';
import { useToday } from '@/core/utils/useClock';
import { ItemIconSVG } from '@/icons/ItemIconSVG';
import type { ClassSession } from '@/network/records/classes';
import { Progress } from '@/platform/kit/Progress';
import { Text } from '@/platform/kit/Text';

type Props = { sessions: ClassSession[]; onPress: () => void };

/** How many of a class's sessions have been held, today's included. */
export function TienTrinhMonHoc({ sessions, onPress }: Props) {
  const now = useToday();
  const days = sessions.map(({ ngay }) => dayOf(ngay));
  // A session whose date gives no day stays in the total but is not counted as held. With sessions
  // on the 1st, 8th and 15th of a month and today the 8th, done is 2 and the heading reads 2/3.
  const done = days.filter((day) => day && day <= now).length;
  const title = translate('tavlo:Tien_trinh_mon_hoc');
  return (
    <Card accessibilityLabel={`${title}: ${done}/${sessions.length}`} style={styles.card} onPress={onPress}>
      <View style={styles.heading}>
        <Text fontWeight="600" style={styles.title}>
          {title}
        </Text>
        <Text fontWeight="600" color="#B31820">
          {`${done}/${sessions.length}`}
        </Text>
        <ItemIconSVG title="arrowright" color={colors.blueLight} />
      </View>
      <Progress value={(done / sessions.length) * 100} color={colors.green} accessibilityLabel={title} />
    </Card>
  );
}

const { colors } = ThemeResources;

const styles = StyleSheet.create({
  card: { gap: 12, paddingVertical: 16 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { flex: 1 },
});
