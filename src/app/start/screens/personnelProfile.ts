import { APP_SCREEN } from '@/core/navigation/screens';

import { comingSoon, type Screens } from '../lazyScreen';

/** The personnel profile, and trips. */
export const personnelProfileScreens: Screens = {
  [APP_SCREEN.HOSONHANSU]: comingSoon('tavlo:HR_records'),
  [APP_SCREEN.GUIBANCHINHSUA]: comingSoon('tavlo:HR_records'),
  [APP_SCREEN.QUATRINHCUDICONGTAC]: comingSoon('tavlo:Process_sending_for_business_trip'),
  [APP_SCREEN.QUATRINHCUDIDTBD]: comingSoon('tavlo:Process_sending_for_training'),
  [APP_SCREEN.THEMMOIQUATRINHCUDIDTBD]: comingSoon('tavlo:Process_sending_for_training'),
};
