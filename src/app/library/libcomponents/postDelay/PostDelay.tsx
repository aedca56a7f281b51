import { type ReactNode, useEffect, useState } from 'react';
import Animated, { FadeIn } from 'react-native-reanimated';

type Props = { children?: ReactNode; /** The time of its fading in. */ durationMs?: number };

/** Lets heavy content wait until what stands around it has been drawn. */
export function PostDelay({ children, durationMs = 300 }: Props) {
  const [isDue, setIsDue] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsDue(true), 0);
    return () => clearTimeout(timer);
  }, []);

  if (!isDue) return null;
  return (
    <Animated.View entering={FadeIn.duration(durationMs)} style={{ flex: 1 }}>
      {children}
    </Animated.View>
  );
}
