/*
 * Puts a picture, by default the app's logo, behind the content of a screen. It takes no room in
 * the layout and lets touches through, and `deepEqual` spares it a render when an equal source
 * arrives as a new object.
 */
import { memo } from 'react';
import { Dimensions, StyleSheet, useWindowDimensions, View } from 'react-native';

import { deepEqual } from '@/core/store/deepEqual';
import { ThemeResources } from '@/core/theme/resources';

import { LocalImage, type LocalImageProps } from '../localImage/LocalImage';

/**
 * Taken once, from the screen and not the window, so the picture keeps its height when the window
 * shrinks. Only the width follows the window.
 */
const { height } = Dimensions.get('screen');

export type WallpaperProps = { backgroundImage?: LocalImageProps['source'] };

/** A picture behind a whole screen; put it first, and the rest draws over it. */
export const Wallpaper = memo(function Wallpaper({ backgroundImage = ThemeResources.images.logoApp }: WallpaperProps) {
  const { width } = useWindowDimensions();
  return (
    <View pointerEvents="none" style={[styles.behind, { width, height }]}>
      <LocalImage source={backgroundImage} containerStyle={styles.picture} />
    </View>
  );
}, deepEqual);

const styles = StyleSheet.create({ behind: { position: 'absolute', top: 0, left: 0 }, picture: { flex: 1 } });
