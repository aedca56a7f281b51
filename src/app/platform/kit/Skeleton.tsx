/*
 * Draws pulsing grey bars in the place of content until it is loaded, then the children
 * themselves. SkeletonText stacks several Skeleton bars in one column, and both get their box look
 * from takeBoxStyle.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';

import { type BoxStyleProps, takeBoxStyle } from './boxStyle';
import { spacing } from './theme';

export type SkeletonProps = BoxStyleProps & {
  /** Draws the children in place of the bar. */
  isLoaded?: boolean;
  children?: ReactNode;
};

const breathing = {
  animationName: { '50%': { opacity: 0.45 } },
  animationDuration: '1.6s',
  animationIterationCount: 'infinite',
  animationTimingFunction: 'ease-in-out',
} as const;

/** Stands in for what is still on its way; `rounded="full"` makes a circle of equal sides. */
export function Skeleton({ isLoaded = false, children, ...props }: SkeletonProps) {
  // Hooks have to run in the same order on each render, so this one stands before the early
  // return.
  const isStill = useReducedMotion();
  if (isLoaded) return children;
  // The caller's props come last and replace these defaults: `height={12}` gives a bar 12 high
  // instead of 40.
  const { box } = takeBoxStyle({ height: 40, bg: 'gray.200', rounded: 'md', ...props } as const);
  return <Animated.View aria-hidden style={[box, !isStill && breathing]} />;
}

export type SkeletonTextProps = SkeletonProps & { lines?: number };

export function SkeletonText({ lines = 3, isLoaded, children, ...props }: SkeletonTextProps) {
  if (isLoaded) return children;
  const { box } = takeBoxStyle({ baseStyle: { gap: spacing(3) }, ...props });
  // Three lines come out 100%, 100% and 70% wide; a single line keeps its 100%, as the short one
  // needs an index above 0.
  return (
    <View style={box} aria-hidden>
      {Array.from({ length: lines }, (_, i) => (
        <Skeleton key={i} height={12} rounded="sm" width={i > 0 && i === lines - 1 ? '70%' : '100%'} />
      ))}
    </View>
  );
}
