import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';

import { useInterval } from '@/core/utils/hooks';
import { HEIGHT, WIDTH } from '@/core/utils/sizing';
import { Pager } from '@/platform/Pager';
import { Text } from '@/platform/kit/Text';
import { type ColorToken, colorOf } from '@/platform/kit/theme';
import { useIsInFront } from '@/platform/kit/useIsInFront';

type Entry = [color: ColorToken, text: string];

const PAGES: Entry[][] = [
  [
    ['#27AE60', 'Lương theo thời gian'],
    ['#E67E22', 'Hội nghị, học tập'],
  ],
  [
    ['#3498DB', 'Nghỉ việc riêng'],
    ['#F1C40F', 'Nghỉ phép'],
  ],
  [
    ['gray.500', 'Nghỉ theo chế độ bảo hiểm'],
    ['red.500', 'Ngưng việc'],
  ],
  [['blue.800', 'Nghỉ lễ']],
];
const TURN = 2000;

/** What the colours of the dots mean. Its pages turn by themselves, and start again after the last. */
export function Legend() {
  const [page, setPage] = useState(0);
  const isSeen = useIsInFront();
  const isStill = useReducedMotion();
  useInterval(() => setPage((page + 1) % PAGES.length), isSeen && !isStill ? TURN : null);
  // Pages give their pager no height, and their texts grow with the phone's setting.
  const height = HEIGHT(50) * useWindowDimensions().fontScale;
  return (
    <View style={{ height }}>
      <Pager
        index={page}
        onIndexChange={setPage}
        pages={PAGES.map((entries, i) => (
          <View key={i} style={styles.page}>
            {entries.map(([color, text]) => (
              <View key={text} style={styles.entry}>
                <View style={[styles.swatch, { backgroundColor: colorOf(color) }]} />
                <Text fontSize="xs" color="black" style={styles.text}>
                  {text}
                </Text>
              </View>
            ))}
          </View>
        ))}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: WIDTH(8), paddingHorizontal: WIDTH(16) },
  entry: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: WIDTH(8) },
  swatch: { width: WIDTH(16), height: WIDTH(16), borderRadius: WIDTH(8) },
  text: { flexShrink: 1 },
});
