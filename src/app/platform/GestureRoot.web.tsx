import { type ComponentType, lazy, Suspense, useEffect, useState } from 'react';
import { View, type ViewProps } from 'react-native';

import { heedNextPress } from './kit/ownPress';

const AT_REST = 3000;
// Without a connection it comes with the first screen that needs it.
const UnusedGesture = lazy<ComponentType>(() => import('./UnusedGesture').catch(() => ({ default: () => null })));

/**
 * Gestures work without a root in a browser. Their library takes long to load and to run, so it does that while the first
 * page rests.
 */
export function GestureRoot({ children, ...props }: ViewProps) {
  const [isAtRest, setIsAtRest] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsAtRest(true), AT_REST);
    return () => clearTimeout(timer);
  }, []);
  useEffect(() => {
    // A pointer is cancelled once its touch scrolls.
    const scrolls = ['pointercancel', 'wheel'];
    scrolls.forEach((type) => document.addEventListener(type, heedNextPress, { passive: true }));
    return () => scrolls.forEach((type) => document.removeEventListener(type, heedNextPress));
  }, []);
  return (
    <View {...props}>
      {children}
      <Suspense>{isAtRest && <UnusedGesture />}</Suspense>
    </View>
  );
}
