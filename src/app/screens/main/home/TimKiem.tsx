/*
 * Draws the search bar of the home page, which takes no input itself. Its wide part opens the
 * search screen and the square at its end opens the scanner, as two separate press areas with a
 * thin line between them.
 */
import { StyleSheet, View } from 'react-native';

import { Enter } from '@/common/components/screen/Enter';
import { translate } from '@/core/i18n/translate';
import { navigateScreen } from '@/core/navigation/navigation';
import { APP_SCREEN } from '@/core/navigation/screens';
import { ThemeResources } from '@/core/theme/resources';
import { WIDTH } from '@/core/utils/sizing';
import { ItemIconSVG } from '@/icons/ItemIconSVG';
import { Pressable } from '@/platform/kit/Pressable';
import { Text } from '@/platform/kit/Text';

/** The way to the search and, at its end, to the scanner. */
export function TimKiem() {
  // Used twice, as the visible text and as the spoken label, so both say the same.
  const title = translate('tavlo:Search');
  return (
    <Enter from="below" style={styles.bar}>
      <Pressable
        style={styles.search}
        accessibilityLabel={title}
        onPress={() => navigateScreen(APP_SCREEN.SEARCHSCREEN)}
      >
        <View style={styles.glass}>
          <ItemIconSVG title="MagnifyGlass" />
        </View>
        <Text color={colors.grayText}>{title}</Text>
      </Pressable>
      <View style={styles.divider} />
      <Pressable
        style={styles.scanner}
        accessibilityLabel={translate('tavlo:Scan_QR')}
        onPress={() => navigateScreen(APP_SCREEN.QRSCANNER)}
      >
        <ItemIconSVG title="QRScanner" />
      </Pressable>
    </Enter>
  );
}

/**
 * Declared below the component but read only when it draws, by which time the module has finished
 * loading.
 */
const { colors } = ThemeResources;
/**
 * Both press areas take the full height of the bar, and the scanner is as wide as it is high. On a
 * bar 343 wide, the line takes 1 and the scanner 44, which leaves 298 for the search.
 */
const HEIGHT = 44;
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: HEIGHT,
    marginTop: 12,
    marginHorizontal: WIDTH(16),
    borderRadius: 12,
    backgroundColor: colors.white,
    ...ThemeResources.themes.shadow,
  },
  search: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8, height: HEIGHT, paddingHorizontal: 12 },
  // The drawing fills only this much of its box.
  glass: { width: 24, height: 24 },
  divider: { width: 1, height: 24, backgroundColor: colors.backGray },
  scanner: { width: HEIGHT, height: HEIGHT, alignItems: 'center', justifyContent: 'center' },
});
