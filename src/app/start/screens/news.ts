import { APP_SCREEN } from '@/core/navigation/screens';

import { comingSoon, lazyScreen, type Screens } from '../lazyScreen';

/** Notifications, class notices, news, saved items and documents. */
export const newsScreens: Screens = {
  [APP_SCREEN.CHITIETTINTUC]: lazyScreen(() => import('@/screens/news/articles/ChiTietTinTuc')),
  [APP_SCREEN.THONGBAO]: lazyScreen(() => import('@/screens/news/notifications/ThongBao')),
  [APP_SCREEN.CHITIETTHONGBAO]: lazyScreen(() => import('@/screens/news/notifications/ChiTietThongBao')),
  [APP_SCREEN.THONGBAOGV]: lazyScreen(() => import('@/screens/news/classNotices/ThongBaoGV')),
  [APP_SCREEN.TAOTHONGBAOGIANGVIEN]: lazyScreen(() => import('@/screens/news/classNotices/TaoThongBaoGiangVien')),
  [APP_SCREEN.TINTUCV2]: lazyScreen(() => import('@/screens/news/articles/TinTucSKV2')),
  [APP_SCREEN.DANHSACHTINTUCV2]: lazyScreen(() => import('@/screens/news/articles/DanhSachTinTucV2')),
  [APP_SCREEN.CHITIETTINTUCV2]: lazyScreen(() => import('@/screens/news/articles/ChiTietTinTucV2')),
  [APP_SCREEN.FILTERTINTUC]: comingSoon('tavlo:News'),
  [APP_SCREEN.FILTERTINTUCV2]: comingSoon('tavlo:News'),
  [APP_SCREEN.TINTUC]: comingSoon('tavlo:News'),
  [APP_SCREEN.DALUU]: comingSoon('tavlo:Saved'),
  [APP_SCREEN.SUKIENTHAMGIA]: comingSoon('tavlo:Su_kien'),
  [APP_SCREEN.VANBANHUONGDAN]: comingSoon('tavlo:Guidelines_doc'),
  [APP_SCREEN.DSCHITIETVANBANHUONGDAN]: comingSoon('tavlo:Guidelines_doc'),
  [APP_SCREEN.GUITHONGBAO]: comingSoon('tavlo:Notice_t'),
  [APP_SCREEN.DETAILNOTI]: comingSoon('tavlo:Notice_t'),
};
