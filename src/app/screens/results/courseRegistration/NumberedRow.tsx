/*
 * Draws a course as a numbered card, for the open courses as well as for the classes of the plan.
 * The frame, number, name and credits are the same in both; the caller supplies what differs,
 * which is the right end, the lines below the credits and the greying.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/common/components/cards/Card';
import { translate } from '@/core/i18n/translate';
import { ThemeResources } from '@/core/theme/resources';
import type { Course } from '@/network/records/classes';
import { Center } from '@/platform/kit/Box';
import { Text } from '@/platform/kit/Text';

type Props = {
  /**
   * Shown as it is, so the caller counts from 1.
   */
  number: number;
  /**
   * Without a course the card still shows, with '--' for its texts. Name and code also fall back
   * when they are empty, whereas credits do so only when missing, so 0 is shown as 0.
   */
  course?: Course;
  /** Greyed, as it is in the plan already. */
  isMarked?: boolean;
  /**
   * Belongs to the whole card, not just to what stands at its right end.
   */
  onPress: () => void;
  /** At the right end of the name. */
  right: ReactNode;
  /** Below the credits. */
  children?: ReactNode;
};

/** A course in one of the planner's lists. */
export const NumberedRow = ({ number, course, isMarked = false, onPress, right, children }: Props) => (
  <Card style={[styles.row, isMarked && styles.marked]} onPress={onPress}>
    <Center bg="primary.500" baseStyle={styles.number}>
      <Text fontSize="xs" color="white">
        {number}
      </Text>
    </Center>
    <View style={styles.texts}>
      <View style={styles.head}>
        <Text fontWeight="500" style={styles.name}>
          {course?.ten || '--'} <Text color="gray.500">({course?.ma || '--'})</Text>
        </Text>
        {right}
      </View>
      <Text fontSize="xs" color="gray.500">
        {translate('tavlo:Number_of_credits')}: {course?.soTinChi ?? '--'}
      </Text>
      {children}
    </View>
  </Card>
);

/**
 * The texts take all the width beside the number, and the name all that is left by the right end,
 * so a long name wraps instead of pushing the right end out.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  marked: { backgroundColor: ThemeResources.colors.grey101 },
  number: { width: 24, height: 24, borderRadius: 12 },
  texts: { flex: 1, gap: 4 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flex: 1 },
});
