/*
 * Lays its children out in wrapping rows, pushed to both edges; how many share a row depends on
 * their own widths.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { HEIGHT } from '@/core/utils/sizing';

/** Subject cards, two side by side. */
export const CourseGrid = ({ children }: { children: ReactNode }) => <View style={styles.grid}>{children}</View>;

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: HEIGHT(12) },
});
