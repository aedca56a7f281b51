/*
 * Describes the first tab of the profile: identity, post, contact details and employment category.
 * `details` lists the rows for reading and `fields` those for editing, and the two share labels,
 * choices and `mainPost`, so both modes word a value alike. Values that can't be changed here
 * stand in the form as `shown` entries, which have a value but no name. The employee number
 * depends on the category in both lists.
 */
import { translate } from '@/core/i18n/translate';

import type { Choice } from '../../fields/field';
import { day } from '../../records/parts';
import { type Profile, profileTab } from '../profileTab';
import { ngayTuyenDung, soSoBHXH } from './sharedFields';

/**
 * Compared with the held category in the view and in the form, and also offered as a choice. All
 * three must be the same text, or the employee number would not appear after the choice.
 */
const PUBLIC_EMPLOYEE = 'Viên chức';

/**
 * Marks the academic title and the degree as the highest ones that the person holds.
 */
const highest = `(${translate('hoSoNhanSu:caoNhat')})`;
const titleLabel = `${translate('hoSoNhanSu:hocHam')} ${highest}`;
const degreeLabel = `${translate('hoSoNhanSu:trinhDoDaoTao')} ${highest}`;

/**
 * `value` is what the record holds and `label` is what people read. Gender and category are held
 * as Vietnamese text in any language of the app, so only their labels go through `translate`.
 */
const choices: Record<string, Choice[]> = {
  gender: [
    { label: translate('hoSoNhanSu:male'), value: 'Nam' },
    { label: translate('hoSoNhanSu:female'), value: 'Nữ' },
  ],
  category: [
    { label: translate('hoSoNhanSu:congChuc'), value: 'Công chức' },
    { label: translate('hoSoNhanSu:vienChuc'), value: PUBLIC_EMPLOYEE },
    { label: translate('hoSoNhanSu:nguoiLaoDong'), value: 'Người lao động' },
  ],
  leave: [
    { label: translate('hoSoNhanSu:khongDuocNghiPhep'), value: false },
    { label: translate('hoSoNhanSu:duocNghiPhep'), value: true },
  ],
  budget: [
    { label: 'Tính theo ngân sách', value: true },
    { label: 'Không tính theo ngân sách', value: false },
  ],
  declaration: [
    { label: 'Thuộc diện kê khai', value: true },
    { label: 'Không thuộc diện kê khai', value: false },
  ],
};

/**
 * Compares strictly, so true finds its label but the text 'true' finds none. No match gives
 * undefined, and the row then shows as missing.
 */
const labelOf = (options: Choice[] = [], held: unknown) => options.find(({ value }) => value === held)?.label;

/** Where somebody works. A record can name it by ids alone, among all posts that the person has. */
function mainPost({ donViChinh, donViChinhId, donViViTri, chucVuChinhId, danhSachDonViCanBoViTri: posts }: Profile) {
  // Unit and position are looked up separately: first the name in the record itself, then the post
  // whose id matches. With `donViChinhId` 'u2' and posts for 'u1' and 'u2', the unit is the
  // `donVi.ten` of the second post. If nothing matches, the value is undefined and the row stays
  // without one.
  return {
    unit: donViChinh?.ten ?? posts?.find(({ donViId }) => donViId === donViChinhId)?.donVi?.ten,
    position: donViViTri?.tenChucVu ?? posts?.find(({ chucVuId }) => chucVuId === chucVuChinhId)?.donViViTri?.tenChucVu,
  };
}

/**
 * `followsHistory` makes the view show the chosen version here. As the first of the profile's
 * tabs, this one also wins in `tabWithField` when a field stands in several tabs, as the shared
 * fields do.
 */
