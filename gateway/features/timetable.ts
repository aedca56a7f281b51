import type { CalendarEvent, ExamSession } from '@/network/records/calendar';
import type { Period } from '@/network/records/common';
import type { WeeklyScheduleEntry } from '@/network/records/weeklySchedule';
import { collection } from '../collections';
import { type HeldClass, studiedBy, taughtBy } from '../data/classes';
import { examConditions } from '../data/exams';
import { fullName } from '../data/people';
import { session } from '../data/records';
import { examOf, lessonsOf } from '../data/timetable';
import { inDays, today } from '../dates';
import type { Call, Routes } from '../routes';
import { add, change, drop } from '../rows';

/** The entries that touch the range of the path. */
const within = <Entry extends Period>(entries: Entry[], { params: { from = '', to = '' } }: Call) =>
  entries.filter(({ thoiGianBatDau = '', thoiGianKetThuc = '' }) => thoiGianKetThuc >= from && thoiGianBatDau <= to);

const examSession = (held: HeldClass): ExamSession => {
  const { id, day, hour, room } = examOf(held);
  return {
    _id: id,
    thoiGianBatDau: inDays(day, hour),
    thoiGianKetThuc: inDays(day, hour + 1, 30),
    danhSachHocPhan: [{ ten: held.course.name }],
    phong: { ten: room },
  };
};

/** Today's, until it has come. */
const nextEvening = () => (new Date().toISOString() < today(18) ? 0 : 1);

const ownEvents: Record<string, string> = {
  sv002: 'Tập văn nghệ khoa',
  gv001: 'Góp ý đồ án tốt nghiệp',
  cb001: 'Chuẩn bị hồ sơ đấu thầu',
};

const events = collection<CalendarEvent[]>(({ username }) => [
  {
    _id: 'event-job-fair',
    loaiSuKien: 'Chung',
    tenSuKien: 'Ngày hội việc làm VUXA',
    diaDiem: 'Sân trung tâm',
    thoiGianBatDau: inDays(2, 8),
    thoiGianKetThuc: inDays(2, 16, 30),
  },
  {
    _id: `event-own-${username}`,
    loaiSuKien: 'Cá nhân',
    tenSuKien: ownEvents[username] ?? 'Họp nhóm bài tập lớn',
    diaDiem: 'Thư viện, tầng 2',
    ghiChu: 'Mang theo máy tính',
    thoiGianBatDau: inDays(nextEvening(), 19),
    thoiGianKetThuc: inDays(nextEvening(), 20, 30),
  },
]);

const duties = collection<WeeklyScheduleEntry[]>(() => [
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
  'GET /qldt/thoi-khoa-bieu/sv/from/:from/to/:to': (call) => {
    const { owner, origin } = call;
    const lessons = studiedBy(owner).flatMap(lessonsOf);
    return within(
      lessons.map((lesson) => session(lesson, origin, owner)),
      call,
    );
  },
  'GET /qldt/thoi-khoa-bieu/nv/from/:from/to/:to': (call) =>
    within(
      taughtBy(call.owner)
        .flatMap(lessonsOf)
        .map((lesson) => session(lesson, call.origin)),
      call,
    ),
  'GET /khao-thi/lich-thi/lich-thi/sv/from/:from/to/:to': (call) =>
    within(
      studiedBy(call.owner).map((held) => ({ ...examSession(held), ...examConditions(held, call.owner) })),
      call,
    ),
  'GET /khao-thi/lich-thi/lich-thi/gv/from/:from/to/:to': (call) =>
    within(
      taughtBy(call.owner).map((held) => ({
        ...examSession(held),
        soLuongSinhVien: held.students.length,
        danhSachGiamThi: [{ ten: fullName(held.lecturer) }],
      })),
      call,
    ),
  'GET /tavlo/su-kien/user/from/:from/to/:to': (call) => within(events.of(call), call),
  'GET /tavlo/lich-tuan/me/fromDate/:from/toDate/:to': (call) => within(duties.of(call), call),

  'POST /tavlo/su-kien/me': (call) => add(events.of(call), call),
  'PUT /tavlo/su-kien/me/:id': (call) => change(events.of(call), call),
  'DELETE /tavlo/su-kien/me/:id': (call) => drop(events.of(call), call),
};
