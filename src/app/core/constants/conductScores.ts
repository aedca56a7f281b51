/*
 * Holds the texts for filling in, sending and judging conduct-score sheets, with colours for the
 * two sets of states. A state's text and colour stand in one row, and the exported values and
 * colours are both taken from that row, so they cannot drift apart.
 */
import { valueTable } from './valueTable';

/** Who fills in a conduct-score sheet. */
export const ENguoiTraLoiDrl = {
  SINH_VIEN: 'Sinh viên',
  CO_VAN_HOC_TAP: 'Cố vấn học tập',
  CTSV: 'Phòng công tác sinh viên',
  BCS: 'Ban cán sự',
} as const;

const phieuDiem = valueTable({
  CHUA_GUI: { value: 'Chưa gửi', color: 'blue' },
  LUU: { value: 'Lưu', color: 'yellow' },
  DA_GUI: { value: 'Đã gửi', color: 'green' },
});
export const ETrangThaiPhieuDiemRL = phieuDiem.values;
export const colorTrangThaiPhieuDiemRL = phieuDiem.column('color');

/** The classes of a sheet's total. */
export const EPhanLoaiTrongFormDanhGia = {
  XUAT_SAC: 'Xuất sắc',
  TOT_A: 'Tốt A',
  TOT_B: 'Tốt B',
  HOAN_THANH: 'Hoàn thành',
  KHONG_HOAN_THANH: 'Không hoàn thành',
} as const;

/** How far the evidence for a score has got. */
const minhChung = valueTable({
  CHO_XU_LY: { value: 'Chờ xử lý', color: 'yellow' },
  DUYET: { value: 'Duyệt', color: 'green' },
  KHONG_DUYET: { value: 'Không duyệt', color: 'red' },
  XAC_NHAN: { value: 'Xác nhận', color: 'green' },
});
/**
 * Two states share green, DUYET and XAC_NHAN, so tell them apart by value and not by colour.
 */
export const ETrangThaiTiepNhanMinhChung = minhChung.values;
export const MapColorETrangThaiTiepNhanMinhChung = minhChung.column('color');
