import { StyleSheet } from 'react-native';

import { VStack } from '@/platform/kit/Box';
import { Skeleton, SkeletonText } from '@/platform/kit/Skeleton';

/** Stands where a table's rows are on their way. */
export function SkeletonTable() {
  return (
    <VStack space={2} width="100%" rounded="md" style={styles.box}>
      <Skeleton height={40} bg="primary.100" />
      <SkeletonText />
    </VStack>
  );
}

const styles = StyleSheet.create({ box: { overflow: 'hidden' } });
