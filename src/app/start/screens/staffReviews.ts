import { APP_SCREEN } from '@/core/navigation/screens';

import { comingSoon, type Screens } from '../lazyScreen';

/** Staff reviews and asset declarations. */
export const staffReviewScreens: Screens = {
  [APP_SCREEN.DANHGIACANHAN]: comingSoon('tavlo:Personal_review'),
  [APP_SCREEN.DANHGIADONVI]: comingSoon('tavlo:Unit_review'),
  [APP_SCREEN.TOCHUCNHANSU]: comingSoon('tavlo:Personnel_organization'),
  [APP_SCREEN.DETAILDANHGIACANHAN]: comingSoon('tavlo:Personal_review'),
  [APP_SCREEN.PHIEUTONGHOPKETQUA]: comingSoon('tavlo:Unit_review'),
  [APP_SCREEN.DETAILKEKHAI]: comingSoon('tavlo:Asset_declaration'),
  [APP_SCREEN.KEKHAITAISAN]: comingSoon('tavlo:Asset_declaration'),
  [APP_SCREEN.VIEWADDKEKHAI]: comingSoon('tavlo:Asset_declaration'),
};
