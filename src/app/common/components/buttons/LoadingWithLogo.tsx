import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { ThemeResources } from '@/core/theme/resources';
import { WIDTH } from '@/core/utils/sizing';
import { Picture } from '@/platform/Picture';

type Props = { loading?: boolean; customStyle?: StyleProp<ViewStyle> };

/** Covers its parent with the app's logo while the data load. */
export function LoadingWithLogo({ loading = true, customStyle }: Props) {
  if (!loading) return null;
  return (
    <View style={[styles.cover, customStyle]} testID="loading" accessibilityRole="progressbar">
      <Picture source={ThemeResources.images.loadingv2} resizeMode="contain" style={styles.ring} />
      <Picture source={ThemeResources.images.logoApp} resizeMode="contain" style={styles.logo} />
    </View>
  );
}

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', elevation: 3, zIndex: 10 },
  ring: { position: 'absolute', width: WIDTH(50), height: WIDTH(50) },
  logo: { width: WIDTH(35), height: WIDTH(35), borderRadius: WIDTH(40) },
});
