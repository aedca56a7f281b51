/*
 * Answers requests about a student's personal record, both from the student and from a parent
 * asking about their children. A collection supplies the record, filled at first with generated
 * and fixed fields. Reads go through studentOf, which adds the photo address and the joined home
 * address to a copy, so neither is written back into the record.
 */
import { collection } from '../collections';
import { digits } from '../data/chance';
import { cohortCode } from '../data/groups';
import { isNewcomer, known, type Person } from '../data/people';
import { programme } from '../data/programmes';
import { changePhoto, photoOf, studentRecord } from '../data/records';
import { inDays } from '../dates';
import type { Call, Fields, Routes } from '../routes';

/**
 * The callback must not run while the module is still loading, since address and studiesOf are
 * constants set further down.
 */
const student = collection<Fields>((owner) => ({
  ...studentRecord(owner),
  ...studiesOf(owner),
  danToc: 'Kinh',
  trangThaiHoc: 'Đang học',
  queQuan: 'Huyện Nam Đàn, Tỉnh Nghệ An',
  cccd: `0${digits(`${owner.username} card`, 11)}`,
  ngayCapCccd: '2021-04-12T00:00:00.000Z',
  noiCapCccd: 'Cục Cảnh sát quản lý hành chính về trật tự xã hội',
  ...(!isNewcomer(owner) && address),
  tinhTpThuongTru: 'Thành phố Hà Nội',
  needUpdateFaceReg: owner.hasNoPhoto ?? false,
}));

/** Newcomers have told only the province so far. */
const address = {
  soNhaTenDuongThuongTru: 'Số 12, ngõ 34 đường Láng',
  xaPhuongThuongTru: 'Phường Láng Thượng',
  quanHuyenThuongTru: 'Quận Đống Đa',
};

/**
 * For a person without study this gives undefined, and spreading that adds no fields.
 */
const studiesOf = ({ study }: Person) =>
  study && {
    nganh: { ten: programme(study.group.programme).name },
    khoaSinhVien: { ten: cohortCode(study.group).slice(0, 3) },
  };

function studentOf(call: Call) {
  const record = student.of(call);
  const { soNhaTenDuongThuongTru, xaPhuongThuongTru, quanHuyenThuongTru, tinhTpThuongTru } = record;
  // Missing parts are dropped before joining: a newcomer's starting record gives just "Thành phố
  // Hà Nội", while for others the street, ward and district come before it.
  return {
    ...record,
    anhDaiDienUrl: photoOf(call.owner, call.origin),
    hoKhauThuongTru: [soNhaTenDuongThuongTru, xaPhuongThuongTru, quanHuyenThuongTru, tinhTpThuongTru]
      .filter(Boolean)
      .join(', '),
  };
}

export const routes: Routes = {
  'GET /qldt/sinh-vien/me': studentOf,
  'PUT /qldt/sinh-vien/me': (call) => {
    const { anhDaiDienUrl } = call.body as { anhDaiDienUrl: string };
    // The photo changes first, so that the answer is built afterwards; the body's other fields are
    // ignored.
    changePhoto(call.owner, anhDaiDienUrl);
    return studentOf(call);
  },
  'PUT /qldt/sinh-vien/me/face-reg': (call) => Object.assign(student.of(call), call.body, { needUpdateFaceReg: false }),
  'GET /qldt/dot-cap-nhat-ho-so/many': () => [
    { _id: 'last-update-period', kichHoat: true, thoiGianBatDau: inDays(-200), thoiGianKetThuc: inDays(-170) },
    { _id: 'update-period', kichHoat: true, thoiGianBatDau: inDays(-10), thoiGianKetThuc: inDays(20) },
  ],
  'GET /qldt/phu-huynh-sinh-vien/my/all': (call) =>
    (call.person.children ?? []).map((username) => studentOf({ ...call, owner: known(username) })),
};
