import { APP_SCREEN } from '@/core/navigation/screens';

import { lazyScreen, type Screens } from '../lazyScreen';

/** Research and library. */
export const researchScreens = {
  [APP_SCREEN.DANHSACHKHAIBAONCKH]: lazyScreen(() => import('@/screens/research/research/DanhSachKhaiBaoNCKH')),
  [APP_SCREEN.VIEWRENDERNCKH]: lazyScreen(() => import('@/screens/research/research/ViewRenderNCKH')),
  [APP_SCREEN.DETAILTSANPHAM]: lazyScreen(() => import('@/screens/research/research/DetailSanPham')),
  [APP_SCREEN.THONGKENCKH]: lazyScreen(() => import('@/screens/research/research/ThongKeNCKH')),
  [APP_SCREEN.SANPHAMHOATDONG]: lazyScreen(() => import('@/screens/research/research/LoaiHinhSanPhamHoatDong')),
  [APP_SCREEN.QUANLYKHOAHOCV2]: lazyScreen(() => import('@/screens/research/research/QuanLyKhoaHocV2')),
  [APP_SCREEN.THUVIEN]: lazyScreen(() => import('@/screens/research/library/ThuVien')),
} satisfies Screens;
