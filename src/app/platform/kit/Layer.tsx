import { Portal } from '@gorhom/portal';
import { Fragment, type ReactNode, useEffect, useId } from 'react';
import { Keyboard, KeyboardAvoidingView, Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated, { type EntryOrExitLayoutType, FadeIn, FadeOut } from 'react-native-reanimated';

import { Dialog } from './Dialog';
import { useBackKey } from './useBackKey';

export type LayerProps = {
  /** Asked by the back key and by a press beside the content. */
  onClose: () => void;
  closeOnBackdropPress?: boolean;
  backdropColor?: string;
  entering?: EntryOrExitLayoutType;
  exiting?: EntryOrExitLayoutType;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/**
 * What every modal part of the kit stands on. It is drawn in the app's own tree, not in a native window, so that
 * toasts, popups and the picture viewer show above it; of two layers, the one opened last is on top.
 */
export function Layer(props: LayerProps) {
  const { onClose, closeOnBackdropPress = true, backdropColor = 'rgba(0, 0, 0, 0.4)', style, children } = props;
  const { entering = FadeIn.duration(200), exiting = FadeOut.duration(200) } = props;
  const id = useId();
  useBackKey(onClose);
  useEffect(() => Keyboard.dismiss(), []);

  return (
    <Portal hostName="AppModal">
      {/* The host keeps its layers apart by their keys. */}
      <Fragment key={id}>
        <Animated.View entering={FadeIn.duration(200)} exiting={FadeOut.duration(200)} style={styles.cover}>
          <Pressable
            testID="backdrop"
            accessible={false}
            tabIndex={-1}
            style={[styles.fill, { backgroundColor: backdropColor }]}
            onPress={closeOnBackdropPress ? onClose : undefined}
          />
        </Animated.View>
        <Animated.View entering={entering} exiting={exiting} pointerEvents="box-none" style={styles.cover}>
          <KeyboardAvoidingView behavior="padding" pointerEvents="box-none" style={styles.fill}>
            <Dialog onAccessibilityEscape={onClose} pointerEvents="box-none" style={[styles.fill, style]}>
              {children}
            </Dialog>
          </KeyboardAvoidingView>
        </Animated.View>
      </Fragment>
    </Portal>
  );
}

const styles = StyleSheet.create({
  // The same height as the app's other modals, so that the one opened last is on top.
  cover: { ...StyleSheet.absoluteFill, zIndex: 2 },
  fill: { flex: 1 },
});
