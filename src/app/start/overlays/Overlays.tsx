import { PortalProvider } from '@gorhom/portal';
import { StyleSheet, View } from 'react-native';

import { ModalWaiting } from '@/common/components/modal/ModalWaiting';
import { Toast } from '@/core/toast/Toast';
import { ImageTransition } from '@/library/libcomponents/lightBox/ImageTransition';
import { ProgressDialog } from '@/library/libcomponents/progressDialog/ProgressDialog';
import { SnackBar } from '@/library/libcomponents/snackBar/SnackBar';

import { CustomDialog } from './CustomDialog';
import { NoInternetComponent } from './NoInternetComponent';
import { ViewMedia } from './ViewMedia';

/** What code anywhere can show above all screens and their modals. A later one draws above an earlier one. */
const overlays = {
  ProgressDialog,
  SnackBar,
  Toast,
  ViewMedia,
  ImageTransition,
  CustomDialog,
  NoInternetComponent,
  ModalWaiting,
};

export default function Overlays() {
  return Object.entries(overlays).map(([name, Overlay]) => (
    <View key={name} pointerEvents="box-none" style={styles.layer}>
      {/* The dialogs are modals themselves: here each stays in its own layer. */}
      <PortalProvider rootHostName="AppModal">
        <Overlay />
      </PortalProvider>
    </View>
  ));
}

// Modals have a z-index of 2.
const styles = StyleSheet.create({ layer: { ...StyleSheet.absoluteFill, zIndex: 3 } });
