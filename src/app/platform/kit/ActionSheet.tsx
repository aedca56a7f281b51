/*
 * Shows content in a sheet that slides up from the bottom and can be dragged away by its handle.
 * The caller owns isOpen: a drag only calls onClose, and the sheet goes when isOpen turns false.
 * While the finger moves, a shared value carries the distance to the animated style without
 * rendering again.
 */
import { type ReactNode, useContext } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  SlideInDown,
  SlideOutDown,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';

import { Layer } from './Layer';
import { colorOf } from './theme';

export type ActionSheetProps = {
  isOpen: boolean;
  /** Asked by the back key, a press beside the sheet and a drag down. */
  onClose: () => void;
  /** Off for content that scrolls by itself, such as a long list. */
  scrolls?: boolean;
  children?: ReactNode;
};

const DRAG_TO_CLOSE = 80;
const FLICK = 800;

export function ActionSheet({ isOpen, ...props }: ActionSheetProps) {
  return (
    isOpen && (
      <Layer
        onClose={props.onClose}
        entering={SlideInDown.duration(260)}
        exiting={SlideOutDown.duration(220)}
        style={styles.atBottom}
      >
        <Sheet {...props} />
      </Layer>
    )
  );
}

function Sheet({ onClose, scrolls = true, children }: Omit<ActionSheetProps, 'isOpen'>) {
  // Read from the context because the library's hook throws where no provider stands above; here
  // that counts as 0.
  const bottom = useContext(SafeAreaInsetsContext)?.bottom ?? 0;
  const dragged = useSharedValue(0);
  const position = useAnimatedStyle(() => ({ transform: [{ translateY: dragged.get() }] }));

  // Upward drags are held at 0, so the sheet never leaves the bottom edge.
  const drag = Gesture.Pan()
    .onUpdate(({ translationY }) => dragged.set(Math.max(0, translationY)))
    .onEnd(({ translationY, velocityY }) => {
      // A slow pull of 30 springs back, and one of 30 at a speed of 900 closes. These callbacks
      // run on the UI thread, so onClose has to be scheduled on the other. Nothing resets dragged
      // then: the sheet leaves from where it was let go.
      if (translationY > DRAG_TO_CLOSE || velocityY > FLICK) scheduleOnRN(onClose);
      else dragged.set(withTiming(0));
    });

  // Only the handle listens for the drag, so it doesn't compete with the scrolling of the content,
  // yet the whole sheet moves.
  return (
    <Animated.View style={[styles.sheet, { paddingBottom: bottom + 8 }, position]}>
      <GestureDetector gesture={drag}>
        <View style={styles.handle}>
          <View style={[styles.indicator, { backgroundColor: colorOf('gray.300') }]} />
        </View>
      </GestureDetector>
      {scrolls ? <ScrollView contentContainerStyle={styles.content}>{children}</ScrollView> : children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  atBottom: { justifyContent: 'flex-end' },
  sheet: {
    maxHeight: '80%',
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: 'white',
    overflow: 'hidden',
  },
  handle: { alignItems: 'center', paddingTop: 10, paddingBottom: 14 },
  indicator: { width: 40, height: 4, borderRadius: 2 },
  content: { alignItems: 'center' },
});
