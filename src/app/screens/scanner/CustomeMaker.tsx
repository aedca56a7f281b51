/*
 * Draws the overlay of the scanner: a centred frame that holds either a moving bar or a spinner.
 * The caller's `visible` flag chooses between them. The bar is a component of its own, so each
 * time it comes back it is mounted anew and starts from the top.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withRepeat, withTiming } from 'react-native-reanimated';

import { LoadingComponent } from '@/core/loading/LoadingComponent';
import { ThemeResources } from '@/core/theme/resources';
import { HEIGHT, WIDTH } from '@/core/utils/sizing';
import { Picture } from '@/platform/Picture';

/**
 * Both ends are measured from the top of the frame, which is `WIDTH(270)` high, so the bar stays
 * inside it.
 */
const TOP = WIDTH(20);
const BOTTOM = WIDTH(246);

/** Where to hold the code: a frame, in which a bar runs up and down until one is read, and then a spinner turns. */
export function CustomeMaker({ visible }: { visible: boolean }) {
  return (
    <View style={styles.area} pointerEvents="none">
      <View style={styles.frame}>
        <Picture source={ThemeResources.images.khungQR} resizeMode="contain" style={StyleSheet.absoluteFill} />
        {visible ? <Bar /> : <LoadingComponent color="white" />}
      </View>
    </View>
  );
}

function Bar() {
  const place = useSharedValue(TOP);
  const style = useAnimatedStyle(() => ({ transform: [{ translateY: place.get() }] }));
  useEffect(() => {
    // -1 repeats without end and `true` turns the bar round at each end: two seconds down, two
    // seconds up.
    place.set(withRepeat(withTiming(BOTTOM, { duration: 2000, easing: Easing.linear }), -1, true));
  }, [place]);
  return <Animated.View style={[styles.bar, style]} />;
}

const styles = StyleSheet.create({
  area: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', paddingBottom: HEIGHT(100) },
  frame: { width: WIDTH(270), height: WIDTH(270) },
  bar: {
    width: WIDTH(230),
    height: 4,
    alignSelf: 'center',
    borderRadius: 2,
    backgroundColor: ThemeResources.colors.primaryColor,
  },
});
