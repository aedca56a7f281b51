/*
 * Draws the strip, 4 high with 16 free on either side, that separates home sections.
 */
import { StyleSheet, View } from 'react-native';

import { ThemeResources } from '@/core/theme/resources';

export const SectionDivider = () => <View style={styles.divider} />;

const styles = StyleSheet.create({
  divider: { height: 4, marginVertical: 16, backgroundColor: ThemeResources.colors.colorEDF1F7 },
});
