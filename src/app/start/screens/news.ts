import { APP_SCREEN } from '@/core/navigation/screens';

import { lazyScreen, type Screens } from '../lazyScreen';

/** Notifications, class notices, news, saved items and documents. */
export const newsScreens = {
  [APP_SCREEN.CHITIETTINTUC]: lazyScreen(() => import('@/screens/news/articles/ChiTietTinTuc')),
  [APP_SCREEN.THONGBAO]: lazyScreen(() => import('@/screens/news/notifications/ThongBao')),
  [APP_SCREEN.CHITIETTHONGBAO]: lazyScreen(() => import('@/screens/news/notifications/ChiTietThongBao')),
  [APP_SCREEN.THONGBAOGV]: lazyScreen(() => import('@/screens/news/classNotices/ThongBaoGV')),
  [APP_SCREEN.TAOTHONGBAOGIANGVIEN]: lazyScreen(() => import('@/screens/news/classNotices/TaoThongBaoGiangVien')),
  [APP_SCREEN.TINTUCV2]: lazyScreen(() => import('@/screens/news/articles/TinTucSKV2')),
  [APP_SCREEN.CHITIETTINTUCV2]: lazyScreen(() => import('@/screens/news/articles/ChiTietTinTucV2')),
  [APP_SCREEN.DALUU]: lazyScreen(() => import('@/screens/news/savedItems/DaLuu')),
  [APP_SCREEN.VANBANHUONGDAN]: lazyScreen(() => import('@/screens/news/documents/VanBanHuongDanM3')),
  [APP_SCREEN.DSCHITIETVANBANHUONGDAN]: lazyScreen(
    () => import('@/screens/news/documents/DanhSachChiTietVanBanHuongDan'),
  ),
} satisfies Screens;
