import { APP_SCREEN } from '@/core/navigation/screens';

import { comingSoon, lazyScreen, type Screens } from '../lazyScreen';

/** Study results and course registration. */
export const resultScreens: Screens = {
  [APP_SCREEN.DANGKYTINCHISINHVIEN]: comingSoon('tavlo:Course_registration'),
  [APP_SCREEN.CHITIETHOCPHAN]: comingSoon('tavlo:Course_registration'),
  [APP_SCREEN.XEMTRUOCLICHLTC]: comingSoon('tavlo:Expected_class_schedule'),
  [APP_SCREEN.DANGKYTINCHI]: comingSoon('tavlo:Course_registration_results'),
  [APP_SCREEN.LICHHOCTINCHI]: comingSoon('tavlo:Expected_class_schedule'),
  [APP_SCREEN.KETQUAHOCTAP]: lazyScreen(() => import('@/screens/results/grades/KetQuaHocTap')),
  [APP_SCREEN.KETQUAHOCTAPSV]: lazyScreen(() => import('@/screens/results/grades/KetQuaHocTapSV')),
  [APP_SCREEN.KETQUAHOCTAPMAIN]: lazyScreen(() => import('@/screens/results/grades/KetQuaHocTapMain')),
  [APP_SCREEN.THACMACDIEMLTC]: comingSoon('tavlo:Grade'),
  [APP_SCREEN.MONTUCHON]: lazyScreen(() => import('@/screens/results/progress/MonTuChon')),
  [APP_SCREEN.TIENTRINHHOCTAP]: lazyScreen(() => import('@/screens/results/progress/TienTrinhHocTap')),
  [APP_SCREEN.XETTOTNGHIEP]: lazyScreen(() => import('@/screens/results/graduation/XetTotNghiep')),
  [APP_SCREEN.CHITIETCDR]: lazyScreen(() => import('@/screens/results/graduation/ChiTietCDR')),
  [APP_SCREEN.MAYTINHTHONGMINH]: lazyScreen(() => import('@/screens/results/grades/MayTinhThongMinh')),
};
