import { codes, type ValueOf } from './valueTable';

export const ETrangThaiDiemDanh = codes(
  'CHUA_DIEM_DANH',
  'DA_DIEM_DANH',
  'CO_MAT',
  'VANG_CO_PHEP',
  'VANG_KHONG_PHEP',
  'MUON_VE_SOM',
);

export const ABSENCES: ValueOf<typeof ETrangThaiDiemDanh>[] = ['VANG_CO_PHEP', 'VANG_KHONG_PHEP'];

/** The states of a request to move a session. */
export const ETrangThaiDoiLichHoc = codes('CHUA_DUYET', 'CHAP_NHAN', 'TU_CHOI');

export const LOAI_LOP = {
  LOP_TC: 'LOP_TIN_CHI',
  LOP_HC: 'LOP_HANH_CHINH',
} as const;

/** The kinds of administrative class: standard, joint programme, high quality, branch campus. */
export const EDoiTuongLopHanhChinh = codes('TC', 'LK', 'CLC', 'PH');

/** The tabs of the graduation review: the student's own certificates and those of the output standard. */
export const XET_TOT_NGHIEP = { CC_ME: 0, CC_CHUAN_DAU_RA: 1 } as const;

/** The study states of a course in the programme. */
export const TRANG_THAI_HOC = {
  CHUA_HOC: 'CHUA_HOC',
  DANG_HOC: 'DANG_HOC',
  DA_HOC: 'DA_DAT',
  CHUA_DAT: 'CHUA_DAT',
} as const;
