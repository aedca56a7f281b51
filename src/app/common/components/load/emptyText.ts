import { translate } from '@/core/i18n/translate';

import type { Load } from './useLoad';

/** Stands in a select that has nothing to choose, where its choices are loaded. */
export const emptyTextOf = ({ isLoading, hasFailed }: Pick<Load<unknown>, 'isLoading' | 'hasFailed'>) =>
  translate(isLoading ? 'tavlo:Loading' : hasFailed ? 'tavlo:Da_co_loi_xay_ra' : 'tavlo:No_data');

/** The same where another field decides what can be chosen. */
export const answerFirst = (label = '') => `Hãy điền "${label}" trước`;
