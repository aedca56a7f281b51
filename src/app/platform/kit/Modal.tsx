import { Portal } from '@gorhom/portal';
import type { ReactNode } from 'react';
import { KeyboardAvoidingView, Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';

import { useBackKey } from './useBackKey';

export type ModalProps = {
  isOpen: boolean;
  /** Asked by the back key and by a press beside the content. */
  onClose: () => void;
  closeOnBackdropPress?: boolean;
  /** Of the box around the content, which stands in the middle. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** Drawn inside the app's own tree, so that toasts, the picture viewer and popups show above it. */
export function Modal({ isOpen, ...props }: ModalProps) {
  return <Portal hostName="AppModal">{isOpen && <Layer {...props} />}</Portal>;
}

function Layer({ onClose, closeOnBackdropPress = true, style, children }: Omit<ModalProps, 'isOpen'>) {
  useBackKey(onClose);
  return (
    <Animated.View
      entering={FadeIn.duration(200)}
      exiting={FadeOut.duration(200)}
      style={StyleSheet.absoluteFill}
      accessibilityViewIsModal
      onAccessibilityEscape={onClose}
    >
      <Pressable accessible={false} style={styles.backdrop} onPress={closeOnBackdropPress ? onClose : undefined} />
      <KeyboardAvoidingView behavior="padding" style={[styles.content, style]} pointerEvents="box-none">
        {children}
      </KeyboardAvoidingView>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.4)' },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
