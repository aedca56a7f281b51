import type { CalendarEvent } from '@/network/records/calendar';
import { collection } from '../collections';
import { isNewcomer } from '../data/people';
import { inDays, now, today } from '../dates';
import { within } from '../query';
import type { Routes } from '../routes';
import { add, change, drop } from '../rows';

/** Today's, until it has come. */
const nextEvening = () => (now() < today(18) ? 0 : 1);

const ownEvents: Record<string, string> = {
  sv002: 'Tập văn nghệ khoa',
  gv001: 'Góp ý đồ án tốt nghiệp',
  cb001: 'Chuẩn bị hồ sơ đấu thầu',
};

const events = collection<CalendarEvent[]>((owner) =>
  isNewcomer(owner)
    ? []
    : [
        {
          _id: 'event-job-fair',
          loaiSuKien: 'Chung',
          tenSuKien: 'Ngày hội việc làm VUXA',
          diaDiem: 'Sân trung tâm',
          thoiGianBatDau: inDays(2, 8),
          thoiGianKetThuc: inDays(2, 16, 30),
        },
        {
          _id: `event-own-${owner.username}`,
          loaiSuKien: 'Cá nhân',
          tenSuKien: ownEvents[owner.username] ?? 'Họp nhóm bài tập lớn',
          diaDiem: 'Thư viện, tầng 2',
          ghiChu: 'Mang theo máy tính',
          thoiGianBatDau: inDays(nextEvening(), 19),
          thoiGianKetThuc: inDays(nextEvening(), 20, 30),
        },
      ],
);

export const routes: Routes = {
  'GET /tavlo/su-kien/user/from/:from/to/:to': (call) => within(events.of(call), call),
  'POST /tavlo/su-kien/me': (call) => add(events.of(call), call),
  'PUT /tavlo/su-kien/me/:id': (call) => change(events.of(call), call),
  'DELETE /tavlo/su-kien/me/:id': (call) => drop(events.of(call), call),
};
