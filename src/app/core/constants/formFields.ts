/*
 * Gathers the constants that describe configurable form fields: which control draws a field, what
 * kind of data it holds, how its dates are written and where its default comes from. The
 * Vietnamese texts are more than labels, since the date format is looked up by the text of the
 * data kind itself; a changed accent or space there no longer matches incoming data. The tables
 * keep a text and its related id or format in one row, and the exports below each table are taken
 * from it.
 */
import { codes, valueTable } from './valueTable';

/** The control kinds of the generic form engine. */
export const DVMC_TYPE = codes(
  'TEXT_BLOCK',
  'HTML',
  'TEXT_INPUT',
  'TEXT_AREA',
  'INPUT_NUMBER',
  'DROP_LIST_SINGLE',
  'DROP_LIST_MULTI',
  'CHECKLIST',
  'RADIO_BUTTON',
  'CHECK_BOX',
  'DATE_PICKER',
  'DATE_TIME_PICKER',
  'MONTH_YEAR',
  'YEAR_PICKER',
  'DON_VI_HANH_CHINH',
  'UPLOAD_SINGLE',
  'UPLOAD_MULTI',
  'NHAN_SU',
  'TABLE',
  'TABLE_CHUONG_SACH',
  'TABLE_LY_LICH',
  'TABLE_NHAN_SU',
  'TABLE_MINH_CHUNG',
  'MY_SEMESTER',
  'MY_YEAR',
  'QUOC_GIA',
  'MY_CREDIT',
  'MY_COURSE',
  'DAN_TOC',
  'TON_GIAO',
  'DOT_KHAI_BAO',
  'DOT_TUYEN_DUNG',
  'NGACH_LUONG',
  'DON_VI_NHAN_SU',
  'DON_VI_VI_TRI',
  'HINH_THUC_TUYEN_DUNG',
  'TRINH_DO_QUAN_LY_HANH_CHINH',
  'TRINH_DO_LY_LUAN_CHINH_TRI',
  'TRINH_DO_QUAN_LY_NHA_NUOC',
  'CHUC_DANH',
  'LOAI_HOP_DONG',
  'TRINH_DO_DAO_TAO',
  'TIN_HOC',
  'TINH_TRANG_HON_NHAN',
  'HINH_THUC_DAO_TAO',
  'NGANH',
  'BAC_LUONG',
  'LOAI_PHU_CAP',
  'LOAI_BOI_DUONG',
  'CAP_KHEN_THUONG',
  'LOAI_KHEN_THUONG',
  'PHUONG_THUC_KHEN_THUONG',
  'HINH_THUC_KHEN_THUONG',
  'CAP_KY_LUAT',
  'HINH_THUC_KY_LUAT',
  'LOAI_SANG_KIEN',
  'CAP_SANG_KIEN',
  'TEST',
  'HOC_PHAN_CO_DIEM',
);

/** The data kinds of a field that the server configures. */
export const EKieuDuLieu = {
  NUMBER: 'Số nguyên',
  DECIMAL: 'Số thập phân',
  TEXT: 'Chữ',
  BOOLEAN: 'Boolean',
  HOUR: 'Ngày/tháng/năm + giờ',
  DATE: 'Ngày/tháng/năm',
  MONTH: 'Tháng/năm',
  TABLE: 'Bảng',
  FILE: 'File',
  CAN_BO: 'TCNS - Cán bộ',
  SINH_VIEN: 'QLĐT - Sinh viên',
  MULTI_CHOICES: 'Multi choices',
  DANHMUC: 'Danh mục',
  DANHSACH: 'Danh sách sản phẩm NCKH',
  DOAN_VAN_BAN: 'Đoạn văn bản',
} as const;

/**
 * Only the kinds that differ from a plain date need an entry. MapModeTime turns a missing kind
 * into an empty key, finds nothing and falls back to DD/MM/YYYY. 'Tháng/năm' gives MM/YYYY, while
 * 'Ngày/tháng/năm' takes the fallback. So does a kind that is no date at all, such as 'Chữ', so
 * the caller has to know beforehand that the field holds a date.
 */
const dateFormats: Record<string, string> = {
  [EKieuDuLieu.HOUR]: 'HH:mm DD/MM/YYYY',
  [EKieuDuLieu.MONTH]: 'MM/YYYY',
};

