import { APP_SCREEN } from '@/core/navigation/screens';

import { comingSoon, type Screens } from '../lazyScreen';

/** Requests, finance, assets and dormitory. */
export const serviceScreens: Screens = {
  [APP_SCREEN.CONGNO]: comingSoon('tavlo:Debt'),
  [APP_SCREEN.CHITIETCONGNO]: comingSoon('tavlo:Debt_Detail'),
  [APP_SCREEN.THANHTOANCONGNO]: comingSoon('tavlo:Pay'),
  [APP_SCREEN.DANGKYKYTUCXA]: comingSoon('tavlo:Dorm_register'),
  [APP_SCREEN.ADDDANGKYKYTUCXA]: comingSoon('tavlo:Dorm_register'),
  [APP_SCREEN.KYTUCXA]: comingSoon('tavlo:Dormitory'),
  [APP_SCREEN.KHAIBAOQUYTRINH]: comingSoon('tavlo:Administrative_service'),
  [APP_SCREEN.CACBUOCKHAIBAO]: comingSoon('tavlo:Administrative_service'),
  [APP_SCREEN.COSOVATCHAT]: comingSoon('tavlo:Infrastructure'),
  [APP_SCREEN.TAISANVATTU]: comingSoon('tavlo:Assets_and_supplies'),
  [APP_SCREEN.CHITIETTAISANVATTU]: comingSoon('tavlo:Assets_and_supplies'),
  [APP_SCREEN.KIEMKETAISAN]: comingSoon('tavlo:Asset_inventory'),
  [APP_SCREEN.PHONGKIEMKETAISAN]: comingSoon('tavlo:Room_assets'),
  [APP_SCREEN.DSTAISANKIEMKE]: comingSoon('tavlo:Assets_check'),
};
