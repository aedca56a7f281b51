/*
 * Draws a short bar in place of a day's heading and, below it, two rows with a narrow and a wide
 * block of text lines.
 */
import { StyleSheet, View } from 'react-native';

import { WIDTH } from '@/core/utils/sizing';
import { Skeleton, SkeletonText } from '@/platform/kit/Skeleton';

/** Stands in for a list by days while it loads. */
export const SkeletonCalendarWeek = () => (
  <View style={styles.day}>
    <Skeleton height={16} width="30%" rounded="sm" />
    {[1, 2].map((row) => (
      <View key={row} style={styles.row}>
        <SkeletonText lines={2} width="20%" />
        <SkeletonText lines={4} width="75%" />
      </View>
    ))}
  </View>
);

/**
 * The blocks take 20% and 75% of a row, so 5% stays free between them.
 */
const styles = StyleSheet.create({
  day: { gap: 24, paddingHorizontal: WIDTH(16), paddingTop: 16 },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
});
