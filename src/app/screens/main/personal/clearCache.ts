import { translate } from '@/core/i18n/translate';
import { showToastSuccess, showToastWarn } from '@/core/utils/interaction';
import { fileStore } from '@/platform/fileStore';

/** Frees what downloaded pictures and documents take up on the phone. */
export async function clearCache() {
  try {
    if (await fileStore.clearCache()) showToastSuccess(translate('tavlo:Cache_cleared_successfully'));
    else showToastWarn(translate('tavlo:You_cleared_cache'));
  } catch {
    showToastWarn(translate('tavlo:Failed'));
  }
}
