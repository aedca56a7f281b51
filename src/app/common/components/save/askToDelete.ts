import { translate } from '@/core/i18n/translate';
import { popupCancel } from '@/core/utils/interaction';

/** Deletes once the person has agreed, and tells when that succeeded. */
export const askToDelete = (remove: () => Promise<{ status: boolean } | undefined>, onDeleted?: () => void) =>
  popupCancel(translate('tavlo:Notice_t'), translate('tavlo:Confirm_delete'), async () => {
    if ((await remove())?.status) onDeleted?.();
  });
