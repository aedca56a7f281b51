import { APP_SCREEN } from '@/core/navigation/screens';

import { comingSoon, lazyScreen, type Screens } from '../lazyScreen';

/** Staff reviews and asset declarations. */
export const staffReviewScreens: Screens = {
  [APP_SCREEN.DANHGIACANHAN]: lazyScreen(() => import('@/screens/staff/reviews/DanhGiaCaNhan')),
  [APP_SCREEN.DANHGIADONVI]: lazyScreen(() => import('@/screens/staff/reviews/DanhGiaDonVi')),
  [APP_SCREEN.TOCHUCNHANSU]: lazyScreen(() => import('@/screens/staff/reviews/ToChucNhanSu')),
  [APP_SCREEN.DETAILDANHGIACANHAN]: lazyScreen(() => import('@/screens/staff/reviews/DetailDanhGiaCaNhan')),
  [APP_SCREEN.PHIEUTONGHOPKETQUA]: lazyScreen(() => import('@/screens/staff/reviews/PhieuTongHopDG')),
  [APP_SCREEN.DETAILKEKHAI]: comingSoon('tavlo:Asset_declaration'),
  [APP_SCREEN.KEKHAITAISAN]: comingSoon('tavlo:Asset_declaration'),
  [APP_SCREEN.VIEWADDKEKHAI]: comingSoon('tavlo:Asset_declaration'),
};
