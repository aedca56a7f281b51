import { APP_SCREEN } from '@/core/navigation/screens';

import { comingSoon, type Screens } from '../lazyScreen';

/** Research and library. */
export const researchScreens: Screens = {
  [APP_SCREEN.DANHSACHKHAIBAONCKH]: comingSoon('tavlo:Scientific_and_technological_results'),
  [APP_SCREEN.VIEWRENDERNCKH]: comingSoon('tavlo:Scientific_and_technological_results'),
  [APP_SCREEN.DETAILTSANPHAM]: comingSoon('tavlo:Product_details'),
  [APP_SCREEN.THONGKENCKH]: comingSoon('tavlo:Overview'),
  [APP_SCREEN.SANPHAMHOATDONG]: comingSoon('tavlo:Scientific_and_technological_results'),
  [APP_SCREEN.QUANLYKHOAHOCV2]: comingSoon('tavlo:Scientific_and_technological_results'),
  [APP_SCREEN.THUVIEN]: comingSoon('tavlo:Library'),
};
