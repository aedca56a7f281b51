/*
 * Draws the app's name as two texts side by side, the first set off as a white badge, and exports
 * the whole name as a string. Assistive technology gets a single header labelled with that string,
 * so the visible words and the constant have to change together.
 */
import { StyleSheet, Text, View } from 'react-native';

import { ThemeResources } from '@/core/theme/resources';

export const APP_NAME = 'VUXA Tavlo';

/** The name as a mark, for red backgrounds. */
export const AppName = () => (
  <View style={styles.names} accessible accessibilityRole="header" accessibilityLabel={APP_NAME}>
    <Text style={[styles.name, styles.brand]}>VUXA</Text>
    <Text style={styles.name}>Tavlo</Text>
  </View>
);

const { colors, fonts } = ThemeResources;
const styles = StyleSheet.create({
  names: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { color: colors.white, fontFamily: fonts.BeVietnamProBold, fontSize: 32, lineHeight: 42 },
  brand: {
    paddingHorizontal: 10,
    borderRadius: 8,
    overflow: 'hidden',
    color: colors.primaryColor,
    backgroundColor: colors.white,
  },
});
