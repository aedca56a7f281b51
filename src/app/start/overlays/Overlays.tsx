import { Toast } from '@/core/toast/Toast';

import { CustomDialog } from './CustomDialog';
import { NoInternetComponent } from './NoInternetComponent';
import { ViewMedia } from './ViewMedia';

/** What code anywhere can show above all screens. A later one draws above an earlier one. */
export default function Overlays() {
  return (
    <>
      <Toast />
      <ViewMedia />
      <CustomDialog />
      <NoInternetComponent />
    </>
  );
}
