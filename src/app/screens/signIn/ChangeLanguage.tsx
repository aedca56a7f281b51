import { lazy, Suspense } from 'react';

import { translate } from '@/core/i18n/translate';
import { DEFAULT_MOST_USED_FUNCTION_CONFIG } from '@/core/utils/functionLists';

const LanguagePicker = lazy(() => import('./LanguagePicker'));

/** Shows only in a build that offers the choice. */
export const ChangeLanguage = () =>
  DEFAULT_MOST_USED_FUNCTION_CONFIG.includes(translate('tavlo:Language')) ? (
    <Suspense>
      <LanguagePicker />
    </Suspense>
  ) : null;
