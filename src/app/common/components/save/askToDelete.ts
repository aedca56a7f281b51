import { translate } from '@/core/i18n/translate';
import { popupCancel } from '@/core/utils/interaction';
import { mayHaveWorked } from '@/network/calls/answers';
import type { ChangeResult } from '@/network/http/types';

/** Deletes once the person has agreed. Then, or when nobody knows whether it worked, `refresh` shows what is left. */
export const askToDelete = (remove: () => Promise<ChangeResult | undefined>, refresh?: () => void) =>
  popupCancel(translate('tavlo:Notice_t'), translate('tavlo:Confirm_delete'), async () => {
    if (mayHaveWorked(await remove())) refresh?.();
  });
