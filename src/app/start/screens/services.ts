import { APP_SCREEN } from '@/core/navigation/screens';

import { lazyScreen, type Screens } from '../lazyScreen';

/** Requests, finance, assets and dormitory. */
export const serviceScreens = {
  [APP_SCREEN.CONGNO]: lazyScreen(() => import('@/screens/services/finance/CongNo')),
  [APP_SCREEN.CHITIETCONGNO]: lazyScreen(() => import('@/screens/services/finance/ChiTietCongNo')),
  [APP_SCREEN.THANHTOANCONGNO]: lazyScreen(() => import('@/screens/services/finance/QRThanhToan')),
  [APP_SCREEN.DANGKYKYTUCXA]: lazyScreen(() => import('@/screens/services/dormitory/DangKyKyTucXa')),
  [APP_SCREEN.ADDDANGKYKYTUCXA]: lazyScreen(() => import('@/screens/services/dormitory/ThemMoiDangKyKTX')),
  [APP_SCREEN.KYTUCXA]: lazyScreen(() => import('@/screens/services/dormitory/KyTucXa')),
  [APP_SCREEN.KHAIBAOQUYTRINH]: lazyScreen(() => import('@/screens/services/processes/KhaiBaoQuyTrinh')),
  [APP_SCREEN.CACBUOCKHAIBAO]: lazyScreen(() => import('@/screens/services/processes/CacBuocKhaiBao')),
  [APP_SCREEN.COSOVATCHAT]: lazyScreen(() => import('@/screens/services/assets/CoSoVatChat')),
  [APP_SCREEN.TAISANVATTU]: lazyScreen(() => import('@/screens/services/assets/TaiSanVatTu')),
  [APP_SCREEN.CHITIETTAISANVATTU]: lazyScreen(() => import('@/screens/services/assets/ChiTietTaiSanVatTu')),
  [APP_SCREEN.KIEMKETAISAN]: lazyScreen(() => import('@/screens/services/assets/KiemKeTaiSan')),
  [APP_SCREEN.PHONGKIEMKETAISAN]: lazyScreen(() => import('@/screens/services/assets/PhongKiemKeTaiSan')),
  [APP_SCREEN.DSTAISANKIEMKE]: lazyScreen(() => import('@/screens/services/assets/DanhSachTaiSanKiemKe')),
} satisfies Screens;
