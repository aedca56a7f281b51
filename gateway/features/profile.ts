import type { PersonnelRecord } from '@/core/store/types';
import { collection } from '../collections';
import { known } from '../data/people';
import { photoOf, staffRecord, studentRecord } from '../data/records';
import { inDays } from '../dates';
import type { Call, Fields, Routes } from '../routes';

const student = collection<Fields>((owner) => ({
  ...studentRecord(owner),
  cccdCMND: '001204001234',
  soNhaTenDuongThuongTru: 'Số 12, ngõ 34 đường Láng',
  xaPhuongThuongTru: 'Phường Láng Thượng',
  quanHuyenThuongTru: 'Quận Đống Đa',
  tinhTpThuongTru: 'Thành phố Hà Nội',
  needUpdateFaceReg: owner.username === 'sv002',
}));

const staff = collection((owner): PersonnelRecord => ({ ...staffRecord(owner), cccdCMND: '001185004321' }));

/** Pictures of the gateway's own, until the person uploads one. */
const withPhoto = (record: Fields, field: string, { owner, origin }: Call) => ({
  [field]: photoOf(owner, origin),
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
    (call.person.children ?? []).map((username) => studentOf({ ...call, owner: known(username) })),
};
