import { APP_SCREEN } from '@/core/navigation/screens';

import { lazyScreen, type Screens } from '../lazyScreen';

/** Staff reviews and asset declarations. */
export const staffReviewScreens = {
  [APP_SCREEN.DANHGIACANHAN]: lazyScreen(() => import('@/screens/staff/reviews/DanhGiaCaNhan')),
  [APP_SCREEN.DANHGIADONVI]: lazyScreen(() => import('@/screens/staff/reviews/DanhGiaDonVi')),
  [APP_SCREEN.TOCHUCNHANSU]: lazyScreen(() => import('@/screens/staff/reviews/ToChucNhanSu')),
  [APP_SCREEN.DETAILDANHGIACANHAN]: lazyScreen(() => import('@/screens/staff/reviews/DetailDanhGiaCaNhan')),
  [APP_SCREEN.PHIEUTONGHOPKETQUA]: lazyScreen(() => import('@/screens/staff/reviews/PhieuTongHopDG')),
  [APP_SCREEN.DETAILKEKHAI]: lazyScreen(() => import('@/screens/staff/assetDeclarations/DetailKeKhai')),
  [APP_SCREEN.KEKHAITAISAN]: lazyScreen(() => import('@/screens/staff/assetDeclarations/KeKhaiTaiSan')),
  [APP_SCREEN.VIEWADDKEKHAI]: lazyScreen(() => import('@/screens/staff/assetDeclarations/ViewAddKeKhai')),
} satisfies Screens;