/** How the value of a date kind is shown. */
export const MapModeTime = (kind?: string | null) => dateFormats[kind ?? ''] ?? 'DD/MM/YYYY';

/** The fixed fields of a research declaration, and the form fields that hold their values. */
const truongThongTinTinh = valueTable({
  VAI_TRO: { value: 'Vai trò', id: 'vaiTroTinh' },
  THOI_GIAN_BAT_DAU: { value: 'Thời gian bắt đầu', id: 'thoiGianBatDauTinh' },
  THOI_GIAN_KET_THUC: { value: 'Thời gian kết thúc', id: 'thoiGianKetThucTinh' },
  MOC_THOI_GIAN: { value: 'Mốc thời gian', id: 'mocThoiGianTinh' },
  DANH_SACH_THANH_VIEN: { value: 'Danh sách thành viên', id: 'danhSachThanhVien' },
  SAN_PHAM_NCKH_LIEN_QUAN: { value: 'Sản phẩm NCKH liên quan', id: 'sanPhamNCKHLienQuan' },
  MINH_CHUNG_CHIA_GIO: { value: 'Minh chứng yêu cầu giờ/điểm' },
});
export const ELoaiTruongThongTinTinh = truongThongTinTinh.values;
/**
 * The row MINH_CHUNG_CHIA_GIO has no id, so code that looks up a form field here must be ready to
 * find none for it.
 */
export const MapIdLoaiTruongThongTinTinh = truongThongTinTinh.column('id');

/** Whether a research work asks for a time span or for a point in time, and how exactly. */
const thoiGianThucHien = valueTable({
  NGAYTHANGNAM: { value: 'Mốc thời gian bắt đầu - kết thúc (ngày/tháng/năm)', format: 'DD/MM/YYYY' },
  THANGNAM: { value: 'Mốc thời gian bắt đầu - kết thúc (tháng/năm)', format: 'MM/YYYY' },
  NAM: { value: 'Mốc thời gian bắt đầu - kết thúc (năm)', format: 'YYYY' },
  THOIGIANCUTHE_DDMMYYYY: { value: 'Thời gian cụ thể (ngày/tháng/năm)', format: 'DD/MM/YYYY' },
  THOIGIANCUTHE_MMYYYY: { value: 'Thời gian cụ thể (tháng/năm)', format: 'MM/YYYY' },
  THOIGIANCUTHE_YYYY: { value: 'Thời gian cụ thể (năm)', format: 'YYYY' },
});
export const ELoaiThoiGianThucHien = thoiGianThucHien.values;
/**
 * The format tells the precision but not the shape: THANGNAM, a span, and THOIGIANCUTHE_MMYYYY, a
 * single point, both have MM/YYYY. Whether to ask for one date or two has to be decided from the
 * kind in ELoaiThoiGianThucHien.
 */
export const MapKeyLoaiThoiGianThucHien = thoiGianThucHien.column('format');

/** Where a field takes its default from: its own configuration, or the student's record. */
export const LoaiDefaultValue = {
  QLDT_SV_HO_TEN: 'QLDT - Họ tên sinh viên',
  QLDT_SV_HO_DEM: 'QLDT - Họ đệm sinh viên',
  QLDT_SV_TEN: 'QLDT - Tên sinh viên',
  QLDT_SV_MA_SINH_VIEN: 'QLDT - Mã sinh viên',
  QLDT_SV_NGAY_SINH: 'QLDT - Ngày sinh sinh viên',
  QLDT_SV_LOP_HC: 'QLDT - Lớp hành chính sinh viên',
  QLDT_SV_KHOA: 'QLDT - Khóa sinh viên',
  QLDT_SV_NGANH: 'QLDT - Ngành sinh viên',
  QLDT_SV_CHUYEN_NGANH: 'QLDT - Chuyên ngành sinh viên',
  QLDT_SV_DON_VI: 'QLDT - Đơn vị sinh viên',
  QLDT_SV_TRINH_DO: 'QLDT - Trình độ đào tạo sinh viên',
  QLDT_SV_HINH_THUC: 'QLDT - Hình thức đào tạo sinh viên',
  QLDT_SV_SO_DT: 'QLDT - Số điện thoại sinh viên',
  CUSTOM: 'Tùy biến',
} as const;

/** How deep an address field goes. */
export const CAP_DON_VI_HANH_CHINH = {
  TINH: 1,
  HUYEN: 2,
  XA: 3,
  SO_NHA: 4,
} as const;
