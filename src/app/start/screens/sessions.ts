import { APP_SCREEN } from '@/core/navigation/screens';

import { lazyScreen, type Screens } from '../lazyScreen';

/** Class sessions, syllabi and teaching hours. */
export const sessionScreens = {
  [APP_SCREEN.THONGTINBUOIHOC]: lazyScreen(() => import('@/screens/teaching/sessions/ThongTinBuoiHoc')),
  [APP_SCREEN.CHITIETBUOIHOC]: lazyScreen(() => import('@/screens/teaching/sessions/ChiTietBuoiHoc')),
  [APP_SCREEN.BUOIHOCGIANGVIEN]: lazyScreen(() => import('@/screens/teaching/sessions/BuoiHocGiangVien')),
  [APP_SCREEN.DANGKYDAYBU]: lazyScreen(() => import('@/screens/teaching/sessions/DangKyDayBu')),
  [APP_SCREEN.NOIDUNGBUOIHOC]: lazyScreen(() => import('@/screens/teaching/sessions/NoiDungBuoiHoc')),
  [APP_SCREEN.DECUONGHOCPHAN]: lazyScreen(() => import('@/screens/teaching/syllabi/DeCuongHocPhan')),
  [APP_SCREEN.QUYDOIGIOGIANG]: lazyScreen(() => import('@/screens/teaching/teachingHours/QuyDoiGioGiang')),
  [APP_SCREEN.CHITIETGIOGIANG]: lazyScreen(() => import('@/screens/teaching/teachingHours/ChiTietGioGiang')),
  [APP_SCREEN.THONGKEGIOGIANG]: lazyScreen(() => import('@/screens/teaching/teachingHours/ThongKeGioGiang')),
} satisfies Screens;
