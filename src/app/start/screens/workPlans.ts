import { APP_SCREEN } from '@/core/navigation/screens';

import { comingSoon, lazyScreen, type Screens } from '../lazyScreen';

/** Timekeeping, contracts and work plans. */
export const workPlanScreens: Screens = {
  [APP_SCREEN.BANGCHAMCONG]: lazyScreen(() => import('@/screens/staff/timekeeping/BangChamCong')),
  [APP_SCREEN.BANGLAMTHEMGIO]: lazyScreen(() => import('@/screens/staff/timekeeping/BangLamThemGio')),
  [APP_SCREEN.HOPDONG]: lazyScreen(() => import('@/screens/staff/contracts/HopDong')),
  [APP_SCREEN.CHITIETHOPDONG]: lazyScreen(() => import('@/screens/staff/contracts/ChiTietHopDong')),
  [APP_SCREEN.CONGVIEC]: lazyScreen(() => import('@/screens/staff/plans/CongViec')),
  [APP_SCREEN.CHITIETCONGVIEC]: lazyScreen(() => import('@/screens/staff/plans/ChiTietCongViec')),
  [APP_SCREEN.LICHSUTIENDOCONGVIEC]: lazyScreen(() => import('@/screens/staff/plans/LichSuTienDoCongViec')),
  [APP_SCREEN.KEHOACHHOATDONG]: comingSoon('tavlo:Activity_plan'),
  [APP_SCREEN.DSKEHOACHHOATDONG]: comingSoon('tavlo:Activity_plan_list'),
  [APP_SCREEN.CHITIETKEHOACHHOATDONG]: comingSoon('tavlo:Activity_plan'),
  [APP_SCREEN.KEHOACHNAM]: comingSoon('tavlo:Year_work_plan'),
};
