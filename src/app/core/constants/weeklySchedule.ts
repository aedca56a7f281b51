import { ARRAY_DAY } from './dates';
import { codes, valueTable } from './valueTable';

/** Whose schedule an entry belongs to, in the order of the filter; `TAT_CA` only stands there. */
const doiTuong = valueTable({
  TAT_CA: { value: 'Tất cả' },
  CHUNG: { value: 'Lịch chung', color: 'rgba(8, 140, 206, 0.7)' },
  LANH_DAO: { value: 'Lịch Ban Giám đốc', color: 'rgba(240, 49, 52, 0.7)' },
  TRUONG_DON_VI: { value: 'Lịch trưởng, phó, phụ trách đơn vị', color: 'rgba(187, 77, 221, 0.7)' },
  DON_VI: { value: 'Lịch đơn vị', color: 'rgba(59, 172, 21, 0.7)' },
});
const NGHI = 'Lịch nghỉ';
export const LoaiDoiTuongChuTri = doiTuong.values;
export const colorLoaiDoiTuongChuTri: Readonly<Record<string, string>> = {
  ...doiTuong.column('color'),
  [NGHI]: 'rgba(249, 105, 14, 0.7)',
};

/** The same kinds by their codes. Leave has none, so its text stands for it. */
export const ELoaiDoiTuongChuTri = {
  ...codes('CHUNG', 'LANH_DAO', 'DON_VI', 'TRUONG_DON_VI', 'TAT_CA'),
  NGHI,
} as const;
export const MapKeyTextLoaiDoiTuongChuTri: Readonly<Record<string, string>> = { ...LoaiDoiTuongChuTri, [NGHI]: NGHI };

/** Who chairs: a unit, a person or somebody else. */
export const ELoaiChuTri = { DON_VI: 'Đơn vị', CA_NHAN: 'Cá nhân', KHAC: 'Khác' } as const;

/** Meetings of the board and of single units don't say it, but people have a staff code. */
export const chairKind = ({ loaiChuTri, maDinhDanh }: { loaiChuTri?: string; maDinhDanh?: string }) =>
  loaiChuTri || (maDinhDanh ? ELoaiChuTri.CA_NHAN : ELoaiChuTri.DON_VI);

const lamNgoaiGio = valueTable({
  THUONG: { value: 'Làm thêm ngày thường', color: '#27AE60' },
  CUOI_TUAN: { value: 'Làm thêm ngày T7,CN', color: '#F1C40F' },
  LE: { value: 'Làm thêm ngày lễ, Tết', color: 'rgba(240, 49, 52, 0.7)' },
  DEM: { value: 'Làm thêm buổi đêm', color: 'rgba(0,0,0,0.3)' },
});
export const TrangThaiLamNgoaiGio = lamNgoaiGio.values;
export const EMapColorTrangThaiLamNgoaiGio = lamNgoaiGio.column('color');

const duyetBanGiamDoc = valueTable({
  CHUA_DUYET: { value: 'Chưa duyệt', color: 'blue' },
  DA_DUYET: { value: 'Đã duyệt', color: 'green' },
  KHONG_DUYET: { value: 'Không duyệt', color: 'red' },
  CHUA_GUI_YEU_CAU: { value: 'Chưa gửi yêu cầu', color: 'orange' },
});
export const ETrangThaiDuyetBanGiamDoc = duyetBanGiamDoc.values;
export const ColorTrangThaiDuyetBanGiamDoc = duyetBanGiamDoc.column('color');

/** The name of a weekday, Monday 1 to Sunday 7. */
export const chuyenDoiThu = (day: number) => (day >= 1 && day <= 7 && ARRAY_DAY[day % 7]) || 'Ngày không hợp lệ';
