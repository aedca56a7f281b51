/*
 * Draws a spinner in the middle of a layer over the parent, or an empty view when nothing loads.
 */
import {
  ActivityIndicator,
  type ActivityIndicatorProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

import { colors } from '../theme/colors';

type Props = {
  loading?: boolean;
  size?: ActivityIndicatorProps['size'];
  color?: string;
  /**
   * Applied after the cover's own style, so it can override it.
   */
  customStyle?: StyleProp<ViewStyle>;
};

/** Covers its parent while something loads. */
export function LoadingComponent({ loading = true, size = 'large', color = colors.grey1000, customStyle }: Props) {
  if (!loading) return <View />;
  return (
    <View style={[styles.cover, customStyle]} testID="loading" accessibilityRole="progressbar">
      <ActivityIndicator animating size={size} color={color} />
    </View>
  );
}

/**
 * Absolute filling keeps the cover out of the parent's layout; `elevation` raises it above
 * siblings on Android.
 */
const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', elevation: 3, zIndex: 10 },
});
