import { APP_SCREEN } from '@/core/navigation/screens';

import { lazyScreen, type Screens } from '../lazyScreen';

/** Surveys, conduct scores, events, feedback and questions. */
export const surveyScreens = {
  [APP_SCREEN.DANHGIAGIANGVIEN]: lazyScreen(() => import('@/screens/surveys/surveys/DanhGiaGiangVien')),
  [APP_SCREEN.KHAOSATTRUCTUYEN]: lazyScreen(() => import('@/screens/surveys/surveys/KhaoSatTrucTuyen')),
  [APP_SCREEN.DANHSACHPHIEUDIEM]: lazyScreen(() => import('@/screens/surveys/conductScores/DanhGiaPhieuDiemRenLuyen')),
  [APP_SCREEN.KHAIBAOMINHCHUNG]: lazyScreen(() => import('@/screens/surveys/conductScores/evidence/KhaiBaoMinhChung')),
  [APP_SCREEN.DIEMRENLUYEN]: lazyScreen(() => import('@/screens/surveys/conductScores/DiemRenLuyen')),
  [APP_SCREEN.CHITIETPHIEUDIEM]: lazyScreen(() => import('@/screens/surveys/conductScores/ChiTietPhieuDiem')),
  [APP_SCREEN.DANHSACHMINHCHUNG]: lazyScreen(
    () => import('@/screens/surveys/conductScores/evidence/DanhSachMinhChung'),
  ),
  [APP_SCREEN.THEMMOIMINHCHUNG]: lazyScreen(
    () => import('@/screens/surveys/conductScores/evidence/ThemMoiMinhChungRenLuyen'),
  ),
  [APP_SCREEN.FILTERCAUHOITHUONGGAP]: lazyScreen(() => import('@/screens/surveys/questions/FilterCauHoiThuongGap')),
  [APP_SCREEN.CAUHOITHUONGGAP]: lazyScreen(() => import('@/screens/surveys/questions/CauHoiThuongGap')),
  [APP_SCREEN.SUKIENDATHAMGIA]: lazyScreen(() => import('@/screens/surveys/events/SuKienDaThamGia')),
  [APP_SCREEN.KHAOSATSUKIEN]: lazyScreen(() => import('@/screens/surveys/events/KhaoSatSuKien')),
  [APP_SCREEN.THEMDONPHANHOI]: lazyScreen(() => import('@/screens/surveys/feedback/ThemDonPhanHoi')),
  [APP_SCREEN.THONGTINPHANHOI]: lazyScreen(() => import('@/screens/surveys/feedback/ThongTinPhanHoi')),
  [APP_SCREEN.PHANHOI]: lazyScreen(() => import('@/screens/surveys/feedback/PhanHoiM3')),
} satisfies Screens;
