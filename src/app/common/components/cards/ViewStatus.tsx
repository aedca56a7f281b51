/*
 * Turns whether a survey has been done into a badge's text and colour scheme, and draws that badge
 * with some room below; an undefined value counts as not done.
 */
import { translate } from '@/core/i18n/translate';
import { HEIGHT } from '@/core/utils/sizing';
import { Badge } from '@/platform/kit/Badge';

/** Whether a survey has been answered. */
export const surveyStatus = (isDone = false) =>
  isDone
    ? ({ text: translate('tavlo:Da_thuc_hien'), scheme: 'success' } as const)
    : ({ text: translate('tavlo:Chua_thuc_hien'), scheme: 'error' } as const);

export function ViewStatus({ trangThai }: { trangThai?: boolean }) {
  const { text, scheme } = surveyStatus(trangThai);
  return (
    <Badge scheme={scheme} marginBottom={HEIGHT(12)}>
      {text}
    </Badge>
  );
}
