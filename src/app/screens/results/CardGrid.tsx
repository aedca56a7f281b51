import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { HEIGHT } from '@/core/utils/sizing';

/** Cards as wide as those of subjects, two side by side. */
export const CardGrid = ({ children }: { children: ReactNode }) => <View style={styles.grid}>{children}</View>;

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: HEIGHT(12) },
});
