import { translate } from '@/core/i18n/translate';
import { popupCancel } from '@/core/utils/interaction';

/** Deletes once the person has agreed. Then `refresh` shows what is left, or how a refused entry stands by now. */
export const askToDelete = (remove: () => Promise<unknown>, refresh?: () => void) =>
  popupCancel(translate('tavlo:Notice_t'), translate('tavlo:Confirm_delete'), async () => {
    await remove();
    refresh?.();
  });
