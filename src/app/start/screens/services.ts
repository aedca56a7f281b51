import { APP_SCREEN } from '@/core/navigation/screens';

import { comingSoon, lazyScreen, type Screens } from '../lazyScreen';

/** Requests, finance, assets and dormitory. */
export const serviceScreens: Screens = {
  [APP_SCREEN.CONGNO]: lazyScreen(() => import('@/screens/services/finance/CongNo')),
  [APP_SCREEN.CHITIETCONGNO]: lazyScreen(() => import('@/screens/services/finance/ChiTietCongNo')),
  [APP_SCREEN.THANHTOANCONGNO]: lazyScreen(() => import('@/screens/services/finance/QRThanhToan')),
  [APP_SCREEN.DANGKYKYTUCXA]: comingSoon('tavlo:Dorm_register'),
  [APP_SCREEN.ADDDANGKYKYTUCXA]: comingSoon('tavlo:Dorm_register'),
  [APP_SCREEN.KYTUCXA]: comingSoon('tavlo:Dormitory'),
  [APP_SCREEN.KHAIBAOQUYTRINH]: lazyScreen(() => import('@/screens/services/processes/KhaiBaoQuyTrinh')),
  [APP_SCREEN.CACBUOCKHAIBAO]: lazyScreen(() => import('@/screens/services/processes/CacBuocKhaiBao')),
  [APP_SCREEN.COSOVATCHAT]: comingSoon('tavlo:Infrastructure'),
  [APP_SCREEN.TAISANVATTU]: comingSoon('tavlo:Assets_and_supplies'),
  [APP_SCREEN.CHITIETTAISANVATTU]: comingSoon('tavlo:Assets_and_supplies'),
  [APP_SCREEN.KIEMKETAISAN]: comingSoon('tavlo:Asset_inventory'),
  [APP_SCREEN.PHONGKIEMKETAISAN]: comingSoon('tavlo:Room_assets'),
  [APP_SCREEN.DSTAISANKIEMKE]: comingSoon('tavlo:Assets_check'),
};
