import { useState } from 'react';
import { Animated, type ScrollViewProps, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ThemeResources } from '@/core/theme/resources';
import { isWeb } from '@/platform/device';

/** Scrolls a tab that begins with a picture in place of a header. */
export function TabScroll({ contentContainerStyle, ...props }: ScrollViewProps) {
  const { top } = useSafeAreaInsets();
  // At rest the picture reaches up to the edge. Once it moves, nothing may show behind the status bar's texts.
  const [scrolled] = useState(() => new Animated.Value(0));
  const opacity = scrolled.interpolate({ inputRange: [0, 16], outputRange: [0, 1], extrapolate: 'clamp' });
  return (
    <View style={styles.tab}>
      <Animated.ScrollView
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: scrolled } } }], { useNativeDriver: !isWeb })}
        contentContainerStyle={[styles.content, contentContainerStyle]}
        {...props}
      />
      <Animated.View style={[styles.underStatusBar, { height: top, opacity }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  tab: { flex: 1 },
  // The tab bar covers the foot.
  content: { paddingBottom: 115 },
  underStatusBar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    backgroundColor: ThemeResources.colors.primaryColor,
  },
});
