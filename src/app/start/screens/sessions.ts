import { APP_SCREEN } from '@/core/navigation/screens';

import { comingSoon, lazyScreen, type Screens } from '../lazyScreen';

/** Class sessions, syllabi and teaching hours. */
export const sessionScreens: Screens = {
  [APP_SCREEN.THONGTINBUOIHOC]: lazyScreen(() => import('@/screens/teaching/sessions/ThongTinBuoiHoc')),
  [APP_SCREEN.CHITIETBUOIHOC]: lazyScreen(() => import('@/screens/teaching/sessions/ChiTietBuoiHoc')),
  [APP_SCREEN.BUOIHOCGIANGVIEN]: lazyScreen(() => import('@/screens/teaching/sessions/BuoiHocGiangVien')),
  [APP_SCREEN.DANGKYDAYBU]: lazyScreen(() => import('@/screens/teaching/sessions/DangKyDayBu')),
  [APP_SCREEN.NOIDUNGBUOIHOC]: lazyScreen(() => import('@/screens/teaching/sessions/NoiDungBuoiHoc')),
  [APP_SCREEN.LICHSUDAYBU]: comingSoon('tavlo:Lich_su_dang_ky_day_bu'),
  [APP_SCREEN.LICHSUDIEMDANH]: comingSoon('tavlo:Lop_tin_chi'),
  [APP_SCREEN.DECUONGHOCPHAN]: lazyScreen(() => import('@/screens/teaching/syllabi/DeCuongHocPhan')),
  [APP_SCREEN.QUYDOIGIOGIANG]: comingSoon('tavlo:Quy_doi_gio_giang'),
  [APP_SCREEN.CHITIETGIOGIANG]: comingSoon('tavlo:Quy_doi_gio_giang'),
  [APP_SCREEN.THONGKEGIOGIANG]: comingSoon('tavlo:Statistics_lecture_hours'),
};
