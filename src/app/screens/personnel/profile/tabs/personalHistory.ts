/*
 * Describes a tab of three free texts, used for both reading and editing.
 */
import { translate } from '@/core/i18n/translate';

import { profileTab } from '../profileTab';

export const personalHistory = profileTab({
  title: translate('tavlo:Personal_Historical_Characteristics'),
  // `area` also sets `multiLine` in the view, so long answers stand below their labels.
  fields: () => [
    { as: 'area', name: 'lichSuBanThanKhaiRo', label: translate('hoSoNhanSu:lichSuBanThanKhaiRo') },
    { as: 'area', name: 'lichSuBanThanThamGia', label: translate('hoSoNhanSu:lichSuBanThanThamGia') },
    { as: 'area', name: 'lichSuBanThanCoThanNhan', label: translate('hoSoNhanSu:lichSuBanThanCoThanNhan') },
  ],
});
