import { Portal } from '@gorhom/portal';
import { NavigationContext } from '@react-navigation/native';
import { Component, Fragment, type ReactNode, use, useEffect, useId, useState } from 'react';
import { Keyboard, KeyboardAvoidingView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated, { type EntryOrExitLayoutType, FadeIn, FadeOut } from 'react-native-reanimated';

import { hiddenView } from '../hiddenView';
import { Dialog } from './Dialog';
import { PlainPressable } from './Pressable';
import { useBackKey } from './useBackKey';
import { useIsInFront } from './useIsInFront';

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
 * toasts, popups and the picture viewer show above it; of two layers, the one opened last is on top. It belongs to its
 * screen: while another one is in front it is hidden, and after the way back it is there again as it was.
 */
export function Layer(props: LayerProps) {
  const { onClose, closeOnBackdropPress = true, backdropColor = 'rgba(0, 0, 0, 0.4)', style, children } = props;
  const { entering = FadeIn.duration(200), exiting = FadeOut.duration(200) } = props;
  const id = useId();
  const navigation = use(NavigationContext);
  const isInFront = useIsInFront();
  useBackKey(onClose, isInFront);
  useEffect(() => Keyboard.dismiss(), []);
  const [, setFailure] = useState<never>();
  const failInScreen = (error: unknown) =>
    setFailure(() => {
      throw error;
    });
  const cover = [styles.cover, !isInFront && hiddenView];
  // While somebody is typing, a press beside the content only closes the keyboard: with the modal the text would go.
  const pressBeside = () => {
    if (Keyboard.isVisible()) Keyboard.dismiss();
    else if (closeOnBackdropPress) onClose();
  };

  return (
    <Portal hostName="AppModal">
      {/* The host keeps its layers apart by their keys. */}
      <Fragment key={id}>
        <Animated.View entering={FadeIn.duration(200)} exiting={FadeOut.duration(200)} style={cover}>
          <PlainPressable
            testID="backdrop"
            accessible={false}
            tabIndex={-1}
            style={[styles.fill, { backgroundColor: backdropColor }]}
            onPress={pressBeside}
          />
        </Animated.View>
        <Animated.View entering={entering} exiting={exiting} pointerEvents="box-none" style={cover}>
          {/* On Android too: the app makes room for the keyboard with a padding, and this lies over that. */}
          <KeyboardAvoidingView behavior="padding" pointerEvents="box-none" style={styles.fill}>
            <Dialog
              isOpen={isInFront}
              onAccessibilityEscape={onClose}
              pointerEvents="box-none"
              style={[styles.fill, style]}
            >
              <Fallible onFailure={failInScreen}>
                <NavigationContext value={navigation}>{children}</NavigationContext>
              </Fallible>
            </Dialog>
          </KeyboardAvoidingView>
        </Animated.View>
      </Fragment>
    </Portal>
  );
}

type FallibleProps = { onFailure: (error: unknown) => void; children?: ReactNode };

/** What can't be drawn up here would take the whole app along, not only the screen that it belongs to. */
class Fallible extends Component<FallibleProps, { hasFailed: boolean }> {
  static getDerivedStateFromError = () => ({ hasFailed: true });

  state = { hasFailed: false };

  componentDidCatch(error: unknown) {
    this.props.onFailure(error);
  }

  render() {
    return !this.state.hasFailed && this.props.children;
  }
}

const styles = StyleSheet.create({
  // The same height as the app's other modals, so that the one opened last is on top.
  cover: { ...StyleSheet.absoluteFill, zIndex: 2 },
  fill: { flex: 1 },
});
