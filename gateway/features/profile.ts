import type { PersonnelRecord } from '@/core/store/types';
import { collection } from '../collections';
import { inDays } from '../dates';
import { fullName, type Person, personNamed } from '../people';
import { picture } from '../pictures';
import type { Call, Fields, Routes } from '../routes';

const birthdays: Record<string, string> = { sv001: '2004-05-06', sv002: '2006-11-20', gv001: '1985-03-08' };
const birthday = ({ username }: Person) => `${birthdays[username] ?? '1990-01-15'}T00:00:00.000Z`;

const student = collection<Fields>((owner) => ({
  _id: `student-${owner.username}`,
  ssoId: owner.ssoId,
  ma: owner.username.toUpperCase(),
  ten: fullName(owner),
  gioiTinh: owner.male ? 'Nam' : 'Nữ',
  ngaySinh: birthday(owner),
  email: `${owner.username}@vuxa.example`,
  soDienThoai: '0987 654 321',
  cccdCMND: '001204001234',
  soNhaTenDuongThuongTru: 'Số 12, ngõ 34 đường Láng',
  xaPhuongThuongTru: 'Phường Láng Thượng',
  quanHuyenThuongTru: 'Quận Đống Đa',
  tinhTpThuongTru: 'Thành phố Hà Nội',
  lopHanhChinhList: [{ _id: 'admin-class-1', ten: owner.username === 'sv002' ? 'D25CQCN02-B' : 'D22CQCN01-B' }],
  needUpdateFaceReg: owner.username === 'sv002',
}));

const staff = collection<PersonnelRecord>((owner) => ({
  _id: `staff-${owner.username}`,
  ssoId: owner.ssoId,
  maCanBo: owner.username.toUpperCase(),
  hoTen: fullName(owner),
  hoDem: owner.familyName,
  ten: owner.givenName,
  gioiTinh: owner.male ? 'Nam' : 'Nữ',
  ngaySinh: birthday(owner),
  email: `${owner.username}@vuxa.example`,
  sdtCaNhan: '0912 345 678',
  cccdCMND: '001185004321',
  donViChinh: { ten: 'Khoa Công nghệ thông tin', maDonVi: 'CNTT' },
  donViViTri: { tenChucVu: owner.username === 'gv001' ? 'Trưởng bộ môn' : 'Chuyên viên' },
  hocVi: 'Tiến sĩ',
}));

/** Pictures of the gateway's own, until the person uploads one. */
const withPhoto = (record: Fields, field: string, { owner, origin }: Call) => ({
  [field]: picture(origin, owner.male ? 'man' : 'woman', owner.username),
  ...record,
});

const studentOf = (call: Call) => withPhoto(student.of(call), 'anhDaiDienUrl', call);

export const routes: Routes = {
  'GET /qldt/sinh-vien/me': studentOf,
  'PUT /qldt/sinh-vien/me': (call) => Object.assign(student.of(call), call.body),
  'PUT /qldt/sinh-vien/me/face-reg': (call) => Object.assign(student.of(call), call.body, { needUpdateFaceReg: false }),
  'GET /qldt/dot-cap-nhat-ho-so/many': () => [
    { _id: 'update-period', kichHoat: true, thoiGianBatDau: inDays(-10), thoiGianKetThuc: inDays(20) },
  ],
  'GET /tcns/thong-tin-nhan-su/me': (call) => withPhoto(staff.of(call), 'urlAnhDaiDien', call),

  'GET /qldt/phu-huynh-sinh-vien/my/all': (call) =>
    (call.person.children ?? []).map((username) => studentOf({ ...call, owner: personNamed(username) as Person })),
};
