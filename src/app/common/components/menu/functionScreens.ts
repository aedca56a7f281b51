/*
 * Finds the screen for a menu row by the text that the row shows. A press arrives at
 * `openFunction`, which translates the keys of `functionScreens` one after the other until one
 * gives the pressed title, then tracks the event, if there is one, and navigates. Titles are
 * therefore compared in the language of the moment, and a row must carry exactly the text that
 * `translate` gives for its key.
 */
import { MixPanelEvent, trackEvent } from '@/core/analytics/analytics';
import { translate, type TranslateOptions, type TextKey } from '@/core/i18n/translate';
import { navigateScreen } from '@/core/navigation/navigation';
import { APP_SCREEN, type PlainScreenKey } from '@/core/navigation/screens';
import type { Account } from '@/core/store/types';
import { showToastWarn } from '@/core/utils/interaction';

/** A row of a function menu. */
export type MenuFunctionItem = {
  /** As it is shown. Icon and screen are found by it. */
  title: string;
  /** The row shows only to people with this permission. */
  code?: string;
  /**
   * The row turns gray and a press on it does nothing, even if its title has a screen.
   */
  disabled?: boolean;
};

/**
 * What a line of `functionScreens` needs beyond title and screen; most functions do without.
 */
type Details = {
  /** For titles that hold a value. */
  options?: TranslateOptions;
  /**
   * Opened instead of the usual screen when the account has `isGiaoVien`.
   */
  staffScreen?: PlainScreenKey;
  /**
   * Tracked with each press that finds its screen, before navigating.
   */
  event?: string;
};

