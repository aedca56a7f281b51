/*
 * Draws a session as an icon, its name and its times. The icon depends on the clock as well as on
 * the props, so it changes by itself on an open page.
 */
import { StyleSheet, View } from 'react-native';

import { isOpenNow } from '@/core/utils/dateRanges';
import { formatDate, TIME } from '@/core/utils/dateText';
import { WIDTH } from '@/core/utils/sizing';
import { withCode } from '@/core/utils/text';
import { useClock } from '@/core/utils/useClock';
import { VectorIcon } from '@/icons/VectorIcon';
import type { ClassSession } from '@/network/records/classes';
import { Text } from '@/platform/kit/Text';

/**
 * Name and code aren't part of a session: the screens add them when they flatten the classes. The
 * code is that of the course in one screen and the class's own ten in the other.
 */
export type NamedSession = ClassSession & { name?: string; code?: string };

/** One session of a class, ticked once it has begun. */
export function SessionLine({ session }: { session: NamedSession }) {
  const { thoiGianBatDau, thoiGianKetThuc, name, code } = session;
  // Only the start is passed on, so the end of a session can't take the tick away again.
  const hasBegun = useClock(() => isOpenNow({ thoiGianBatDau }));
  return (
    <View style={styles.line}>
      <VectorIcon
        icon={hasBegun ? 'tick_circle' : 'record_circle'}
        size={WIDTH(20)}
        color={hasBegun ? '#60A5FA' : '#FCA5A5'}
      />
      <View style={styles.texts}>
        <Text numberOfLines={3}>{withCode(name, code)}</Text>
        <Text fontSize="xs" color="gray.500">
          {[thoiGianBatDau, thoiGianKetThuc].map((time) => formatDate(time, TIME) ?? '--').join(' - ')}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: 10, paddingVertical: 8 },
  texts: { flex: 1, gap: 2 },
});
