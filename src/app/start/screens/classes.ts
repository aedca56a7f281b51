import { APP_SCREEN } from '@/core/navigation/screens';

import { comingSoon, lazyScreen, type Screens } from '../lazyScreen';

/** Classes and those who are in them. */
export const classScreens: Screens = {
  [APP_SCREEN.LOPTHUCHANH]: comingSoon('tavlo:Lop_thuc_hanh'),
  [APP_SCREEN.CHITIETLOPTINCHI]: lazyScreen(() => import('@/screens/teaching/classes/ChiTietLopTinChi')),
  [APP_SCREEN.THONGTINCHUNGLTC]: comingSoon('tavlo:General_information'),
  [APP_SCREEN.LOPTINCHI]: lazyScreen(() => import('@/screens/teaching/classes/LopTinChi')),
  [APP_SCREEN.LOPHANHCHINHGV]: comingSoon('tavlo:Lop_hanh_chinh'),
  [APP_SCREEN.LOPHANHCHINHSV]: comingSoon('tavlo:Lop_hanh_chinh'),
  [APP_SCREEN.CHITIETLOPHC]: comingSoon('tavlo:Lop_hanh_chinh'),
  [APP_SCREEN.THONGTINCHUNGLOPHC]: comingSoon('tavlo:General_information'),
  [APP_SCREEN.THONGTINCHUNGSV]: comingSoon('tavlo:General_information'),
  [APP_SCREEN.THONGTINSINHVIENLHC]: comingSoon('tavlo:Lop_hanh_chinh'),
  [APP_SCREEN.THONGTINSINHVIEN]: comingSoon('tavlo:Lop_tin_chi'),
  [APP_SCREEN.CHITIETDIEMCONG]: comingSoon('tavlo:Lop_tin_chi'),
};
