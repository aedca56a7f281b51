/*
 * Holds the statuses of asset declarations and of staff evaluations, each written once as a table
 * of rows and then split into lookups. `values` leads from a row's name to the back end's text,
 * and `column` from that text to what is shown for it. A status that arrives from the server can
 * thus be looked up as it is, and a new one needs only a new row.
 */
import { valueTable } from './valueTable';

/** How far an asset declaration has got. */
const keKhaiTaiSan = valueTable({
  CHUA_KE_KHAI: { value: 'Chưa kê khai', color: 'default' },
  CHUA_GUI: { value: 'Chưa gửi', color: 'orange' },
  CHUA_DUYET: { value: 'Chưa duyệt', color: 'blue' },
  KHONG_DUYET: { value: 'Không duyệt', color: 'red' },
  DUYET: { value: 'Duyệt', color: 'green' },
  YEU_CAU_CHINH_SUA_LAI: { value: 'Yêu cầu chỉnh sửa lại', color: 'red' },
});
export const ETrangThaiDuyetKeKhaiTaiSan = keKhaiTaiSan.values;
/**
 * The keys are the values, not the names of the rows: 'Chưa gửi' gives 'orange', but 'CHUA_GUI'
 * gives undefined.
 */
export const MapKeyColorTrangThaiDuyetKeKhaiTaiSan = keKhaiTaiSan.column('color');

export const EnumLoaiKeKhai = {
  KE_KHAI_LAN_DAU: 'Kê khai lần đầu',
  KE_KHAI_HANG_NAM: 'Kê khai hàng năm',
  KE_KHAI_PHU_CUNG: 'Kê khai phục vụ công tác cán bộ',
  KE_KHAI_BO_SUNG: 'Kê khai bổ sung',
} as const;

/** How far a staff evaluation has got, as the person and as the unit see it. */
const danhGia = valueTable({
  CHUA_DANH_GIA: { value: 'Chưa đánh giá', unitText: 'CB chưa gửi', color: 'orange', unitColor: 'red' },
  DA_DANH_GIA_CHUA_GUI: {
    value: 'Đã đánh giá - Chưa gửi',
    unitText: 'CB đã đánh giá - chưa gửi',
    color: 'orange',
    unitColor: 'red',
  },
  CHO_DANH_GIA: { value: 'Chờ đánh giá', unitText: 'Chờ đánh giá của đơn vị', color: 'blue', unitColor: 'orange' },
  DON_VI_DANH_GIA_CHUA_GUI: {
    value: 'Đơn vị đánh giá - Chưa gửi',
    unitText: 'Đơn vị đã đánh giá - chưa gửi',
    color: 'blue',
    unitColor: 'orange',
  },
  DON_VI_DANH_GIA_DA_GUI: {
    value: 'Đơn vị đánh giá - Đã gửi',
    unitText: 'Đơn vị đã đánh giá',
    color: 'green',
    unitColor: 'green',
  },
  HOI_DONG_DA_DUYET: { value: 'Hội đồng đã duyệt', unitText: 'Hội đồng đã duyệt', color: 'green', unitColor: 'green' },
  DA_GUI: { value: 'Đã gửi', unitText: 'Đã gửi', color: 'green', unitColor: 'green' },
  CHUA_GUI: { value: 'Chưa gửi', unitText: 'Chưa gửi', color: 'orange', unitColor: 'orange' },
  CHUA_DK_DG: {
    value: 'Chưa đủ điều kiện đánh giá',
    unitText: 'Chưa đủ điều kiện đánh giá',
    color: 'red',
    unitColor: 'red',
  },
});
export const ETrangThaiDanhGia = danhGia.values;
/**
 * The person's own label is the value itself, so only the unit's wording needs a lookup: 'Chờ đánh
 * giá' becomes 'Chờ đánh giá của đơn vị'.
 */
export const MapKeyTextTrangThaiDanhGia = danhGia.column('unitText');
export const MapKeyColorTrangThaiDanhGia = danhGia.column('color');
/**
 * One status can differ in colour between the two views: 'Chờ đánh giá' is blue for the person and
 * orange for the unit.
 */
export const MapKeyColorTrangThaiDanhGiaDonVi = danhGia.column('unitColor');
