import type { PersonnelRecord } from '@/core/store/types';
import type { StudentRecord } from '@/network/records/lookups';
import { fullName, people, type Portal } from '../people';
import { picture } from '../pictures';
import { pageOf } from '../query';
import type { Call, Routes } from '../routes';

const families = ['Nguyễn', 'Trần', 'Lê', 'Phạm', 'Hoàng', 'Phan', 'Vũ', 'Đặng', 'Bùi', 'Đỗ'];
const women = { middle: ['Thị', 'Thị Ngọc', 'Thu'], given: ['Anh', 'Bình', 'Hà', 'Lan', 'Mai', 'Phương', 'Yến'] };
const men = { middle: ['Văn', 'Minh', 'Đức'], given: ['Anh', 'Cường', 'Dũng', 'Hải', 'Long', 'Sơn', 'Tuấn'] };
const units = [
  { ten: 'Khoa Công nghệ thông tin', maDonVi: 'CNTT' },
  { ten: 'Khoa Điện tử viễn thông', maDonVi: 'DTVT' },
  { ten: 'Phòng Quản lý đào tạo và Công tác sinh viên', maDonVi: 'QLDT' },
];

const pick = <One>(list: One[], turn: number) => list[turn % list.length] as One;

/** The accounts of that portal, then as many others as make a few pages. */
const everyone = (portal: Portal, code: string) => [
  ...people
    .filter(({ portals }) => portals.includes(portal))
    .map((person) => ({ ...person, code: person.username.toUpperCase() })),
  ...Array.from({ length: 57 }, (_, i) => {
    const names = i % 2 ? men : women;
    return {
      ssoId: `sso-${code}-${i}`.toLowerCase(),
      familyName: `${pick(families, i * 7)} ${pick(names.middle, i)}`,
      givenName: pick(names.given, i * 3),
      male: i % 2 === 1,
      code: `${code}${String(i + 101)}`,
    };
  }),
];

const staff = everyone('cong-can-bo', 'GV').map((person, i): PersonnelRecord => ({
  _id: `record-${person.ssoId}`,
  ssoId: person.ssoId,
  maCanBo: person.code,
  hoDem: person.familyName,
  ten: person.givenName,
  hoTen: `${person.familyName} ${person.givenName}`,
  gioiTinh: person.male ? 'Nam' : 'Nữ',
  email: `${person.code.toLowerCase()}@vuxa.example`,
  sdtCaNhan: i % 4 ? `0912 345 ${100 + i}` : undefined,
  donViChinh: pick(units, i),
  hocVi: pick(['Tiến sĩ', 'Thạc sĩ'], i),
  danhSachHocHam: i % 9 ? [] : [{ danhHieu: 'Phó Giáo sư' }],
}));

const students = everyone('cong-hoc-vien', 'SV').map((person): StudentRecord => ({
  ssoId: person.ssoId,
  ma: person.code,
  ten: fullName(person as Parameters<typeof fullName>[0]),
  gioiTinh: person.male ? 'Nam' : 'Nữ',
}));

/** Every third has no photo yet. */
const withPhotos =
  <Row extends { ssoId?: string; gioiTinh?: string | null }>(field: string, { origin }: Call) =>
  (row: Row, i: number) =>
    i % 3 ? { ...row, [field]: picture(origin, row.gioiTinh === 'Nam' ? 'man' : 'woman', row.ssoId ?? '') } : row;

export const routes: Routes = {
  'GET /tcns/thong-tin-nhan-su/page': (call) => pageOf(staff.map(withPhotos('urlAnhDaiDien', call)), call),
  'GET /qldt/sinh-vien/page': (call) => pageOf(students.map(withPhotos('anhDaiDienUrl', call)), call),
};
