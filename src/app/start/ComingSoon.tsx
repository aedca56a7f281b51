import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { translate } from '@/core/i18n/translate';
import { leaveScreen } from '@/core/navigation/leaveScreen';
import { colors } from '@/core/theme/colors';
import { fonts } from '@/core/theme/fonts';

/** Stands for a screen that isn't built yet: its title and the way back. */
export const comingSoon = (title: string) =>
  function ComingSoon() {
    const { top } = useSafeAreaInsets();
    return (
      <View style={[styles.screen, { paddingTop: top }]}>
        <View style={styles.header}>
          <Pressable style={styles.back} onPress={leaveScreen} accessibilityRole="button" accessibilityLabel="Quay lại">
            <Text style={styles.arrow}>‹</Text>
          </Pressable>
          <Text style={styles.title} accessibilityRole="header" numberOfLines={1}>
            {translate(title)}
          </Text>
        </View>
        <Text style={styles.note}>Chức năng này sẽ có trong phiên bản sau.</Text>
      </View>
    );
  };

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 56,
    paddingRight: 56,
    backgroundColor: colors.primaryColor,
  },
  back: { width: 56, height: 56, alignItems: 'center', justifyContent: 'center' },
  arrow: { color: colors.white, fontSize: 36, lineHeight: 40 },
  title: { flex: 1, textAlign: 'center', color: colors.white, fontFamily: fonts.BeVietnamProSemiBold, fontSize: 17 },
  note: {
    padding: 32,
    textAlign: 'center',
    color: colors.grayText,
    fontFamily: fonts.BeVietnamProRegular,
    fontSize: 15,
  },
});
