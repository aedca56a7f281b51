import { StyleSheet } from 'react-native';

import { getBookmarkColorByGrade } from '@/core/utils/grades';
import { Center, HStack } from '@/platform/kit/Box';
import { Text } from '@/platform/kit/Text';

/** A coloured flag for each letter grade, hanging from the card's upper edge. */
export const GradeFlags = ({ grades }: { grades: readonly (string | null | undefined)[] }) => (
  <HStack space={1} baseStyle={styles.flags}>
    {(grades.length ? grades : ['']).map((letter, i) => (
      <Center key={i} bg={getBookmarkColorByGrade(letter ?? '')} baseStyle={styles.flag}>
        <Text fontSize="xs" fontWeight="600" color="white">
          {letter || '--'}
        </Text>
      </Center>
    ))}
  </HStack>
);

const styles = StyleSheet.create({
  flags: { position: 'absolute', top: -4, right: 12 },
  flag: { width: 26, height: 26, borderBottomLeftRadius: 4, borderBottomRightRadius: 4 },
});
