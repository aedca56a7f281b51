import { collection } from '../collections';
import { known } from '../data/people';
import { photoOf, studentRecord } from '../data/records';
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

/** With a picture of the gateway's own, until the person uploads one. */
const studentOf = (call: Call) => ({ anhDaiDienUrl: photoOf(call.owner, call.origin), ...student.of(call) });

export const routes: Routes = {
  'GET /qldt/sinh-vien/me': studentOf,
  'PUT /qldt/sinh-vien/me': (call) => Object.assign(student.of(call), call.body),
  'PUT /qldt/sinh-vien/me/face-reg': (call) => Object.assign(student.of(call), call.body, { needUpdateFaceReg: false }),
  'GET /qldt/dot-cap-nhat-ho-so/many': () => [
    { _id: 'update-period', kichHoat: true, thoiGianBatDau: inDays(-10), thoiGianKetThuc: inDays(20) },
  ],
  'GET /qldt/phu-huynh-sinh-vien/my/all': (call) =>
    (call.person.children ?? []).map((username) => studentOf({ ...call, owner: known(username) })),
};
