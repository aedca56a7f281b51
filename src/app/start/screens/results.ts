import { APP_SCREEN } from '@/core/navigation/screens';

import { lazyScreen, type Screens } from '../lazyScreen';

/** Study results and course registration. */
export const resultScreens = {
  [APP_SCREEN.DANGKYTINCHISINHVIEN]: lazyScreen(
    () => import('@/screens/results/courseRegistration/DangKyTinChiSinhVien'),
  ),
  [APP_SCREEN.CHITIETHOCPHAN]: lazyScreen(() => import('@/screens/results/courseRegistration/ChiTietHocPhan')),
  [APP_SCREEN.XEMTRUOCLICHLTC]: lazyScreen(() => import('@/screens/results/courseRegistration/XemTruocLichLTC')),
  [APP_SCREEN.DANGKYTINCHI]: lazyScreen(() => import('@/screens/results/courseRegistration/DangKyTinChi')),
  [APP_SCREEN.LICHHOCTINCHI]: lazyScreen(() => import('@/screens/results/courseRegistration/LichHocTinChi')),
  [APP_SCREEN.KETQUAHOCTAP]: lazyScreen(() => import('@/screens/results/grades/KetQuaHocTap')),
  [APP_SCREEN.KETQUAHOCTAPSV]: lazyScreen(() => import('@/screens/results/grades/KetQuaHocTapSV')),
  [APP_SCREEN.KETQUAHOCTAPMAIN]: lazyScreen(() => import('@/screens/results/grades/KetQuaHocTapMain')),
  [APP_SCREEN.MONTUCHON]: lazyScreen(() => import('@/screens/results/progress/MonTuChon')),
  [APP_SCREEN.TIENTRINHHOCTAP]: lazyScreen(() => import('@/screens/results/progress/TienTrinhHocTap')),
  [APP_SCREEN.XETTOTNGHIEP]: lazyScreen(() => import('@/screens/results/graduation/XetTotNghiep')),
  [APP_SCREEN.CHITIETCDR]: lazyScreen(() => import('@/screens/results/graduation/ChiTietCDR')),
  [APP_SCREEN.MAYTINHTHONGMINH]: lazyScreen(() => import('@/screens/results/grades/MayTinhThongMinh')),
} satisfies Screens;
