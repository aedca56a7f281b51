import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';

import { outOfReach } from './outOfReach';
import { useMotion } from './useMotion';

export type SlideFromTopProps = {
  isOpen: boolean;
  /** Milliseconds of the way in or out. */
  duration?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** A panel at the top edge. Its distance from there belongs in its padding, so that it leaves the screen whole. */
export function SlideFromTop({ isOpen, duration = 600, style, children }: SlideFromTopProps) {
  const transitionDuration = useMotion(duration);
  const slide = { transform: [{ translateY: isOpen ? '0%' : '-100%' }], transitionProperty: 'transform' } as const;
  return (
    <Animated.View
      {...outOfReach(!isOpen)}
      pointerEvents={isOpen ? 'box-none' : 'none'}
      style={[styles.panel, style, slide, { transitionDuration }]}
    >
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  // Above every modal. The room below is for a shadow, which would show at the edge otherwise.
  panel: { position: 'absolute', top: 0, left: 0, right: 0, paddingBottom: 16, zIndex: 20 },
});
