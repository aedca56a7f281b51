/*
 * Holds the states that decide whether a student may sit an exam: the overall verdict, the fees
 * and the study results. Each table feeds both the values and the colours, so a new state needs
 * one complete row.
 */
import { valueTable } from './valueTable';

/** Whether a student may sit an exam. */
const trangThaiThi = valueTable({
  CHUA_DUYET: { value: 'Chưa duyệt', color: 'default' },
  DU_DIEU_KIEN: { value: 'Đủ điều kiện', color: 'green' },
  KHONG_DU: { value: 'Không đủ điều kiện', color: 'red' },
  HOAN_THI: { value: 'Hoãn thi', color: 'orange' },
  CAM_THI: { value: 'Cấm thi', color: 'red' },
});
/**
 * KHONG_DU and CAM_THI are both red, so only the value tells them apart.
 */
export const ETrangThaiThi = trangThaiThi.values;
export const colorTrangThaiThi = trangThaiThi.column('color');

// The exam card colours the two conditions otherwise than the detail of a calendar entry.
const congNo = valueTable({
  DU: { value: 'Đủ', color: 'green', cardColor: 'green' },
  CHUA_DU: { value: 'Chưa đủ', color: 'red', cardColor: 'red' },
  MIEN: { value: 'Miễn', color: 'green', cardColor: 'yellow' },
});
export const DieuKienCongNo = congNo.values;
/**
 * Reads the same values as DieuKienCongNo, so a change to the table reaches both names.
 */
export const EdieuKienCongNoEnum = congNo.values;
export const colorDieuKienCongNo = congNo.column('color');
export const colorSchemeCongNoKey = congNo.column('cardColor');

/**
 * The two colour columns differ only for CHUA_DUYET: 'default' in color, 'yellow' in cardColor.
 */
const hocTap = valueTable({
  CHUA_DUYET: { value: 'Chưa duyệt', color: 'default', cardColor: 'yellow' },
  DAT: { value: 'Đạt', color: 'green', cardColor: 'green' },
  KHONG_DAT: { value: 'Không đạt', color: 'red', cardColor: 'red' },
});
export const DieuKienHocTap = hocTap.values;
export const EdieuKienKQHTEnum = hocTap.values;
export const colorDieuKienHocTap = hocTap.column('color');
export const colorSchemeKQHTKey = hocTap.column('cardColor');
