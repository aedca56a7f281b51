/*
 * Draws an open modal: a backdrop over the whole host and, above it, a dialog with the content. A
 * change of `isVisible` runs one effect, which tells the listeners, fades the backdrop and
 * arranges for `onShown` or `onHidden` to run at the end. That end comes from the content's own
 * motion where there is one and from the backdrop's fade otherwise. After hiding, `onClosed` lets
 * the owner unmount it.
 */
import { type ReactNode, useCallback, useEffect } from 'react';
import { Keyboard, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, {
  type EntryOrExitLayoutType,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

import { useDisableBackHandler, useDismissKeyboard, useLatest } from '@/core/utils/hooks';
import { Dialog } from '@/platform/kit/Dialog';
import { PlainPressable } from '@/platform/kit/Pressable';

import { whenFinished } from '../whenFinished';

/** A motion of the animation library, such as `SlideInDown.duration(200)`. */
export type Motion = { withCallback: (onEnd: (finished: boolean) => void) => EntryOrExitLayoutType };

export type ModalProps = {
  isVisible: boolean;
  children?: ReactNode;
  /** Moves the content, which stands in the middle otherwise. */
  style?: StyleProp<ViewStyle>;
  backdropColor?: string;
  /**
   * From 0 to 1, and 0.3 when left out. It isn't among the effect's dependencies, so changing it
   * alone starts no new fade.
   */
  backdropOpacity?: number;
  /** Drawn on the backdrop, fades with it. */
  customBackDrop?: ReactNode;
  /**
   * Where it is given, its end calls `onModalShow`; the backdrop's fade then reports nothing.
   */
  entering?: Motion;
  exiting?: Motion;
  onBackdropPress?: () => void;
  onBackButtonPress?: () => void;
  onModalWillShow?: () => void;
  onModalShow?: () => void;
  onModalWillHide?: () => void;
  onModalHide?: () => void;
};

type Props = ModalProps & { onClosed: () => void };

export function ModalContent(props: Props) {
  const { isVisible, children, style, backdropColor = 'black', customBackDrop, entering, exiting } = props;
  // The end of an animation comes after later renders may have brought new props, so the callbacks
  // read them through this.
  const latest = useLatest(props);
  const opacity = useSharedValue(0);
  const backdrop = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  // With a motion of its own the content leaves at once; without one it stays until the backdrop has faded.
  const isThere = isVisible || !exiting;
  useDismissKeyboard(isVisible);
  // Without `exiting` the back key is still taken during the fade out, as the content is still
  // there.
  useDisableBackHandler(isThere, props.onBackButtonPress);

  const onShown = useCallback(() => latest.current.onModalShow?.(), [latest]);
  const onHidden = useCallback(() => {
    if (latest.current.isVisible) return; // Shown again in the meantime.
    latest.current.onClosed();
    latest.current.onModalHide?.();
  }, [latest]);

  // Only `isVisible` is meant to start a fade. The listeners and motions are read from `latest`,
  // so new inline functions from the owner don't restart it.
  useEffect(() => {
    const { backdropOpacity = 0.3, ...now } = latest.current;
    if (isVisible) {
      now.onModalWillShow?.();
      // Only one of the two animations gets the callback, or `onModalShow` would be called twice.
      opacity.set(withTiming(backdropOpacity, undefined, now.entering ? undefined : whenFinished(onShown)));
      return;
    }
    now.onModalWillHide?.();
    Keyboard.dismiss();
    // With `exiting` the backdrop drops to 0 at once and the content's motion calls `onHidden`;
    // otherwise the fade to 0 does.
    opacity.set(now.exiting ? 0 : withTiming(0, undefined, whenFinished(onHidden)));
  }, [isVisible, latest, opacity, onShown, onHidden]);

  // While the content plays its `exiting` motion the cover lets touches through to the screen
  // below.
  return (
    <View style={styles.cover} pointerEvents={isThere ? 'auto' : 'none'}>
      <PlainPressable
        testID="backdrop"
        style={styles.fill}
        onPress={props.onBackdropPress}
        accessible={false}
        tabIndex={-1}
      >
        <Animated.View style={[styles.fill, { backgroundColor: backdropColor }, backdrop]}>
          {customBackDrop}
        </Animated.View>
      </PlainPressable>
      <Dialog isOpen={isVisible} pointerEvents="box-none" style={[styles.fill, styles.content, style]}>
        {isThere && (
          <Animated.View
            entering={entering?.withCallback(whenFinished(onShown))}
            exiting={exiting?.withCallback(whenFinished(onHidden))}
            pointerEvents="box-none"
          >
            {children}
          </Animated.View>
        )}
      </Dialog>
    </View>
  );
}

/**
 * `style` is merged after `content`, so a sheet can replace the centring with `flex-end`.
 */
const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, zIndex: 2 },
  fill: StyleSheet.absoluteFill,
  content: { justifyContent: 'center' },
});
