import { translate } from '@/core/i18n/translate';
import { popupCancel } from '@/core/utils/interaction';
import { keepWaiting } from '@/core/loading/progressDialogRef';

/**
 * Deletes once the person has agreed, and keeps them waiting meanwhile: whoever pressed again would read that there is no
 * such entry. Then `refresh` shows what is left, or how a refused one stands by now.
 */
export const askToDelete = (remove: () => Promise<unknown>, refresh?: () => void) =>
  popupCancel(translate('tavlo:Notice_t'), translate('tavlo:Confirm_delete'), async () => {
    await keepWaiting(remove());
    refresh?.();
  });
