import { APP_SCREEN } from '@/core/navigation/screens';
import Intro from '@/screens/signIn/Intro';
import SignIn from '@/screens/signIn/SignIn';

import { lazyScreen, type Screen } from './lazyScreen';

/** Stands for a screen that isn't built yet. */
const comingSoon = (title: string) =>
  lazyScreen(async () => {
    const { ComingSoon } = await import('./ComingSoon');
    return { default: () => ComingSoon({ title }) };
  });

/** Shown while nobody is signed in. */
export const signedOutScreens: Record<string, Screen> = {
  [APP_SCREEN.INTRO]: Intro,
  [APP_SCREEN.SIGNIN]: SignIn,
  // For development and browser tests only. Written out here, the condition keeps the pages out of all other builds.
  ...((__DEV__ || process.env.EXPO_PUBLIC_GALLERY === '1') && {
    GALLERY: lazyScreen(() => import('@/screens/gallery/Gallery')),
  }),
};

/** Which screen a key opens. Each is loaded when it is first opened, so the app's start doesn't grow with their number. */
export const signedInScreens: Record<string, Screen> = {
  ...signedOutScreens,
  [APP_SCREEN.WELCOME]: lazyScreen(() => import('@/screens/signIn/Welcome')),
  [APP_SCREEN.SWITCHROLE]: lazyScreen(() => import('@/screens/signIn/SwitchRole')),
  [APP_SCREEN.TABMAIN]: lazyScreen(() => import('@/screens/main/TabMain')),
  [APP_SCREEN.SEARCHSCREEN]: lazyScreen(() => import('@/screens/search/SearchScreen')),
  [APP_SCREEN.TRANGCANHAN]: lazyScreen(() => import('@/screens/personal/TrangCaNhan')),
  [APP_SCREEN.QRSCANNER]: lazyScreen(() => import('@/screens/scanner/QRScanner')),
  [APP_SCREEN.CHATBOT]: lazyScreen(() => import('@/screens/chat/ChatScreen')),
  [APP_SCREEN.GIOITHIEU]: lazyScreen(() => import('@/screens/about/GioiThieu')),
  [APP_SCREEN.SEEPDF]: lazyScreen(() => import('@/screens/pdf/SeePDF')),

  // Forms
  [APP_SCREEN.ADDMEMBERNCKH]: lazyScreen(() => import('@/forms/quyTrinhDong/screens/AddMemberNCKH')),
  [APP_SCREEN.SEARCHTCNSCANBO]: lazyScreen(() => import('@/forms/shared/screens/SearchTCNSCanBo')),
  [APP_SCREEN.SEARCHQLDTSINHVIEN]: lazyScreen(() => import('@/forms/shared/screens/SearchQLDTSinhVien')),
  [APP_SCREEN.ADDFROMLIB]: lazyScreen(() => import('@/forms/dynamicForm/screens/AddFromLib')),
  [APP_SCREEN.THEMMOILYLICH]: lazyScreen(() => import('@/forms/dynamicForm/screens/ThemMoiLyLich')),
  [APP_SCREEN.THEMMOINS]: lazyScreen(() => import('@/forms/dynamicForm/screens/ThemMoiNhanSu')),
  [APP_SCREEN.THEMMOIMC]: lazyScreen(() => import('@/forms/dynamicForm/screens/ThemMoiMinhChung')),
  [APP_SCREEN.SEARCHNS]: lazyScreen(() => import('@/forms/dynamicForm/screens/SearchNS')),
  [APP_SCREEN.THEMMOITABLE]: lazyScreen(() => import('@/forms/dynamicForm/screens/ThemMoiTable')),
  [APP_SCREEN.ADDTABLE]: lazyScreen(() => import('@/forms/quyTrinhDong/screens/AddTable')),
  [APP_SCREEN.VIEWTABLE]: lazyScreen(() => import('@/forms/quyTrinhDong/screens/ViewTable')),

  // Calendars and schedules
  [APP_SCREEN.LICHTUANHOCVIEN]: comingSoon('tavlo:Academy_weekly_calender'),
  [APP_SCREEN.THIETLAPMAULICH]: comingSoon('tavlo:Calendar_general'),
  [APP_SCREEN.LICHTHI]: comingSoon('tavlo:Lich_thi'),
  [APP_SCREEN.LICHSINHNHAT]: comingSoon('tavlo:BirthDayCal'),
  [APP_SCREEN.ADDEVENTCALENDAR]: comingSoon('tavlo:Calendar'),
  [APP_SCREEN.ADDNEWCALENDAR]: comingSoon('tavlo:Academy_weekly_calender'),
  [APP_SCREEN.THOIKHOABIEUV2]: comingSoon('tavlo:Calendar_general'),
  [APP_SCREEN.DANHSACHDONXINNGHI]: comingSoon('tavlo:Calendar'),

  // News, notices and notifications
  [APP_SCREEN.TINTUC]: comingSoon('tavlo:News'),
  [APP_SCREEN.TINTUCV2]: comingSoon('tavlo:News'),
  [APP_SCREEN.THONGBAOGV]: comingSoon('tavlo:Notice_t'),
  [APP_SCREEN.TAOTHONGBAOGIANGVIEN]: comingSoon('tavlo:Create_notice'),
  [APP_SCREEN.DANHSACHTINTUCV2]: comingSoon('tavlo:News'),
  [APP_SCREEN.CHITIETTINTUC]: comingSoon('tavlo:Detail_t'),
  [APP_SCREEN.CHITIETTINTUCV2]: comingSoon('tavlo:Detail_t'),
  [APP_SCREEN.GUITHONGBAO]: comingSoon('tavlo:Notice_t'),
  [APP_SCREEN.FILTERTINTUC]: comingSoon('tavlo:News'),
  [APP_SCREEN.FILTERTINTUCV2]: comingSoon('tavlo:News'),
  [APP_SCREEN.VANBANHUONGDAN]: comingSoon('tavlo:Guidelines_doc'),
  [APP_SCREEN.DSCHITIETVANBANHUONGDAN]: comingSoon('tavlo:Guidelines_doc'),
  [APP_SCREEN.DETAILNOTI]: comingSoon('tavlo:Notice_t'),
  [APP_SCREEN.THONGBAO]: comingSoon('tavlo:Notice_t'),
  [APP_SCREEN.CHITIETTHONGBAO]: comingSoon('tavlo:Detail_t'),
  [APP_SCREEN.DALUU]: comingSoon('tavlo:Saved'),

  // Classes and teaching
  [APP_SCREEN.LOPHANHCHINHGV]: comingSoon('tavlo:Lop_hanh_chinh'),
  [APP_SCREEN.CHITIETDIEMCONG]: comingSoon('tavlo:Lop_tin_chi'),
  [APP_SCREEN.THONGTINSINHVIEN]: comingSoon('tavlo:Lop_tin_chi'),
  [APP_SCREEN.THONGTINCHUNGLOPHC]: comingSoon('tavlo:General_information'),
  [APP_SCREEN.DANGKYDAYBU]: comingSoon('tavlo:Dang_ky_hoan_lich_day_bu'),
  [APP_SCREEN.NOIDUNGBUOIHOC]: comingSoon('tavlo:Noi_dung_chuan_bi'),
  [APP_SCREEN.QUYDOIGIOGIANG]: comingSoon('tavlo:Quy_doi_gio_giang'),
  [APP_SCREEN.CHITIETGIOGIANG]: comingSoon('tavlo:Quy_doi_gio_giang'),
  [APP_SCREEN.LOPTHUCHANH]: comingSoon('tavlo:Lop_thuc_hanh'),
  [APP_SCREEN.DECUONGHOCPHAN]: comingSoon('tavlo:Lop_tin_chi'),
  [APP_SCREEN.LICHSUDIEMDANH]: comingSoon('tavlo:Lop_tin_chi'),
  [APP_SCREEN.LOPHANHCHINHSV]: comingSoon('tavlo:Lop_hanh_chinh'),
  [APP_SCREEN.THONGTINCHUNGSV]: comingSoon('tavlo:General_information'),
  [APP_SCREEN.THONGTINSINHVIENLHC]: comingSoon('tavlo:Lop_hanh_chinh'),
  [APP_SCREEN.CHITIETLOPTINCHI]: comingSoon('tavlo:Lop_tin_chi'),
  [APP_SCREEN.THONGTINCHUNGLTC]: comingSoon('tavlo:General_information'),
  [APP_SCREEN.THONGTINBUOIHOC]: comingSoon('tavlo:Buoi_hoc_information'),
  [APP_SCREEN.CHITIETBUOIHOC]: comingSoon('tavlo:Detail_t'),
  [APP_SCREEN.BUOIHOCGIANGVIEN]: comingSoon('tavlo:Detail_t'),
  [APP_SCREEN.LOPTINCHI]: comingSoon('tavlo:Lop_tin_chi'),
  [APP_SCREEN.CHITIETLOPHC]: comingSoon('tavlo:Lop_hanh_chinh'),
  [APP_SCREEN.THONGKEGIOGIANG]: comingSoon('tavlo:Statistics_lecture_hours'),
  [APP_SCREEN.LICHSUDAYBU]: comingSoon('tavlo:Lich_su_dang_ky_day_bu'),

  // Study results and course registration
  [APP_SCREEN.THACMACDIEMLTC]: comingSoon('tavlo:Grade'),
  [APP_SCREEN.KETQUAHOCTAPSV]: comingSoon('tavlo:Grade'),
  [APP_SCREEN.DANGKYTINCHISINHVIEN]: comingSoon('tavlo:Course_registration'),
  [APP_SCREEN.CHITIETHOCPHAN]: comingSoon('tavlo:Course_registration'),
  [APP_SCREEN.LICHHOCTINCHI]: comingSoon('tavlo:Expected_class_schedule'),
  [APP_SCREEN.XEMTRUOCLICHLTC]: comingSoon('tavlo:Expected_class_schedule'),
  [APP_SCREEN.XETTOTNGHIEP]: comingSoon('tavlo:Graduation'),
  [APP_SCREEN.MONTUCHON]: comingSoon('tavlo:Learning_process'),
  [APP_SCREEN.MAYTINHTHONGMINH]: comingSoon('tavlo:Smart_computer'),
  [APP_SCREEN.DANGKYTINCHI]: comingSoon('tavlo:Course_registration_results'),
  [APP_SCREEN.TIENTRINHHOCTAP]: comingSoon('tavlo:Learning_process'),
  [APP_SCREEN.KETQUAHOCTAP]: comingSoon('tavlo:Grade'),
  [APP_SCREEN.KETQUAHOCTAPMAIN]: comingSoon('tavlo:Grade'),
  [APP_SCREEN.CHITIETCDR]: comingSoon('tavlo:Graduation'),

  // Surveys, feedback, events and conduct scores
  [APP_SCREEN.DANHSACHPHIEUDIEM]: comingSoon('tavlo:Diem_ren_luyen'),
  [APP_SCREEN.DANHSACHMINHCHUNG]: comingSoon('tavlo:Khai_minh_chung'),
  [APP_SCREEN.KHAIBAOMINHCHUNG]: comingSoon('tavlo:Khai_minh_chung'),
  [APP_SCREEN.SUKIENTHAMGIA]: comingSoon('tavlo:Su_kien'),
  [APP_SCREEN.DIEMRENLUYEN]: comingSoon('tavlo:Diem_ren_luyen'),
  [APP_SCREEN.KHAOSATTRUCTUYEN]: comingSoon('tavlo:Online_survey'),
  [APP_SCREEN.FILTERCAUHOITHUONGGAP]: comingSoon('tavlo:Frequently_asked_questions'),
  [APP_SCREEN.CAUHOITHUONGGAP]: comingSoon('tavlo:Frequently_asked_questions'),
  [APP_SCREEN.DANHGIAGIANGVIEN]: comingSoon('tavlo:Danh_gia_giang_vien'),
  [APP_SCREEN.THEMDONPHANHOI]: comingSoon('tavlo:Add_feedback'),
  [APP_SCREEN.THONGTINPHANHOI]: comingSoon('tavlo:Info_feedback'),
  [APP_SCREEN.PHANHOI]: comingSoon('tavlo:Feedback'),
  [APP_SCREEN.CHITIETPHIEUDIEM]: comingSoon('tavlo:Diem_ren_luyen'),
  [APP_SCREEN.THEMMOIMINHCHUNG]: comingSoon('tavlo:Declare'),
  [APP_SCREEN.SUKIENDATHAMGIA]: comingSoon('tavlo:Su_kien_da_tham_gia'),
  [APP_SCREEN.KHAOSATSUKIEN]: comingSoon('tavlo:Survey'),

  // Administrative services, research, finance and facilities
  [APP_SCREEN.CONGNO]: comingSoon('tavlo:Debt'),
  [APP_SCREEN.THUVIEN]: comingSoon('tavlo:Library'),
  [APP_SCREEN.THONGKENCKH]: comingSoon('tavlo:Overview'),
  [APP_SCREEN.DANHSACHKHAIBAONCKH]: comingSoon('tavlo:Scientific_and_technological_results'),
  [APP_SCREEN.SANPHAMHOATDONG]: comingSoon('tavlo:Scientific_and_technological_results'),
  [APP_SCREEN.VIEWRENDERNCKH]: comingSoon('tavlo:Scientific_and_technological_results'),
  [APP_SCREEN.QUANLYKHOAHOCV2]: comingSoon('tavlo:Scientific_and_technological_results'),
  [APP_SCREEN.THANHTOANCONGNO]: comingSoon('tavlo:Pay'),
  [APP_SCREEN.KHAIBAOQUYTRINH]: comingSoon('tavlo:Administrative_service'),
  [APP_SCREEN.CACBUOCKHAIBAO]: comingSoon('tavlo:Administrative_service'),
  [APP_SCREEN.CHITIETCONGNO]: comingSoon('tavlo:Debt_Detail'),
  [APP_SCREEN.DETAILTSANPHAM]: comingSoon('tavlo:Product_details'),
  [APP_SCREEN.DANGKYKYTUCXA]: comingSoon('tavlo:Dorm_register'),
  [APP_SCREEN.ADDDANGKYKYTUCXA]: comingSoon('tavlo:Dorm_register'),
  [APP_SCREEN.KYTUCXA]: comingSoon('tavlo:Dormitory'),
  [APP_SCREEN.COSOVATCHAT]: comingSoon('tavlo:Infrastructure'),
  [APP_SCREEN.TAISANVATTU]: comingSoon('tavlo:Assets_and_supplies'),
  [APP_SCREEN.CHITIETTAISANVATTU]: comingSoon('tavlo:Assets_and_supplies'),
  [APP_SCREEN.KIEMKETAISAN]: comingSoon('tavlo:Asset_inventory'),
  [APP_SCREEN.PHONGKIEMKETAISAN]: comingSoon('tavlo:Room_assets'),
  [APP_SCREEN.DSTAISANKIEMKE]: comingSoon('tavlo:Assets_check'),

  // Personnel profile
  [APP_SCREEN.HOSONHANSU]: comingSoon('tavlo:HR_records'),
  [APP_SCREEN.GUIBANCHINHSUA]: comingSoon('tavlo:HR_records'),

  // Personnel record
  [APP_SCREEN.QUATRINHCONGTACTABLE]: comingSoon('tavlo:HR_records'),
  [APP_SCREEN.DIENBIENLUONGTABLE]: comingSoon('tavlo:HR_records'),
  [APP_SCREEN.KYLUATTABLE]: comingSoon('tavlo:HR_records'),
  [APP_SCREEN.THEMMOITCNS]: comingSoon('tavlo:Add'),
  [APP_SCREEN.DIENBIENPHUCAPTABLE]: comingSoon('tavlo:HR_records'),
  [APP_SCREEN.DIENBIENKHOANTABLE]: comingSoon('tavlo:HR_records'),
  [APP_SCREEN.DIENBIENPHUCAPTANGTHEMTABLE]: comingSoon('tavlo:HR_records'),
  [APP_SCREEN.HOCHAMTABLE]: comingSoon('tavlo:HR_records'),
  [APP_SCREEN.TRINHDODAOTAOTABLE]: comingSoon('tavlo:HR_records'),
  [APP_SCREEN.LYLUANCHINHTRITABLE]: comingSoon('tavlo:HR_records'),
  [APP_SCREEN.QUANLYHANHCHINHTABLE]: comingSoon('tavlo:HR_records'),
  [APP_SCREEN.QUANLYNHANUOCTABLE]: comingSoon('tavlo:HR_records'),
  [APP_SCREEN.NGOAINGUTABLE]: comingSoon('tavlo:HR_records'),
  [APP_SCREEN.TINHOCTABLE]: comingSoon('tavlo:HR_records'),
  [APP_SCREEN.QUOCPHONGANNINHTABLE]: comingSoon('tavlo:HR_records'),
  [APP_SCREEN.QUATRINHDTBDTABLE]: comingSoon('tavlo:HR_records'),
  [APP_SCREEN.VITRICHUCDANHTABLE]: comingSoon('tavlo:HR_records'),
  [APP_SCREEN.VITRIQUYHOACHTABLE]: comingSoon('tavlo:HR_records'),
  [APP_SCREEN.GIADINHMETABLE]: comingSoon('tavlo:HR_records'),
  [APP_SCREEN.DOITUONGCHINHSACHTABLE]: comingSoon('tavlo:HR_records'),
  [APP_SCREEN.KHENTHUONGTABLE]: comingSoon('tavlo:HR_records'),
  [APP_SCREEN.GIADINHVOTABLE]: comingSoon('tavlo:HR_records'),
  [APP_SCREEN.QUATRINHCUDICONGTAC]: comingSoon('tavlo:Process_sending_for_business_trip'),
  [APP_SCREEN.QUATRINHCUDIDTBD]: comingSoon('tavlo:Process_sending_for_training'),
  [APP_SCREEN.THEMMOIQUATRINHCUDIDTBD]: comingSoon('tavlo:Process_sending_for_training'),

  // Staff administration and work plans
  [APP_SCREEN.VIEWADDKEKHAI]: comingSoon('tavlo:Asset_declaration'),
  [APP_SCREEN.DETAILDANHGIACANHAN]: comingSoon('tavlo:Personal_review'),
  [APP_SCREEN.PHIEUTONGHOPKETQUA]: comingSoon('tavlo:Unit_review'),
  [APP_SCREEN.DANHGIACANHAN]: comingSoon('tavlo:Personal_review'),
  [APP_SCREEN.DANHGIADONVI]: comingSoon('tavlo:Unit_review'),
  [APP_SCREEN.DETAILKEKHAI]: comingSoon('tavlo:Asset_declaration'),
  [APP_SCREEN.TOCHUCNHANSU]: comingSoon('tavlo:Personnel_organization'),
  [APP_SCREEN.KEKHAITAISAN]: comingSoon('tavlo:Asset_declaration'),
  [APP_SCREEN.BANGCHAMCONG]: comingSoon('tavlo:Attendance_sheet'),
  [APP_SCREEN.KEHOACHNAM]: comingSoon('tavlo:Year_work_plan'),
  [APP_SCREEN.KEHOACHHOATDONG]: comingSoon('tavlo:Activity_plan'),
  [APP_SCREEN.DSKEHOACHHOATDONG]: comingSoon('tavlo:Activity_plan_list'),
  [APP_SCREEN.CHITIETKEHOACHHOATDONG]: comingSoon('tavlo:Activity_plan'),
  [APP_SCREEN.CONGVIEC]: comingSoon('tavlo:Personal_work'),
  [APP_SCREEN.CHITIETCONGVIEC]: comingSoon('tavlo:Work_check'),
  [APP_SCREEN.LICHSUTIENDOCONGVIEC]: comingSoon('tavlo:Work_check'),
  [APP_SCREEN.HOPDONG]: comingSoon('tavlo:Contract'),
  [APP_SCREEN.CHITIETHOPDONG]: comingSoon('tavlo:Contract'),
  [APP_SCREEN.BANGLAMTHEMGIO]: comingSoon('tavlo:Ot_table'),
};
