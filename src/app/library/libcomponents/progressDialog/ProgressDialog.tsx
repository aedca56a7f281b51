/*
 * Shows the loading indicator over everything while the shared overlay state is true. That state
 * is set from outside, through `showLoading` and `hideLoading`, so no props are needed.
 */
import { StyleSheet } from 'react-native';

import { LoadingComponent } from '@/core/loading/LoadingComponent';
import { useThemeColor } from '@/core/theme/navigationTheme';
import { useDisableBackHandler, useDismissKeyboard } from '@/core/utils/hooks';
import { Dialog } from '@/platform/kit/Dialog';

import { progressDialog } from '@/core/loading/progressDialogRef';

/** Covers the app and takes every touch and the back key between `showLoading` and `hideLoading`. */
export function ProgressDialog() {
  const isShown = progressDialog.useOverlay();
  const color = useThemeColor('background');
  // Hooks can't be called conditionally, so both run on every render and take `isShown` as their
  // switch; only the dialog below is left out.
  useDismissKeyboard(isShown);
  useDisableBackHandler(isShown);
  return (
    isShown && (
      <Dialog style={StyleSheet.absoluteFill}>
        <LoadingComponent color={color} customStyle={{ backgroundColor: 'rgba(0,0,0,.3)' }} />
      </Dialog>
    )
  );
}
