import { type ReactNode, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { ThemeResources } from '@/core/theme/resources';
import { HEIGHT, WIDTH } from '@/core/utils/sizing';
import { useAppWidth } from '@/platform/device';
import { IconButton } from '@/platform/kit/IconButton';
import { KitIcon } from '@/platform/kit/icons';
import { Modal } from '@/platform/kit/Modal';
import { Heading } from '@/platform/kit/Text';

import { FormGround } from '../save/FormGround';
import { FadingScroll } from './FadingScroll';

type Props = {
  isVisible: boolean;
  /** The cross, the backdrop and the back key only ask for it: the caller turns `isVisible` off. */
  closeButton: () => void;
  title?: string;
  /** Scrolls when it is taller than the window, or than what the keyboard leaves of it. */
  children?: ReactNode;
  /** Stays in sight below it, such as buttons. */
  foot?: ReactNode;
};

/** A white card in the middle of the window, with a cross above its corner. */
export function ModalCustome({ isVisible, closeButton, title, children, foot }: Props) {
  const { top, bottom } = useContext(SafeAreaInsetsContext) ?? { top: 0, bottom: 0 };
  const width = Math.min(CARD, useAppWidth() - WIDTH(32));
  return (
    <Modal isOpen={isVisible} onClose={closeButton} style={{ paddingTop: top + GAP, paddingBottom: bottom + GAP }}>
      <IconButton
        icon={<KitIcon name="cross" size={WIDTH(20)} color={ThemeResources.colors.black0} />}
        accessibilityLabel="Đóng"
        style={[styles.close, { marginLeft: width - 44 }]}
        onPress={closeButton}
      />
      <View style={[styles.card, { width }]}>
        <FormGround style={styles.body}>
          <FadingScroll contentContainerStyle={styles.content}>
            {title && (
              <Heading fontSize="lg" color={ThemeResources.colors.primaryColor} style={styles.title}>
                {title}
              </Heading>
            )}
            {children}
          </FadingScroll>
        </FormGround>
        {foot && <View style={styles.foot}>{foot}</View>}
      </View>
    </Modal>
  );
}

const GAP = HEIGHT(12);
const CARD = WIDTH(343);

const styles = StyleSheet.create({
  card: {
    flexShrink: 1,
    paddingBottom: HEIGHT(32),
    borderRadius: WIDTH(8),
    backgroundColor: ThemeResources.colors.white,
    overflow: 'hidden',
  },
  close: { marginBottom: HEIGHT(12), backgroundColor: ThemeResources.colors.white },
  body: { flexShrink: 1 },
  content: { paddingTop: HEIGHT(32), paddingHorizontal: WIDTH(16) },
  title: { marginBottom: HEIGHT(24), textAlign: 'center' },
  foot: { paddingHorizontal: WIDTH(16) },
});
