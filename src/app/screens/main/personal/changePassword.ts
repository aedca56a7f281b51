import { CONFIG_SSO } from '@/core/constants/signIn';
import { translate } from '@/core/i18n/translate';
import { showToastError, showToastSuccess } from '@/core/utils/interaction';
import { authorize } from '@/platform/signInClient';

/** The identity provider's own page changes the password. The session goes on as it is. */
export async function changePassword() {
  const answer = await authorize(CONFIG_SSO, { kc_action: 'UPDATE_PASSWORD' }).catch(() => 'refused' as const);
  if (!answer) return; // The person closed the page.
  if (answer !== 'refused' && answer.additionalParameters.kc_action_status === 'success') {
    showToastSuccess(translate('tavlo:Change_pass_success'));
  } else {
    showToastError(translate('tavlo:Change_pass_fail'));
  }
}
