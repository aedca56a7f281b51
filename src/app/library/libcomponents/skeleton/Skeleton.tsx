import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';

import { LinearGradient } from '@/platform/LinearGradient';

import { BaseContent } from './BaseContent';

export type SkeletonProps = {
  /** Black shapes, each of which shows as a placeholder. */
  children?: ReactNode;
  overlayColor?: string;
  /** The colours of the shine, from left to right. */
  linearColor?: readonly [string, string, ...string[]];
};

const SHINE = [
  'rgba(255,255,255,0)',
  'rgba(255,255,255,0.3)',
  '#fff',
  'rgba(255,255,255,0.3)',
  'rgba(255,255,255,0)',
] as const;

const sweep = {
  animationName: { from: { transform: [{ translateX: '-100%' }] }, to: { transform: [{ translateX: '100%' }] } },
  animationDuration: '2s',
  animationIterationCount: 'infinite',
} as const;

/** Grey shapes with a shine that crosses them again and again, in place of what is still on its way. */
export function Skeleton(props: SkeletonProps) {
  const { children = <BaseContent />, overlayColor = 'rgba(113, 128, 147, 0.4)', linearColor = SHINE } = props;
  const isStill = useReducedMotion();
  return (
    <View aria-hidden style={styles.shapes}>
      {children}
      <View style={styles.paint}>
        <View style={[StyleSheet.absoluteFill, { backgroundColor: overlayColor }]} />
        {!isStill && (
          <Animated.View style={[StyleSheet.absoluteFill, sweep]}>
            <LinearGradient colors={linearColor} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={{ flex: 1 }} />
          </Animated.View>
        )}
      </View>
    </View>
  );
}

const white: ViewStyle = { backgroundColor: 'white', overflow: 'hidden' };
const styles = StyleSheet.create({
  shapes: { ...white, flex: 1 },
  // "screen" lets paint show on black and leaves white alone.
  paint: { ...white, ...StyleSheet.absoluteFill, mixBlendMode: 'screen' },
});
