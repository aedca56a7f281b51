import { codes, valueTable } from './valueTable';

/** What a research chart counts: hours or points. */
export const ECHART_NCKH_TYPE = codes('GIO', 'DIEM');

/** A member of a research work comes from the academy or from outside. */
export const ELoaiCanBo = {
  TRONG_HOC_VIEN: 'Cán bộ / Giảng viên trong học viện',
  NGOAI_HOC_VIEN: 'Người ngoài Học viện',
} as const;

export const EHocHam = {
  GS: 'Giáo sư',
  PGS: 'Phó Giáo sư',
} as const;

export const EHocVi = {
  CN: 'Cử nhân',
  KS: 'Kỹ sư',
  THS: 'Thạc sĩ',
  TS: 'Tiến sĩ',
  GVC: 'Giảng viên chính',
} as const;

/** How far a declaration has got with its conversion into research hours. */
const quyDoiGio = valueTable({
  CHUA_TIEP_NHAN: { value: 'Chưa có kết quả tiếp nhận', color: '#0d6efd', text: 'Chờ xử lý' },
  DUYET: { value: 'Duyệt', color: '#1fba36', text: 'Duyệt' },
  KHONG_DUYET: { value: 'Không duyệt', color: '#dc3545', text: 'Không duyệt' },
  CHINH_SUA_LAI: { value: 'Chỉnh sửa lại', color: '#ffca2c', text: 'Chỉnh sửa lại' },
  DA_CHINH_SUA_LAI: { value: 'Đã chỉnh sửa lại', color: '#0dcaf0', text: 'Đã chỉnh sửa lại' },
});
export const ETrangThaiYeuCauQuyDoiGio = quyDoiGio.values;
export const MapKeyColorTrangThaiYeuCauQuyDoiGio = quyDoiGio.column('color');
export const MapKeyTextTrangThaiYeuCauQuyDoiGio = quyDoiGio.column('text');

// A declaration has the same states as its conversion into hours.
export const ETrangThaiSanPham = ETrangThaiYeuCauQuyDoiGio;
export const MapKeyColorTrangThaiSanPham = MapKeyColorTrangThaiYeuCauQuyDoiGio;

/** The kinds of research work on a personnel record. */
export const EnumCongTrinhKhoaHoc = {
  HUONG_DAN_NCS: 'Hướng dẫn NCS/HVCH',
  DE_TAI_NHIEM_VU: 'Đề tài/ nhiệm vụ KHCN',
  GIAO_TRINH_SACH_CHUONG_SACH: 'Giáo trình/ sách/ chương sách',
  BAI_BAO_KHOA_HOC: 'Bài báo khoa học',
  HOI_THAO_KHOA_HOC: 'Hội thảo khoa học',
  BANG_SANG_CHE: 'Bằng sáng chế',
  TAC_PHAM: 'Tác phẩm, thành tích',
  THUC_HIEN_DE_TAI: 'Thực hiện đề tài',
} as const;
