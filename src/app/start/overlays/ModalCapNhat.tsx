/*
 * Draws the update card from the three values that `useAppUpdate` returns and keeps no state of
 * its own. The hook decides when the card shows; the card only hands back `turnOffModel`. Until
 * progress is first reported the percentage is missing, and the default of 0 makes the text end in
 * 0% and not in "undefined%".
 */
import { Image, StyleSheet, View } from 'react-native';

import { translate } from '@/core/i18n/translate';
import { ThemeResources } from '@/core/theme/resources';
import { HEIGHT, WIDTH } from '@/core/utils/sizing';
import { Modal } from '@/library/libcomponents/modal/Modal';
import { Text } from '@/platform/kit/Text';

import type { AppUpdate } from './useAppUpdate';

/** Tells how far an update of the app has come. A tap beside the card hides it; the update goes on. */
export const ModalCapNhat = ({ modalVisible, turnOffModel, progressPercent = 0 }: AppUpdate) => (
  <Modal isVisible={modalVisible} onBackdropPress={turnOffModel}>
    <View style={styles.card}>
      <Image source={ThemeResources.images.updateApp} style={styles.picture} resizeMode="contain" />
      <Text fontSize="md" fontWeight="500" accessibilityLiveRegion="polite">
        {`${translate('tavlo:Loading')} ${progressPercent}%`}
      </Text>
    </View>
  </Modal>
);

/**
 * The picture takes its height from `WIDTH` as well, which keeps it square on screens where the
 * two scales differ.
 */
const styles = StyleSheet.create({
  card: {
    alignSelf: 'center',
    alignItems: 'center',
    gap: HEIGHT(16),
    paddingHorizontal: WIDTH(48),
    paddingVertical: HEIGHT(32),
    borderRadius: WIDTH(12),
    backgroundColor: 'white',
  },
  picture: { width: WIDTH(100), height: WIDTH(100) },
});
