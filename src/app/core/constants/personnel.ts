import { codes, valueTable } from './valueTable';

/** The sections of the personnel record. */
export const TCNS_TYPE = codes(
  'MOI_QUAN_HE_BAN_THAN',
  'MOI_QUAN_HE_BEN_VO_CHONG',
  'VI_TRI_CHUC_DANH',
  'HOC_HAM',
  'TRINH_DO_DAO_TAO',
  'THONG_TIN_HOP_DONG',
  'DIEN_BIEN_LUONG',
  'QUA_TRINH_CONG_TAC',
  'QUA_TRINH_CU_DI_CONG_TAC',
  'DIEN_BIEN_PHU_CAP',
  'CU_DI_DAO_TAO_BOI_DUONG',
  'KHEN_THUONG',
  'SANG_KIEN',
  'KY_LUAT',
  'DOI_TUONG_CHINH_SACH',
  'LY_LUAN_CHINH_TRI',
  'QUAN_LY_HANH_CHINH',
  'QUAN_LY_NHA_NUOC',
  'NGOAI_NGU',
  'TIN_HOC',
  'BOI_DUONG_QUOC_PHONG',
);

// The choices of the record's tables, in the order in which they are offered.
export const LOAI_QUYET_DINH_TCNS = [
  'Luân chuyển',
  'Điều động',
  'Bổ nhiệm',
  'Kiêm nhiệm',
  'Miễn nhiệm',
  'Biệt phái',
  'Tiếp nhận',
  'Tuyển dụng',
  'Khác',
];
export const LOAI_LUONG_TCNS = ['Lương theo ngạch bậc', 'Lương theo vị trí việc làm'];
export const MOI_QUAN_HE_BAN_THAN = [
  'Bố đẻ',
  'Mẹ đẻ',
  'Anh ruột',
  'Chị ruột',
  'Em ruột',
  'Chồng',
  'Vợ',
  'Con đẻ',
  'Con nuôi',
];
export const MOI_QUAN_HE_VO = ['Bố vợ (chồng)', 'Mẹ vợ (chồng)', 'Anh vợ (chồng)', 'Chị vợ (chồng)', 'Em vợ (chồng)'];

/** Who sent a person on a training. */
export const EQuaTrinhDaoTaoBoiDuong = {
  TRUONG: 'Trường cử đi',
  CA_NHAN: 'Cá nhân tự đi',
} as const;

/** The part that a person has in a task. */
export const ECongViec = {
  PHU_TRACH: 'Phụ trách',
  DAU_MOI: 'Đầu mối',
  PHOI_HOP: 'Phối hợp',
} as const;

/** What a day or half a day counts as on the timesheet. */
const chamCong = valueTable({
  LUONG_THEO_THOI_GIAN: { value: 'Lương theo thời gian', color: '#27AE60' },
  OM_DIEU_DUONG: { value: 'Ốm, điều dưỡng', color: 'gray' },
  CON_OM: { value: 'Con ốm', color: 'gray' },
  THAI_SAN: { value: 'Thai sản', color: 'gray' },
  TAI_NAN: { value: 'Tai nạn', color: 'gray' },
  NGHI_PHEP: { value: 'Nghỉ phép', color: '#F1C40F' },
  NGHI_VIEC_RIENG: { value: 'Nghỉ việc riêng', color: '#3498DB' },
  NGHI_LE: { value: 'Nghỉ lễ', color: 'blue' },
  HOI_NGHI_HOC_TAP: { value: 'Hội nghị, học tập', color: '#E67E22' },
  NGHI_BU: { value: 'Nghỉ bù', color: '#F1C40F' },
  NGHI_KHONG_LUONG: { value: 'Nghỉ không lương', color: '#F1C40F' },
  LAO_DONG_NGHIA_VU: { value: 'Lao động nghĩa vụ', color: '#F1C40F' },
  NGUNG_VIEC: { value: 'Ngưng việc', color: 'red' },
});
export const TrangThaiChamCong = chamCong.values;
export const EMapColorTrangThaiChamCong = chamCong.column('color');
