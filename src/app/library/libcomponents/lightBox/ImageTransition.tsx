/*
 * Renders the current transition, if there is one, over its parent and clears it on closing.
 */
import { lazy, Suspense } from 'react';
import { StyleSheet, View } from 'react-native';

import { imageTransition, transitionLayer } from './imageTransitionRef';

/**
 * Loaded when first rendered; lazy wants a default export, so the named one is wrapped.
 */
const GestureHOC = lazy(async () => ({ default: (await import('./GestureHOC')).GestureHOC }));

/** The layer in which the pictures of all light boxes open. */
export function ImageTransition() {
  const transition = imageTransition.useOverlay();
  return (
    <View ref={transitionLayer} pointerEvents="box-none" style={StyleSheet.absoluteFill}>
      <Suspense>{transition && <GestureHOC {...transition} onClose={() => imageTransition.set(undefined)} />}</Suspense>
    </View>
  );
}
