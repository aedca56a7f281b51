import { valueTable } from './valueTable';

const dangKy = valueTable({
  CHUA_DANG_KY: { value: 'Chưa đăng ký', color: 'blue' },
  DA_DANG_KY: { value: 'Đã đăng ký', color: 'green' },
  LOI: { value: 'Lỗi', color: 'red' },
});
export const ETrangThaiDangKyTinChi = dangKy.values;
export const ColorTrangThaiDangKyTinChi = dangKy.column('color');

/** Why a student takes a course. */
const loaiHocPhan = valueTable({
  NHU_CAU: { value: 'NhuCau', label: 'Theo nhu cầu' },
  TIEN_TRINH: { value: 'TienTrinh', label: 'Theo đúng tiến trình' },
  HOC_LAI: { value: 'HocLai', label: 'Học lại' },
  HOC_VUOT: { value: 'HocVuot', label: 'Học vượt' },
  CAI_THIEN: { value: 'HocCaiThien', label: 'Học cải thiện' },
  CHUA_THEO_TIEN_TRINH: { value: 'ChuaTheoTienTrinh', label: 'Chưa theo tiến trình' },
  HOC_NGOAI: { value: 'NgoaiChuongTrinh', label: 'Học ngoài CTĐT' },
});
export const ELoaiHocPhanDangKyTinChi = loaiHocPhan.values;
export const LoaiHocPhanDangKyTinChi = loaiHocPhan.column('label');

export const ETrangThaiLopHocPhan = { MO: 'Mở', DONG: 'Đóng' } as const;

/** Whether the student may register in the current period. */
export const ETrangThaiSinhVienDKTinChi = {
  DUOC_DK: 'Được phép đăng ký',
  KHONG_DUOC_DK: 'Không được phép đăng ký',
} as const;

/** The tints of the sections offered for a course: clashing, full, not eligible. */
export const EColorLopDangKy = {
  TRUNG_LICH: 'rgba(255, 223, 140, 0.3)',
  FULL_LOP: 'rgba(255, 122, 0, 0.3)',
  KHONG_DU_DK: 'rgba(255, 104, 104, 0.3)',
} as const;
