/*
 * Animates an opened picture with two shared values: progress moves it between the thumbnail's box
 * and the open one, and drag adds the finger's offset. Mounting starts the flight out. A long
 * drag, the back handler and the accessibility escape share one close, which flies back and then
 * lands.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { useDisableBackHandler } from '@/core/utils/hooks';
import { Dialog } from '@/platform/kit/Dialog';
import { Picture } from '@/platform/Picture';

import { whenFinished } from '../whenFinished';
import type { Transition } from './imageTransitionRef';

type Props = Transition & { /** The picture is back in its thumbnail. */ onClose: () => void };

const MOTION = { duration: 300 };
/** A drag up or down that is longer than this closes the picture. */
const FAR = 40;

/** A picture that flies out of its thumbnail, follows the finger and flies back. */
export function GestureHOC({ image, source, onClose }: Props) {
  const { px, py, width, height, targetTop, targetWidth, targetHeight, imageOpacity } = image;
  // 0 in the thumbnail, 1 when open.
  const progress = useSharedValue(0);
  const drag = useSharedValue({ x: 0, y: 0 });

  useEffect(() => {
    // The thumbnail goes away as the flight starts, so the picture isn't seen twice.
    imageOpacity.set(0);
    progress.set(withTiming(1, MOTION));
  }, [imageOpacity, progress]);

  // Brings the thumbnail back before onClose, which takes this copy away.
  const land = () => {
    imageOpacity.set(1);
    onClose();
  };
  const close = () => progress.set(withTiming(0, MOTION, whenFinished(land)));
  useDisableBackHandler(true, close);

  const pan = Gesture.Pan()
    .onUpdate(({ translationX, translationY }) => drag.set({ x: translationX, y: translationY }))
    .onEnd(({ translationY }) => {
      // Gesture callbacks run on the UI thread, while close is a plain function of the React
      // Native thread, hence the scheduling. A drag of 40 springs back, one of 41 closes.
      if (Math.abs(translationY) > FAR) scheduleOnRN(close);
      else drag.set(withTiming({ x: 0, y: 0 }, MOTION));
    });

  // At progress 0 the drag has no effect, so the picture lands exactly on the thumbnail even
  // though drag is never reset on closing. When open, a drag of 125 down gives a scale of 1 - 0.2
  // * 0.5 = 0.9, and from 250 on it stays at 0.8.
  const frame = useAnimatedStyle(() => {
    const at = progress.get();
    const { x, y } = drag.get();
    return {
      left: px + (x - px) * at,
      top: py + (targetTop + y - py) * at,
      width: width + (targetWidth - width) * at,
      height: height + (targetHeight - height) * at,
      transform: [{ scale: 1 - 0.2 * at * Math.min(Math.abs(y) / 250, 1) }],
    };
  });
  // When open, a drag of 50 gives 1 - 0.4 * 0.5 = 0.8; from 100 on it stays at 0.6.
  const dimming = useAnimatedStyle(() => ({
    opacity: progress.get() * (1 - 0.4 * Math.min(Math.abs(drag.get().y) / 100, 1)),
  }));

  return (
    <Dialog style={StyleSheet.absoluteFill} onAccessibilityEscape={close}>
      <Animated.View style={[StyleSheet.absoluteFill, styles.backdrop, dimming]} />
      <GestureDetector gesture={pan}>
        <Animated.View style={[styles.frame, frame]}>
          {/* A browser would drag the picture itself. */}
          <Picture source={source} pointerEvents="none" style={StyleSheet.absoluteFill} />
        </Animated.View>
      </GestureDetector>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  backdrop: { backgroundColor: 'rgba(0,0,0,.6)' },
  frame: { position: 'absolute', overflow: 'hidden' },
});
