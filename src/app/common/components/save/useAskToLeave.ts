import { useSyncExternalStore } from 'react';

import { translate } from '@/core/i18n/translate';
import { leaveScreen } from '@/core/navigation/leaveScreen';
import { popupCancel } from '@/core/utils/interaction';

import type { FormState } from '../fields/formState';

export const askToLeave = () =>
  popupCancel(translate('tavlo:Notice_t'), 'Những thay đổi chưa lưu sẽ mất nếu rời đi. Vẫn rời đi?', leaveScreen);

/** For the `onBack` of a long form's frame: asks when something typed would be lost, which being saved it isn't. */
export function useAskToLeave<Values extends object>(form: FormState<Values>, isSaving: boolean) {
  const hasTyped = useSyncExternalStore(form.subscribe, () => form.hasTyped);
  return hasTyped && !isSaving ? askToLeave : undefined;
}
