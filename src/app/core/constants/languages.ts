import { translate } from '../i18n/translate';
import { ThemeResources } from '../theme/resources';

/** The languages to choose from; the key is what is stored. */
export const LIST_LANGUAGE = [
  { name: translate('tavlo:Vietnamese'), key: 'vi', image: ThemeResources.images.languageVi },
  { name: translate('tavlo:English'), key: 'en', image: ThemeResources.images.languageEn },
];
