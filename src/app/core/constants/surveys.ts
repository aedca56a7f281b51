/*
 * Fixed values for survey questions, kinds of survey, scanned codes, events and feedback, to be
 * compared with data by value rather than by key.
 */
import { codes } from './valueTable';

/**
 * Key and value aren't always alike: `RENDER_INPUT` stands for 'RenderInput' and `NumbericRange`
 * for 'NumericRange'.
 */
export const EQUESTION_TYPE = {
  SingleChoice: 'SingleChoice',
  MultipleChoice: 'MultipleChoice',
  DropdownMenu: 'DropdownMenu',
  GridSingleChoice: 'GridSingleChoice',
  GridMultipleChoice: 'GridMultipleChoice',
  NumbericRange: 'NumericRange',
  Text: 'Text',
  UploadFile: 'UploadFile',
  RENDER_INPUT: 'RenderInput',
} as const;

export const LoaiKhaoSat = { KHAO_SAT: 'Khảo sát', DANH_GIA_GIANG_VIEN: 'Đánh giá giảng viên' } as const;

/** What a scanned code is for. */
export const EQuetQR = codes('TKB', 'KIEM_KE', 'TAVLO_THU_VIEN', 'CHECK_IN', 'CHECK_OUT', 'DANG_KY', 'THAM_GIA');

/**
 * The text can't be derived from the key: `TAT_CA` reads 'Chung' and `VAN_HOA_VAN_NGHE_THE_THAO`
 * reads 'Sự kiện'.
 */
export const ESuKienType = {
  CA_NHAN: 'Cá nhân',
  TAT_CA: 'Chung',
  TUAN_LE_CONG_DAN: 'Tuần lễ công dân',
  CAC_HOAT_DONG: 'Các hoạt động cho sinh viên',
  DAO_TAO_BOI_DUONG: 'Đào tạo bồi dưỡng',
  HOP_TAC_NGUYEN_CUU_CHUYEN_GAO: 'Hợp tác - Nghiên cứu - chuyển giao',
  KY_NANG_NGHE_NGHIEP: 'Kỹ năng, nghề nghiệp',
  HOAT_DONG_XA_HOI: 'Hoạt động xã hội',
  VAN_HOA_VAN_NGHE_THE_THAO: 'Sự kiện',
  HOAT_DONG_CAU_LAC_BO: 'Hoạt động câu lạc bộ',
  KHAC: 'Khác',
} as const;

export const ELoaiPhanHoi = { KHAC: 'Khác', DVMC: 'Dịch vụ hành chính' } as const;
