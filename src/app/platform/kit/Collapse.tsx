/*
 * Moves the height of a clipping window between 0 and the measured height of its content. The
 * content is positioned absolutely, so the window's height doesn't squeeze it, and when it grows
 * while open, `onLayout` makes the window follow.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { outOfReach } from './outOfReach';
import { useMotion } from './useMotion';

/** Opens and closes by its height. What is inside is drawn from the first opening on. */
export function Collapse({ isOpen, children }: { isOpen: boolean; children?: ReactNode }) {
  const [height, setHeight] = useState(0);
  const [wasOpened, setWasOpened] = useState(isOpen);
  const transitionDuration = useMotion(250);
  // Setting state while drawing makes React draw again at once, with the children. The flag never
  // goes back, so they keep their state after closing.
  if (isOpen && !wasOpened) setWasOpened(true);

  return (
    <Animated.View
      {...outOfReach(!isOpen)}
      style={[styles.window, { height: isOpen ? height : 0, transitionProperty: 'height', transitionDuration }]}
    >
      <View style={styles.content} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
        {wasOpened && children}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  window: { overflow: 'hidden' },
  content: { position: 'absolute', left: 0, right: 0, top: 0 },
});
