import { View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';

/** Makes the library of gestures run before somebody needs it. */
export default function UnusedGesture() {
  return (
    <GestureDetector gesture={Gesture.Pan()}>
      <View />
    </GestureDetector>
  );
}
