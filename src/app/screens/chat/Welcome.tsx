/*
 * Draws a logo, a heading and a grey hint as one centred column; it takes no props and keeps no
 * state.
 */
import { StyleSheet, View } from 'react-native';

import { ThemeResources } from '@/core/theme/resources';
import { HEIGHT, WIDTH } from '@/core/utils/sizing';
import { Heading, Text } from '@/platform/kit/Text';
import { Picture } from '@/platform/Picture';

/** Stands in for the messages before the first one. */
export const Welcome = () => (
  <View style={styles.box}>
    <Picture source={ThemeResources.images.logoApp} style={styles.logo} />
    <Heading fontSize="lg">Bạn muốn hỏi gì?</Heading>
    <Text color={ThemeResources.colors.grayText} style={styles.text}>
      Lịch học, học phí, thủ tục... Nhập câu hỏi vào ô bên dưới.
    </Text>
  </View>
);

/**
 * The flex: 1 lets the box take the height left in its parent, and centring down the page depends
 * on that height.
 */
const styles = StyleSheet.create({
  box: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 8, paddingHorizontal: WIDTH(48) },
  logo: { width: WIDTH(72), height: WIDTH(72), marginBottom: HEIGHT(8), borderRadius: WIDTH(16) },
  text: { textAlign: 'center' },
});
