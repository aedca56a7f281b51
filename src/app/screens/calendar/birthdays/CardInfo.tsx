/*
 * Draws one person's birthday as a card with name, day, position and unit, plus a badge when the
 * day is today. The two text helpers are exported because the list screen uses them as well, for
 * its day headings and its popup.
 */
import { StyleSheet, View } from 'react-native';

import { Card } from '@/common/components/cards/Card';
import { ThemeResources } from '@/core/theme/resources';
import { dayOf } from '@/core/utils/days';
import type { StaffBirthday } from '@/network/records/staff';
import { Badge } from '@/platform/kit/Badge';
import { Text } from '@/platform/kit/Text';
import { Picture } from '@/platform/Picture';

/**
 * The card hands its person back to onPress, so the list can pass one function to all cards
 * instead of a closure for each.
 */
type Props = { person: StaffBirthday; isToday: boolean; onPress: (person: StaffBirthday) => void };

/** Whose birthday it is. */
export function CardInfo({ person, isToday, onPress }: Props) {
  // An undefined day takes the default of dashed: '--' splits into three empty parts and is joined
  // to '--' again, while '2001-02-28' becomes '28-02-2001'.
  const { ngaySinh, chucVuChinh, donViChinh } = person;
  return (
    <Card style={styles.card} onPress={() => onPress(person)}>
      <Picture source={ThemeResources.images.logoApp} resizeMode="contain" style={styles.logo} />
      <View style={styles.texts}>
        <View style={styles.name}>
          <Text fontSize="md" fontWeight="500">
            {nameOf(person)}
          </Text>
          <Text fontSize="md" fontWeight="500">
            ({dashed(dayOf(ngaySinh))})
          </Text>
        </View>
        <Text fontSize="sm" color="gray.500">
          {chucVuChinh?.ten || '--'} - {donViChinh?.ten || '--'}
        </Text>
      </View>
      {isToday && (
        <Badge scheme="info" variant="solid">
          N
        </Badge>
      )}
    </Card>
  );
}

/**
 * Empty parts are dropped before joining, so a missing hoDem leaves no leading space, and an empty
 * record gives ''.
 */
export const nameOf = ({ hoDem, ten }: StaffBirthday) => [hoDem, ten].filter(Boolean).join(' ');

/** "DD-MM-YYYY" */
export const dashed = (day = '--') => day.split('-').reverse().join('-');

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  logo: { width: 36, height: 36, borderRadius: 18 },
  // The date is never broken.
  name: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 5 },
  texts: { flex: 1, gap: 4 },
});
