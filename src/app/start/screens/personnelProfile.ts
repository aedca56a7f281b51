import { APP_SCREEN } from '@/core/navigation/screens';

import { comingSoon, lazyScreen, type Screens } from '../lazyScreen';

/** The personnel profile, and trips. */
export const personnelProfileScreens: Screens = {
  [APP_SCREEN.HOSONHANSU]: lazyScreen(() => import('@/screens/personnel/profile/HoSoNhanSu')),
  [APP_SCREEN.GUIBANCHINHSUA]: lazyScreen(() => import('@/screens/personnel/profile/GuiBanChinhSua')),
  [APP_SCREEN.QUATRINHCUDICONGTAC]: comingSoon('tavlo:Process_sending_for_business_trip'),
  [APP_SCREEN.QUATRINHCUDIDTBD]: comingSoon('tavlo:Process_sending_for_training'),
  [APP_SCREEN.THEMMOIQUATRINHCUDIDTBD]: comingSoon('tavlo:Process_sending_for_training'),
};
