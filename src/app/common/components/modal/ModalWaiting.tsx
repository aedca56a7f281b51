/*
 * Covers the screen with a spinner and a text while something loads. The text lives in an overlay
 * shared by the module, so `open` and `close` need no ref or props: they set it, and the mounted
 * component reads it through `useOverlay`.
 */
import { StyleSheet } from 'react-native';

import { createOverlay } from '@/core/overlay/createOverlay';
import { WIDTH } from '@/core/utils/sizing';
import { VStack } from '@/platform/kit/Box';
import { Modal } from '@/platform/kit/Modal';
import { Spinner } from '@/platform/kit/Spinner';
import { Text } from '@/platform/kit/Text';

const overlay = createOverlay('');

/** Keeps everything else waiting. Mounted once; `ModalWaiting.open` and `ModalWaiting.close` work from anywhere. */
export function ModalWaiting() {
  const text = overlay.useOverlay();
  return (
    <Modal isOpen={text !== ''} onClose={ModalWaiting.close} closeOnBackdropPress={false}>
      <VStack space={3} bg="white" style={styles.box}>
        <Spinner size="lg" />
        <Text style={styles.text}>{text}</Text>
      </VStack>
    </Modal>
  );
}
// Calls are not counted: one `close` ends the wait, however often `open` was called before.
ModalWaiting.open = (text = 'Hệ thống đang lấy dữ liệu') => overlay.set(text);
ModalWaiting.close = () => overlay.set('');

const styles = StyleSheet.create({
  box: { maxWidth: WIDTH(300), padding: WIDTH(20), borderRadius: WIDTH(6) },
  text: { textAlign: 'center' },
});