/** Which screen a function's title opens. Add a line here with each new function. */
export const functionScreens: [title: TextKey, screen: PlainScreenKey, details?: Details][] = [
  ['tavlo:Course_registration_results', APP_SCREEN.DANGKYTINCHI],
  ['tavlo:Debt', APP_SCREEN.CONGNO],
  ['tavlo:Product', APP_SCREEN.SANPHAMHOATDONG, { event: MixPanelEvent.SAN_PHAM_QLKH }],
  ['tavlo:Work', APP_SCREEN.SANPHAMHOATDONG, { event: MixPanelEvent.HOAT_DONG_QLKH }],
  ['tavlo:Smart_computer', APP_SCREEN.MAYTINHTHONGMINH],
  ['tavlo:HR_records', APP_SCREEN.HOSONHANSU],
  ['tavlo:Frequently_asked_questions', APP_SCREEN.CAUHOITHUONGGAP],
  ['tavlo:Overview', APP_SCREEN.THONGKENCKH, { event: MixPanelEvent.TONG_QUAN_QLKH }],
  ['tavlo:Quy_doi_gio_giang', APP_SCREEN.QUYDOIGIOGIANG],
  ['tavlo:Administrative_service', APP_SCREEN.KHAIBAOQUYTRINH],
  ['tavlo:Phieu_diem', APP_SCREEN.DANHSACHPHIEUDIEM],
  ['tavlo:Khai_minh_chung', APP_SCREEN.KHAIBAOMINHCHUNG],
  ['tavlo:BirthDayCal', APP_SCREEN.LICHSINHNHAT],
  ['tavlo:Library', APP_SCREEN.THUVIEN],
  ['tavlo:Lich_thi', APP_SCREEN.LICHTHI],
  ['tavlo:Feedback', APP_SCREEN.THEMDONPHANHOI],
  ['tavlo:Scientific_and_technological_results', APP_SCREEN.QUANLYKHOAHOCV2],
  ['tavlo:Graduation', APP_SCREEN.XETTOTNGHIEP],
  ['tavlo:Personnel_organization', APP_SCREEN.TOCHUCNHANSU],
  ['tavlo:News', APP_SCREEN.TINTUCV2],
  ['tavlo:Online_survey', APP_SCREEN.KHAOSATTRUCTUYEN],
  ['tavlo:Diem_ren_luyen', APP_SCREEN.DIEMRENLUYEN],
  ['tavlo:Introduce_about', APP_SCREEN.GIOITHIEU, { options: { name: 'VUXA' } }],
  ['tavlo:Guidelines_doc', APP_SCREEN.VANBANHUONGDAN],
  [
    'tavlo:Lop_hanh_chinh',
    APP_SCREEN.LOPHANHCHINHSV,
    { event: MixPanelEvent.XEM_LOP_HANH_CHINH, staffScreen: APP_SCREEN.LOPHANHCHINHGV },
  ],
  ['tavlo:Learning_process', APP_SCREEN.TIENTRINHHOCTAP],
  ['tavlo:Lop_tin_chi', APP_SCREEN.LOPTINCHI],
  ['tavlo:Grade', APP_SCREEN.KETQUAHOCTAPMAIN],
  ['tavlo:Academy_weekly_calender', APP_SCREEN.LICHTUANHOCVIEN],
  ['tavlo:TimeTable', APP_SCREEN.THOIKHOABIEUV2],
  ['tavlo:Calendar', APP_SCREEN.THOIKHOABIEUV2],
  ['tavlo:Statistics_lecture_hours', APP_SCREEN.THONGKEGIOGIANG],
  ['tavlo:Process_sending_for_business_trip', APP_SCREEN.QUATRINHCUDICONGTAC],
  ['tavlo:Process_sending_for_training', APP_SCREEN.QUATRINHCUDIDTBD],
  ['tavlo:Asset_declaration', APP_SCREEN.KEKHAITAISAN],
  ['tavlo:Year_work_plan', APP_SCREEN.KEHOACHNAM],
  ['tavlo:Attendance_sheet', APP_SCREEN.BANGCHAMCONG],
  ['tavlo:Dormitory', APP_SCREEN.KYTUCXA],
  ['tavlo:Dorm_register', APP_SCREEN.DANGKYKYTUCXA],
  ['tavlo:Infrastructure', APP_SCREEN.COSOVATCHAT],
  ['tavlo:Assets_and_supplies', APP_SCREEN.TAISANVATTU],
  ['tavlo:Asset_inventory', APP_SCREEN.KIEMKETAISAN],
  ['tavlo:Activity_plan', APP_SCREEN.KEHOACHHOATDONG],
  ['tavlo:Activity_plan_list', APP_SCREEN.DSKEHOACHHOATDONG],
  ['tavlo:Job', APP_SCREEN.CONGVIEC],
  ['tavlo:Contract', APP_SCREEN.HOPDONG],
  ['tavlo:Ot_table', APP_SCREEN.BANGLAMTHEMGIO],
  ['tavlo:Course_registration', APP_SCREEN.DANGKYTINCHISINHVIEN],
  ['tavlo:Su_kien', APP_SCREEN.SUKIENDATHAMGIA],
];

/**
 * `title` is the translated text, not its key. `item` matters only for the screen that two
 * functions share, and without `account` the usual screen opens.
 */
type Pressed = { title: string; item?: MenuFunctionItem; account?: Account | null };

/** Opens the function of that title, or says that it is still being made. */
export function openFunction({ title, item, account }: Pressed) {
  // The first match wins: if two keys had the same translation, the later line could never be
  // reached. The options have to be those that the shown title was made with, or a title holding a
  // value would not be found.
  const found = functionScreens.find(([key, , details]) => translate(key, details?.options) === title);
  // Leaves before anything is tracked or opened.
  if (!found) return showToastWarn(translate('tavlo:On_working_func'));

  // The empty default lets lines without details through.
  const [, screen, { staffScreen, event } = {}] = found;
  if (event) trackEvent(event);
  // Two functions open this screen, which tells them apart by the menu's row.
  if (screen === APP_SCREEN.SANPHAMHOATDONG) return navigateScreen(screen, { item });
  // Someone with `isGiaoVien` gets LOPHANHCHINHGV for `tavlo:Lop_hanh_chinh`, but CONGNO for
  // `tavlo:Debt` like everybody else, as that line has no `staffScreen` and the expression falls
  // back to `screen`.
  return navigateScreen((account?.isGiaoVien && staffScreen) || screen);
}
