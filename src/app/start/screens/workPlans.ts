import { APP_SCREEN } from '@/core/navigation/screens';

import { lazyScreen, type Screens } from '../lazyScreen';

/** Timekeeping, contracts and work plans. */
export const workPlanScreens = {
  [APP_SCREEN.BANGCHAMCONG]: lazyScreen(() => import('@/screens/staff/timekeeping/BangChamCong')),
  [APP_SCREEN.BANGLAMTHEMGIO]: lazyScreen(() => import('@/screens/staff/timekeeping/BangLamThemGio')),
  [APP_SCREEN.HOPDONG]: lazyScreen(() => import('@/screens/staff/contracts/HopDong')),
  [APP_SCREEN.CHITIETHOPDONG]: lazyScreen(() => import('@/screens/staff/contracts/ChiTietHopDong')),
  [APP_SCREEN.CONGVIEC]: lazyScreen(() => import('@/screens/staff/plans/CongViec')),
  [APP_SCREEN.CHITIETCONGVIEC]: lazyScreen(() => import('@/screens/staff/plans/ChiTietCongViec')),
  [APP_SCREEN.LICHSUTIENDOCONGVIEC]: lazyScreen(() => import('@/screens/staff/plans/LichSuTienDoCongViec')),
  [APP_SCREEN.KEHOACHHOATDONG]: lazyScreen(() => import('@/screens/staff/plans/KeHoachHoatDong')),
  [APP_SCREEN.DSKEHOACHHOATDONG]: lazyScreen(() => import('@/screens/staff/plans/DanhSachKeHoachHoatDong')),
  [APP_SCREEN.CHITIETKEHOACHHOATDONG]: lazyScreen(() => import('@/screens/staff/plans/ChiTietKeHoachHoatDong')),
  [APP_SCREEN.KEHOACHNAM]: lazyScreen(() => import('@/screens/staff/plans/KeHoachNam')),
} satisfies Screens;
