import { APP_SCREEN } from '@/core/navigation/screens';

import { comingSoon, type Screens } from '../lazyScreen';

/** Study results and course registration. */
export const resultScreens: Screens = {
  [APP_SCREEN.DANGKYTINCHISINHVIEN]: comingSoon('tavlo:Course_registration'),
  [APP_SCREEN.CHITIETHOCPHAN]: comingSoon('tavlo:Course_registration'),
  [APP_SCREEN.XEMTRUOCLICHLTC]: comingSoon('tavlo:Expected_class_schedule'),
  [APP_SCREEN.DANGKYTINCHI]: comingSoon('tavlo:Course_registration_results'),
  [APP_SCREEN.LICHHOCTINCHI]: comingSoon('tavlo:Expected_class_schedule'),
  [APP_SCREEN.KETQUAHOCTAP]: comingSoon('tavlo:Grade'),
  [APP_SCREEN.KETQUAHOCTAPSV]: comingSoon('tavlo:Grade'),
  [APP_SCREEN.KETQUAHOCTAPMAIN]: comingSoon('tavlo:Grade'),
  [APP_SCREEN.THACMACDIEMLTC]: comingSoon('tavlo:Grade'),
  [APP_SCREEN.MONTUCHON]: comingSoon('tavlo:Learning_process'),
  [APP_SCREEN.TIENTRINHHOCTAP]: comingSoon('tavlo:Learning_process'),
  [APP_SCREEN.XETTOTNGHIEP]: comingSoon('tavlo:Graduation'),
  [APP_SCREEN.CHITIETCDR]: comingSoon('tavlo:Graduation'),
  [APP_SCREEN.MAYTINHTHONGMINH]: comingSoon('tavlo:Smart_computer'),
};
