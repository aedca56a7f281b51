import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { ThemeResources } from '@/core/theme/resources';
import { HEIGHT, WIDTH } from '@/core/utils/sizing';
import { IconButton } from '@/platform/kit/IconButton';
import { KitIcon } from '@/platform/kit/icons';
import { Modal } from '@/platform/kit/Modal';

type Props = {
  isVisible: boolean;
  /** The cross, the backdrop and the back key only ask for it: the caller turns `isVisible` off. */
  closeButton: () => void;
  /** Of the card. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** A white card in the middle of the window, with a cross above its corner. */
export function ModalCustome({ isVisible, closeButton, style, children }: Props) {
  return (
    <Modal isOpen={isVisible} onClose={closeButton}>
      <View style={[styles.card, style]}>
        <IconButton
          icon={<KitIcon name="cross" size={WIDTH(20)} color={ThemeResources.colors.black0} />}
          accessibilityLabel="Đóng"
          style={styles.close}
          onPress={closeButton}
        />
        {children}
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  card: {
    width: WIDTH(343),
    maxHeight: HEIGHT(640),
    paddingHorizontal: WIDTH(16),
    paddingVertical: HEIGHT(40),
    borderRadius: WIDTH(8),
    backgroundColor: ThemeResources.colors.white,
  },
  close: {
    position: 'absolute',
    right: 0,
    top: -HEIGHT(52),
    width: WIDTH(40),
    height: WIDTH(40),
    borderRadius: WIDTH(20),
    backgroundColor: ThemeResources.colors.white,
  },
});
