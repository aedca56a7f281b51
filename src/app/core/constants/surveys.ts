import { codes } from './valueTable';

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

export const ELoaiPhanHoi = { KHAC: 'Khác', DVMC: 'Dịch vụ hành chính' } as const;
