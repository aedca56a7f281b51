import type { Room, WeeklyScheduleEntry } from '@/network/records/weeklySchedule';
import { collection } from '../collections';
import { rooms } from '../data/timetable';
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
