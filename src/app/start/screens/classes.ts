import { APP_SCREEN } from '@/core/navigation/screens';

import { lazyScreen, type Screens } from '../lazyScreen';

/** Classes and those who are in them. */
export const classScreens = {
  [APP_SCREEN.CHITIETLOPTINCHI]: lazyScreen(() => import('@/screens/teaching/classes/ChiTietLopTinChi')),
  [APP_SCREEN.THONGTINCHUNGLTC]: lazyScreen(() => import('@/screens/teaching/roster/ThongTinChungLTC')),
  [APP_SCREEN.LOPTINCHI]: lazyScreen(() => import('@/screens/teaching/classes/LopTinChi')),
  [APP_SCREEN.LOPHANHCHINHGV]: lazyScreen(() => import('@/screens/teaching/administrativeClasses/LopHanhChinhGV')),
  [APP_SCREEN.LOPHANHCHINHSV]: lazyScreen(() => import('@/screens/teaching/administrativeClasses/LopHanhChinhSV')),
  [APP_SCREEN.CHITIETLOPHC]: lazyScreen(() => import('@/screens/teaching/administrativeClasses/ChiTietLopHC')),
  [APP_SCREEN.THONGTINSINHVIEN]: lazyScreen(() => import('@/screens/teaching/roster/ThongTinSinhVien')),
} satisfies Screens;
