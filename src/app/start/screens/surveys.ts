import { APP_SCREEN } from '@/core/navigation/screens';

import { comingSoon, lazyScreen, type Screens } from '../lazyScreen';

/** Surveys, conduct scores, events, feedback and questions. */
export const surveyScreens: Screens = {
  [APP_SCREEN.DANHGIAGIANGVIEN]: lazyScreen(() => import('@/screens/surveys/surveys/DanhGiaGiangVien')),
  [APP_SCREEN.KHAOSATTRUCTUYEN]: lazyScreen(() => import('@/screens/surveys/surveys/KhaoSatTrucTuyen')),
  [APP_SCREEN.DANHSACHPHIEUDIEM]: comingSoon('tavlo:Diem_ren_luyen'),
  [APP_SCREEN.KHAIBAOMINHCHUNG]: comingSoon('tavlo:Khai_minh_chung'),
  [APP_SCREEN.DIEMRENLUYEN]: comingSoon('tavlo:Diem_ren_luyen'),
  [APP_SCREEN.CHITIETPHIEUDIEM]: comingSoon('tavlo:Diem_ren_luyen'),
  [APP_SCREEN.DANHSACHMINHCHUNG]: comingSoon('tavlo:Khai_minh_chung'),
  [APP_SCREEN.THEMMOIMINHCHUNG]: comingSoon('tavlo:Declare'),
  [APP_SCREEN.FILTERCAUHOITHUONGGAP]: comingSoon('tavlo:Frequently_asked_questions'),
  [APP_SCREEN.CAUHOITHUONGGAP]: comingSoon('tavlo:Frequently_asked_questions'),
  [APP_SCREEN.SUKIENDATHAMGIA]: lazyScreen(() => import('@/screens/surveys/events/SuKienDaThamGia')),
  [APP_SCREEN.KHAOSATSUKIEN]: lazyScreen(() => import('@/screens/surveys/events/KhaoSatSuKien')),
  [APP_SCREEN.THEMDONPHANHOI]: comingSoon('tavlo:Add_feedback'),
  [APP_SCREEN.THONGTINPHANHOI]: comingSoon('tavlo:Info_feedback'),
  [APP_SCREEN.PHANHOI]: comingSoon('tavlo:Feedback'),
};