export const general = profileTab({
  title: translate('tavlo:General_information'),
  followsHistory: true,

  // Written out instead of derived from the fields, because many values are names or need wording.
  // Nationality, ethnic group and religion are only read here; their fields are in the tab for
  // basic information. The ethnic group `tenDanToc` belongs under the label `tonGiaoId`. An unset
  // `isNganSach` or `isThuocDienKeKhaiHangNam` counts as false and gets the label for false,
  // whereas an unset `tinhNghiPhep` has no default and shows as missing.
  details: (record) => [
    { label: translate('hoSoNhanSu:maCanBo'), value: record.maCanBo },
    { label: translate('hoSoNhanSu:donViQuanLy'), value: mainPost(record).unit },
    { label: translate('hoSoNhanSu:viTriChucDanh'), value: mainPost(record).position },
    { label: translate('hoSoNhanSu:hoDem'), value: record.hoDem },
    { label: translate('hoSoNhanSu:ten'), value: record.ten },
    { label: translate('hoSoNhanSu:tenGoiKhac'), value: record.tenGoiKhac },
    { label: translate('tavlo:Date_of_birth'), value: day(record.ngaySinh) },
    { label: translate('hoSoNhanSu:cccdCMND'), value: record.cccdCMND },
    { label: translate('hoSoNhanSu:ngayCap'), value: day(record.ngayCap) },
    { label: translate('hoSoNhanSu:noiCap'), value: record.noiCap },
    { label: translate('tavlo:Gender'), value: record.gioiTinh },
    { label: translate('hoSoNhanSu:quocTichId'), value: record.tenQuocTich },
    { label: translate('hoSoNhanSu:tonGiaoId'), value: record.tenDanToc },
    { label: translate('hoSoNhanSu:maTonGiao'), value: record.tenTonGiao },
    { label: titleLabel, value: record.hocHam },
    { label: degreeLabel, value: record.trinhDoDaoTao },
    { label: translate('hoSoNhanSu:nganhDaoTao'), value: record.nganh },
    { label: translate('hoSoNhanSu:emailCanBo'), value: record.emailCanBo },
    { label: translate('hoSoNhanSu:email'), value: record.email },
    { label: translate('tavlo:Phone_number'), value: record.sdtCaNhan },
    { label: translate('hoSoNhanSu:trangThai'), value: record.trangThai },
    { label: translate('hoSoNhanSu:loaiCanBoGiangVien'), value: record.loaiCanBoGiangVien },
    { label: translate('hoSoNhanSu:nghiPhepTheoLuatLaoDong'), value: labelOf(choices.leave, record.tinhNghiPhep) },
    record.loaiCanBoGiangVien === PUBLIC_EMPLOYEE && {
      label: translate('hoSoNhanSu:soHieuVienChuc'),
      value: record.soHieuVienChuc,
    },
    { label: translate('hoSoNhanSu:ngayTuyenDung'), value: day(record.ngayTuyenDung) },
    { label: translate('hoSoNhanSu:soSoBHXH'), value: record.soSoBHXH },
    { label: translate('hoSoNhanSu:isNganSach'), value: labelOf(choices.budget, record.isNganSach ?? false) },
    {
      label: translate('hoSoNhanSu:isThuocDienKeKhaiHangNam'),
      value: labelOf(choices.declaration, record.isThuocDienKeKhaiHangNam ?? false),
    },
  ],

  // Works from the current form values, not from the stored record, so the list changes while
  // somebody edits: choosing 'Viên chức' as the category adds the field for the employee number,
  // and another choice takes it out again.
  fields: ({ values }) => {
    // The form also holds the record's values that have no field.
    const record = values as Profile;
    // Keeps the order of the rows in `details`, apart from the three catalogue names that are
    // edited elsewhere. `ngayTuyenDung` and `soSoBHXH` are shared definitions that other tabs use
    // too; since one form holds all tabs, a change to them applies in each of those places.
    return [
      { as: 'shown', label: translate('hoSoNhanSu:maCanBo'), value: record.maCanBo },
      { as: 'shown', label: translate('hoSoNhanSu:donViQuanLy'), value: mainPost(record).unit },
      { as: 'shown', label: translate('hoSoNhanSu:viTriChucDanh'), value: mainPost(record).position },
      { as: 'text', name: 'hoDem', label: translate('hoSoNhanSu:hoDem'), required: true },
      { as: 'text', name: 'ten', label: translate('hoSoNhanSu:ten'), required: true },
      { as: 'text', name: 'tenGoiKhac', label: translate('hoSoNhanSu:tenGoiKhac') },
      { as: 'date', name: 'ngaySinh', label: translate('tavlo:Date_of_birth') },
      // Foreigners have a passport, whose number begins with letters.
      { as: 'text', name: 'cccdCMND', label: translate('hoSoNhanSu:cccdCMND'), required: true },
      { as: 'date', name: 'ngayCap', label: translate('hoSoNhanSu:ngayCap') },
      { as: 'text', name: 'noiCap', label: translate('hoSoNhanSu:noiCap') },
      { as: 'select', name: 'gioiTinh', label: translate('tavlo:Gender'), options: choices.gender, required: true },
      { as: 'shown', label: titleLabel, value: record.hocHam },
      { as: 'shown', label: degreeLabel, value: record.trinhDoDaoTao },
      { as: 'shown', label: translate('hoSoNhanSu:nganhDaoTao'), value: record.nganh },
      { as: 'shown', label: translate('hoSoNhanSu:emailCanBo'), value: record.emailCanBo },
      {
        as: 'text',
        name: 'email',
        label: translate('hoSoNhanSu:email'),
        keyboardType: 'email-address',
        required: true,
      },
      { as: 'text', name: 'sdtCaNhan', label: translate('tavlo:Phone_number'), keyboardType: 'phone-pad' },
      { as: 'text', name: 'trangThai', label: translate('hoSoNhanSu:trangThai') },
      {
        as: 'select',
        name: 'loaiCanBoGiangVien',
        label: translate('hoSoNhanSu:loaiCanBoGiangVien'),
        options: choices.category,
      },
      {
        as: 'select',
        name: 'tinhNghiPhep',
        label: translate('hoSoNhanSu:nghiPhepTheoLuatLaoDong'),
        options: choices.leave,
      },
      record.loaiCanBoGiangVien === PUBLIC_EMPLOYEE && {
        as: 'text',
        name: 'soHieuVienChuc',
        label: translate('hoSoNhanSu:soHieuVienChuc'),
      },
      ngayTuyenDung,
      soSoBHXH,
      {
        as: 'select',
        name: 'isNganSach',
        label: translate('hoSoNhanSu:isNganSach'),
        options: choices.budget,
        required: true,
      },
      {
        as: 'select',
        name: 'isThuocDienKeKhaiHangNam',
        label: translate('hoSoNhanSu:isThuocDienKeKhaiHangNam'),
        options: choices.declaration,
      },
    ];
  },
  // The employee number is kept while its field is hidden, as it is for other categories of staff.
  also: ({ values }) => ({ soHieuVienChuc: values.soHieuVienChuc || null }),
});
