import type { PositionFlags, Room, WeeklyScheduleEntry } from '@/network/records/weeklySchedule';
import { collection } from '../collections';
import { isLeading, staffOf } from '../data/people';
import { staffRecord, unitRecord } from '../data/records';
import { rooms } from '../data/timetable';
import { unitCodes } from '../data/units';
import { inDays } from '../dates';
import { selected, within } from '../query';
import type { Routes } from '../routes';
import { drop } from '../rows';

const duties = collection<(WeeklyScheduleEntry & { _id: string })[]>(() => [
  {
    _id: 'duty-meeting',
    noiDungCongViec: 'Họp giao ban khoa Công nghệ thông tin',
    loaiDoiTuong: 'Lịch đơn vị',
    diaDiem: { soPhong: '501', value: 'Nhà A1' },
    thoiGianBatDau: inDays(1, 8),
    thoiGianKetThuc: inDays(1, 9, 30),
  },
]);

export const routes: Routes = {
  'GET /tavlo/lich-tuan/me/fromDate/:from/toDate/:to': (call) => within(duties.of(call), call),
  'DELETE /tavlo/lich-tuan-nhap//:id/v2': (call) => drop(duties.of(call), call),
  /** What the signed-in person leads decides who may enter what. */
  'GET /tcns/thong-tin-nhan-su/lich-tuan/chuc-vu': ({ owner }): PositionFlags => ({
    isBanGiamDoc: false,
    isTruongPhongPhoPhong: isLeading(owner),
  }),
  'GET /tcns/don-vi-can-bo-vi-tri/lich-tuan/truong-pho-don-vi': ({ query }) => {
    const { donViChinhId } = (query.condition ?? {}) as { donViChinhId?: string };
    const asked = unitCodes.filter((code) => unitRecord(code)._id === donViChinhId);
    return asked.flatMap(staffOf).filter(isLeading).map(staffRecord);
  },
  'GET /qldt/phong/many': ({ query }) =>
    selected(
      rooms.map(({ name }): Room & { trangThai: string } => ({
        _id: `phong-${name}`,
        ma: name,
        ten: name,
        trangThai: 'Hoạt động',
      })),
      query,
    ),
};
