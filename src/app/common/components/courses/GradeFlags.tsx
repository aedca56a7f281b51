import { StyleSheet, View } from 'react-native';

import { getBookmarkColorByGrade } from '@/core/utils/grades';
import { Center } from '@/platform/kit/Box';
import { Text } from '@/platform/kit/Text';

/** A coloured flag for each letter grade, or one with "--". Each hangs over the upper edge of what it stands on. */
export const GradeFlags = ({ grades }: { grades: readonly (string | null | undefined)[] }) => (
  <View style={styles.flags}>
    {(grades.length ? grades : [undefined]).map((letter, i) => (
      <Center key={i} bg={getBookmarkColorByGrade(letter ?? '')} baseStyle={styles.flag}>
        <View style={styles.fold} />
        <Text fontSize="xs" fontWeight="600" color="white">
          {letter || '--'}
        </Text>
      </Center>
    ))}
  </View>
);

const FOLD = 4;

const styles = StyleSheet.create({
  flags: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: FOLD, marginTop: -FOLD },
  // Larger when the phone's text is.
  flag: { minWidth: 24, minHeight: 26, paddingHorizontal: 2, borderBottomLeftRadius: 3, borderBottomRightRadius: 3 },
  // The part of the flag that goes behind the edge.
  fold: {
    position: 'absolute',
    top: 0,
    left: -FOLD,
    borderLeftWidth: FOLD,
    borderBottomWidth: FOLD,
    borderLeftColor: 'transparent',
    borderBottomColor: 'rgba(0, 0, 0, 0.6)',
  },
});
