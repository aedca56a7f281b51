/*
 * Gives the exams of the classes a person studies or teaches, either between two dates or by
 * semester. Place and time come from `examOf` throughout, so all three lists agree on them.
 * Students also get their own exam conditions, where lecturers get the number of students and who
 * invigilates.
 */
import type { ExamScheduleEntry, ExamSession } from '@/network/records/calendar';
import { type HeldClass, studiedBy, taughtBy } from '../data/classes';
import { examConditions } from '../data/exams';
import { fullName } from '../data/people';
import { semester } from '../data/semesters';
import { examOf } from '../data/timetable';
import { dateText, inDays } from '../dates';
import { within } from '../query';
import type { Routes } from '../routes';

/**
 * An exam takes an hour and a half: one that starts at 8 ends at 9:30.
 */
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

/**
 * The list by semester is sorted in a copy, which leaves the array from `studiedBy` as it was.
 * Only the day is compared, so exams on the same day keep the order they had.
 */
export const routes: Routes = {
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
  'GET /khao-thi/lich-thi/me/hoc-ky/:semester': ({ owner, params }) =>
    studiedBy(owner)
      .filter(({ ago }) => semester(ago).code === params.semester)
      .toSorted((a, b) => examOf(a).day - examOf(b).day)
      .map((held): ExamScheduleEntry => {
        const { id, day, hour, room } = examOf(held);
        return {
          _id: id,
          tenHocPhan: held.course.name,
          maHocPhan: held.course.code,
          ngayThi: dateText(day),
          gioThi: `${String(hour).padStart(2, '0')}:00`,
          phong: room,
          soLuong: held.students.length,
          ...examConditions(held, owner),
        };
      }),
};
