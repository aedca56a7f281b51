import { APP_SCREEN } from '@/core/navigation/screens';

import { lazyScreen, type Screens } from '../lazyScreen';

/** The personnel profile, and trips. */
export const personnelProfileScreens = {
  [APP_SCREEN.HOSONHANSU]: lazyScreen(() => import('@/screens/personnel/profile/HoSoNhanSu')),
  [APP_SCREEN.GUIBANCHINHSUA]: lazyScreen(() => import('@/screens/personnel/profile/GuiBanChinhSua')),
  [APP_SCREEN.QUATRINHCUDICONGTAC]: lazyScreen(() => import('@/screens/personnel/trips/QuaTrinhCuDiCongTac')),
  [APP_SCREEN.QUATRINHCUDIDTBD]: lazyScreen(() => import('@/screens/personnel/trips/QuaTrinhCuDiDTBD')),
  [APP_SCREEN.THEMMOIQUATRINHCUDIDTBD]: lazyScreen(() => import('@/screens/personnel/trips/ThemMoiQuaTrinhCuDiDTBD')),
} satisfies Screens;
