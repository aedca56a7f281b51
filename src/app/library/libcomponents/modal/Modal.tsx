import { Portal } from '@gorhom/portal';
import { type ReactNode, useId, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { ModalContent, type Motion } from './ModalContent';

export type ModalProps = {
  isVisible: boolean;
  children?: ReactNode;
  /** Moves the content, which stands in the middle otherwise. */
  style?: StyleProp<ViewStyle>;
  backdropColor?: string;
  backdropOpacity?: number;
  /** Drawn on the backdrop, fades with it. */
  customBackDrop?: ReactNode;
  entering?: Motion;
  exiting?: Motion;
  onBackdropPress?: () => void;
  onBackButtonPress?: () => void;
  onModalWillShow?: () => void;
  onModalShow?: () => void;
  onModalWillHide?: () => void;
  onModalHide?: () => void;
};

/**
 * Draws its content over all screens, but below the toast and the other global overlays. It never closes by itself:
 * who shows it says what a tap beside it and the back key do.
 */
export function Modal(props: ModalProps) {
  const { isVisible } = props;
  const id = useId();
  // The content stays until it has faded out.
  const [isMounted, setIsMounted] = useState(isVisible);
  if (isVisible && !isMounted) setIsMounted(true);

  if (!isMounted) return null;
  return (
    <Portal hostName="AppModal">
      {/* The host keeps its modals apart by their keys. */}
      <ModalContent key={id} {...props} onClosed={() => setIsMounted(false)} />
    </Portal>
  );
}
