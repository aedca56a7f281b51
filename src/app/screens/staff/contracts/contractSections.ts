/*
 * Turns one contract record into headed groups of label and value rows, without drawing anything.
 * `contractSections` fixes the order of the groups and leaves each group to a helper that reads
 * the same record. Most values pass through as they are, undefined included, so a row stays in the
 * list when its value is missing. The attachments are joined to the end of the terms, one row for
 * each entry, and an empty list still yields one row with '--'.
 */
import type { LabelRow } from '@/common/components/rows/LabelRows';
import { withCode } from '@/core/utils/text';
import type { LabourContract } from '@/network/records/contracts';

/**
 * `heading` is optional because the first group, which identifies the contract itself, has none.
 */
type Section = { heading?: string; rows: LabelRow[] };

/** What a contract says: itself, the employer, the employee, the terms. */
export const contractSections = (contract: LabourContract): Section[] => [
  {
    rows: [
      { label: 'Loại hợp đồng', value: contract.loaiHopDong?.ten },
      { label: 'Số hợp đồng', value: contract.soHopDong },
      { label: 'Số quyết định', value: contract.soQuyetDinh },
    ],
  },
  { heading: 'Bên A: Người sử dụng lao động', rows: employerRows(contract) },
  { heading: 'Bên B: Người lao động', rows: employeeRows(contract) },
  { heading: 'Thông tin hợp đồng', rows: [...termRows(contract), ...fileRows(contract)] },
];

/**
 * The signer's details sit in the nested `thongTinNhanSuBenA`, while `daiDienChoDonVi` and
 * `diaChi` are on the contract itself. Without a signer the optional chaining gives undefined, and
 * `withCode` turns two missing parts into '-- (--)'.
 */
function employerRows({ thongTinNhanSuBenA: signer, daiDienChoDonVi, diaChi }: LabourContract): LabelRow[] {
  return [
    { label: 'Cán bộ', value: withCode(signer?.hoTen, signer?.maCanBo) },
    { label: 'Vị trí việc làm', value: signer?.donViViTri?.tenChucVu },
    { label: 'Số điện thoại', value: signer?.sdtCaNhan },
    { label: 'Đại diện cho đơn vị', value: daiDienChoDonVi },
    { label: 'Địa chỉ', value: diaChi },
  ];
}

/**
 * The employee's details are read from the top level of the contract, unlike the signer's. 'Địa
 * chỉ cụ thể' occurs twice, first for the `hoKhau` fields and then for the `noiO` ones, so a label
 * doesn't identify a row and only the order tells the two apart.
 */
const employeeRows = (contract: LabourContract): LabelRow[] => [
  { label: 'Cán bộ', value: contract.hoTen },
  { label: 'Ngày sinh', value: contract.ngaySinhFormat },
  { label: 'Số điện thoại', value: contract.sdtCaNhan },
  { label: 'Giới tính', value: contract.gioiTinh },
  { label: 'Tỉnh/Thành phố nơi sinh', value: contract.noiSinhThanhPhoTen },
  { label: 'Quận/Huyện nơi sinh', value: contract.noiSinhQuanTen },
  { label: 'Phường/Xã nơi sinh', value: contract.noiSinhXaTen },
  { label: 'Tỉnh/Thành phố hộ khẩu', value: contract.hoKhauThanhPhoTen },
  { label: 'Quận/Huyện hộ khẩu', value: contract.hoKhauQuanTen },
  { label: 'Phường/Xã hộ khẩu', value: contract.hoKhauXaTen },
  { label: 'Địa chỉ cụ thể', value: contract.hoKhauDiaChiCuThe },
  { label: 'Tỉnh/Thành phố ở hiện nay', value: contract.noiOThanhPhoTen },
  { label: 'Quận/Huyện ở hiện nay', value: contract.noiOQuanTen },
  { label: 'Phường/Xã ở hiện nay', value: contract.noiOXaTen },
  { label: 'Địa chỉ cụ thể', value: contract.noiODiaChiCuThe },
  { label: 'Trình độ đào tạo', value: contract.trinhDoDaoTao },
  { label: 'Ngành', value: withCode(contract.nganh, contract.nganhId) },
  { label: 'Số tài khoản', value: contract.soTaiKhoan },
  { label: 'Ngân hàng', value: contract.nganHang },
  { label: 'CMND/CCCD', value: contract.cccdCMND },
  { label: 'Ngày cấp', value: contract.ngayCapFormat },
  { label: 'Nơi cấp', value: contract.noiCap },
  { label: 'Mã số thuế thu nhập cá nhân', value: contract.maSoThueThuNhapCaNhan },
];

/**
 * `typeHTML` is set only when there is text, so a missing value isn't marked as HTML. The numbers
 * need their own '--', since `String(undefined)` would show the word "undefined". The test is for
 * falsy values, so a `bacLuong` of 0 shows '--' as well, while a `phanTramHuong` of 85 shows
 * '85%'.
 */
const termRows = (contract: LabourContract): LabelRow[] => [
  { label: 'Đơn vị làm việc', value: contract.donViLamViec },
  { label: 'Vị trí việc làm', value: contract.viTriChucDanh },
  { label: 'Từ ngày', value: contract.tuNgayFormat },
  { label: 'Đến ngày', value: contract.denNgayFormat },
  { label: 'Địa điểm làm việc', value: contract.diaDiemLamViec },
  { label: 'Chế độ làm việc', value: contract.cheDoLamViec, typeHTML: !!contract.cheDoLamViec },
  { label: 'Công việc', value: contract.congViec, typeHTML: !!contract.congViec },
  { label: 'Loại lương', value: contract.loaiLuong },
  { label: 'Ngạch lương', value: contract.ngachLuong },
  { label: 'Bậc lương', value: String(contract.bacLuong || '--') },
  { label: 'Hệ số lương', value: String(contract.heSoLuong || '--') },
  { label: 'Phần trăm hưởng', value: contract.phanTramHuong ? `${contract.phanTramHuong}%` : '--' },
];

/** Only the first has a label; without files it stands alone. */
const fileRows = ({ fileDinhKem }: LabourContract): LabelRow[] =>
  (fileDinhKem?.length ? fileDinhKem : ['']).map((link, i) => ({
    label: i ? '' : 'File đính kèm',
    value: link ? 'Xem chi tiết' : '--',
    link,
  }));
