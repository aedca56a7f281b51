/*
 * Keeps the event names in one place and passes on the platform's analytics functions under the
 * names that the app uses. The keys can be renamed freely along with their uses, but a changed
 * value is counted as a different event.
 */
import { analytics } from '@/platform/analytics';

/** What the app counts, under the names that the reports show. */
export const MixPanelEvent = {
  LOG_IN: 'User đăng nhập',
  LOG_OUT: 'User đăng xuất',
  BUTTON_TRANG_CHU: 'Vào trang chủ',
  BUTTON_THONG_BAO: 'Xem thông báo',
  BUTTON_GOC_HOC_TAP: 'Vào góc học tập/công việc',
  BUTTON_CA_NHAN: 'Vào trang cá nhân',
  BUTTON_TIEN_ICH: 'Vào tiện ích',
  XEM_THOI_KHOA_BIEU: 'Xem thời khóa biểu',
  XEM_LICH_TUAN: 'Xem lịch tuần',
  XEM_LICH_SINH_NHAT: 'Xem lịch sinh nhật',
  XEM_LOP_TIN_CHI: 'Xem lớp tín chỉ',
  XEM_DIEM: 'Xem điểm',
  XEM_LOP_HANH_CHINH: 'Xem lớp hành chính',
  XEM_DANG_KY_HOC_PHAN: 'Xem đăng ký học phần',
  XEM_VAN_BAN_HUONG_DAN: 'Xem văn bản hướng dẫn',
  GUI_PHAN_HOI: 'Gửi phản hồi',
  GUI_KHAO_SAT: 'Gửi khảo sát',
  XEM_TIN_TUC: 'Xem tin tức',
  VAO_HO_SO_NHAN_SU: 'Vào hồ sơ nhân sự',
  QUET_MA_QR: 'Quét mã QR',
  SU_DUNG_DICH_VU_HANH_CHINH: 'Sử dụng dịch vụ hành chính',
  KHAI_BAO_QLKH: 'Khai báo quản lý khoa học',
  TONG_QUAN_QLKH: 'Xem tổng quan Quản lý khoa học',
  SAN_PHAM_QLKH: 'Xem sản phẩm Quản lý khoa học',
  HOAT_DONG_QLKH: 'Xem hoạt động Quản lý khoa học',
} as const;

/**
 * These four are bare references read when the module loads. They are called without the analytics
 * object as their this, so its methods must not depend on it.
 */
export const initMixpanel = analytics.start;
export const trackEvent = analytics.track;
export const identifyUser = analytics.identify;
export const resetMixpanel = analytics.reset;
