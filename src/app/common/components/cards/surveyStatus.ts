import { translate } from '@/core/i18n/translate';

/** Whether a survey has been answered, as a badge shows it. */
export const surveyStatus = (isAnswered = false) =>
  isAnswered
    ? ({ text: translate('tavlo:Da_thuc_hien'), scheme: 'success' } as const)
    : ({ text: translate('tavlo:Chua_thuc_hien'), scheme: 'error' } as const);
