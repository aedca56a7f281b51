import { APP_SCREEN } from '@/core/navigation/screens';

import { lazyScreen, type Screens } from '../lazyScreen';

/**
 * Nothing in this build opens these screens: no menu, no other screen, no notification. They work and stay, since other
 * builds have their menu entries. Where one has a near twin that people do see, the twin is mostly what you want to
 * change: `TinTucSKV2` beside `TinTucSK`, `records/kinds` beside `records/editor`.
 */
export const unopenedScreens = {
  [APP_SCREEN.DANHSACHTINTUCV2]: lazyScreen(() => import('@/screens/news/articles/DanhSachTinTucV2')),
  [APP_SCREEN.DETAILNOTI]: lazyScreen(() => import('@/screens/news/classNotices/DetailNoti')),
  [APP_SCREEN.FILTERTINTUC]: lazyScreen(() => import('@/screens/news/articles/FilterTinTuc')),
  [APP_SCREEN.FILTERTINTUCV2]: lazyScreen(() => import('@/screens/news/articles/FilterTinTuc')),
  [APP_SCREEN.GUITHONGBAO]: lazyScreen(() => import('@/screens/news/classNotices/GuiThongBao')),
  [APP_SCREEN.SUKIENTHAMGIA]: lazyScreen(() => import('@/screens/news/studentActivities/SuKienThamGia')),
  [APP_SCREEN.TINTUC]: lazyScreen(() => import('@/screens/news/articles/TinTucSK')),
  [APP_SCREEN.CHITIETDIEMCONG]: lazyScreen(() => import('@/screens/teaching/roster/ChiTietDiemCong')),
  [APP_SCREEN.LOPTHUCHANH]: lazyScreen(() => import('@/screens/teaching/roster/LopThucHanh')),
  [APP_SCREEN.THONGTINCHUNGLOPHC]: lazyScreen(() => import('@/screens/teaching/administrativeClasses/ChiTietLopHC')),
  [APP_SCREEN.THONGTINCHUNGSV]: lazyScreen(() => import('@/screens/teaching/administrativeClasses/ThongTinChungSV')),
  [APP_SCREEN.THONGTINSINHVIENLHC]: lazyScreen(
    () => import('@/screens/teaching/administrativeClasses/ThongTinSinhVienLHC'),
  ),
  [APP_SCREEN.LICHSUDAYBU]: lazyScreen(() => import('@/screens/teaching/sessions/LichSuDayBu')),
  [APP_SCREEN.LICHSUDIEMDANH]: lazyScreen(() => import('@/screens/teaching/sessions/LichSuDiemDanh')),
  [APP_SCREEN.THACMACDIEMLTC]: lazyScreen(() => import('@/screens/results/grades/ThacMacDiemLTC')),
  [APP_SCREEN.THEMMOITCNS]: lazyScreen(() => import('@/screens/personnel/records/editor/ThemMoiTCNS')),
} satisfies Screens;
