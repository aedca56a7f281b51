/*
 * Counts the sessions that a student missed and shows them as a fraction and as a percentage
 * circle, on a card that can be pressed. Both figures come from the same sessions array, so they
 * cannot disagree.
 */
import { StyleSheet, View } from 'react-native';

import { Card } from '@/common/components/cards/Card';
import { ABSENCES } from '@/core/constants/classes';
import { ThemeResources } from '@/core/theme/resources';
import { ItemIconSVG } from '@/icons/ItemIconSVG';
import { ProgressCircle } from '@/library/libcomponents/progress/ProgressCircle';
import type { ClassSession } from '@/network/records/classes';
import { Text } from '@/platform/kit/Text';
import { colorOf } from '@/platform/kit/theme';

/**
 * Names the card, the circle and the visible text alike.
 */
export const ABSENCE_RATE = 'Tỉ lệ vắng';

type Props = {
  /** With the signed-in student's own attendance. */
  sessions: ClassSession[];
  onPress: () => void;
};

/** How many of a class's sessions a student has missed. */
export function ThongKeDiemDanh({ sessions, onPress }: Props) {
  // A session without an attendance state is not counted as missed, but it still counts in the
  // total. With 12 sessions, of which 3 have a state in ABSENCES, the count is 3/12 and the circle
  // stands at 25.
  const missed = sessions.filter(({ trangThaiDiemDanhCaNhan: state }) => state && ABSENCES.includes(state)).length;
  // For an empty list this reads 0/0, and the circle is left out below, because 0 / 0 would give
  // it NaN.
  const count = `${missed}/${sessions.length} buổi`;
  return (
    <Card isMarked accessibilityLabel={`${ABSENCE_RATE}: ${count}`} style={styles.card} onPress={onPress}>
      {!!sessions.length && (
        <ProgressCircle
          progress={(missed / sessions.length) * 100}
          radius={28}
          strokeWidth={12}
          bg={colorOf('gray.200')}
          fg={colors.blue}
          textProgressStyle={styles.percent}
          accessibilityLabel={ABSENCE_RATE}
        />
      )}
      <View style={styles.texts}>
        <Text fontWeight="500">{ABSENCE_RATE}</Text>
        <Text fontWeight="700" color={colors.textBule}>
          {count}
        </Text>
      </View>
      <ItemIconSVG title="arrowright" color={colors.textBule} />
    </Card>
  );
}

const { colors } = ThemeResources;

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingVertical: 16 },
  percent: { fontSize: 11, color: '#161616', fontFamily: ThemeResources.fonts.BeVietnamProMedium },
  texts: { flex: 1, gap: 4 },
});
