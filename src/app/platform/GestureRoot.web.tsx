import { useEffect, useState } from 'react';
import { View, type ViewProps } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';

const AT_REST = 3000;

/** Gestures work without a root in a browser. Their library runs while the first page rests, since that takes long. */
export function GestureRoot({ children, ...props }: ViewProps) {
  const [isAtRest, setIsAtRest] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsAtRest(true), AT_REST);
    return () => clearTimeout(timer);
  }, []);
  return (
    <View {...props}>
      {children}
      {isAtRest && <Unused />}
    </View>
  );
}

const Unused = () => (
  <GestureDetector gesture={Gesture.Pan()}>
    <View />
  </GestureDetector>
);
