import { Portal } from '@gorhom/portal';
import { useId, useState } from 'react';

import { ModalContent, type ModalProps } from './ModalContent';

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
