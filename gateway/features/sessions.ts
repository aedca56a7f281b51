/*
 * Handles the lessons of a class: their timetable, the roll call, requests for make-up lessons and
 * the lesson's content. Routes with a code or id in the path look up the class or lesson first,
 * and an unknown one ends in undefined with nothing changed. Attendance is read through stateOf
 * and altered through mark and close, so these routes hold no state of their own.
 */
import type { AttendanceEntry, LessonContent, MakeUpRequest } from '@/network/records/classes';
import { close, mark, stateOf } from '../data/attendance';
import { classWith } from '../data/classes';
import { prepare } from '../data/lessonContents';
import { askForMakeUp, makeUpsOf } from '../data/makeUps';
import { fullName } from '../data/people';
import { codeOf, listedSession, session } from '../data/records';
import { lessonsFor, lessonWith } from '../data/timetable';
import { pageOf } from '../query';
import { refuse, type Routes } from '../routes';

export const routes: Routes = {
  'GET /qldt/lop-hoc-phan/:code/sinh-vien/thoi-khoa-bieu': ({ owner, params, origin }) => {
    const held = classWith(params.code);
    // The owner is handed on to listedSession here, whereas the staff list below leaves it out.
    return held && lessonsFor(owner, [held]).map((lesson) => listedSession(lesson, origin, owner));
  },
  'GET /qldt/lop-hoc-phan/:code/nhan-su/thoi-khoa-bieu': ({ owner, params, origin }) => {
    const held = classWith(params.code);
    return held && lessonsFor(owner, [held]).map((lesson) => listedSession(lesson, origin));
  },

  'GET /qldt/thoi-khoa-bieu/:id/diem-danh/nguoi-hoc/many': ({ params }) => {
    const lesson = lessonWith(params.id);
    // maUser is filled by codeOf, and the marking route finds the student by that same code, so
    // the two must agree.
    return lesson?.held.students.map((student): AttendanceEntry => ({
      hoTenUser: fullName(student),
      idUser: student.ssoId,
      maUser: codeOf(student),
      trangThai: stateOf(lesson, student),
    }));
  },
  'POST /qldt/thoi-khoa-bieu/:id/diem-danh/nguoi-day': ({ params, body }) => {
    const lesson = lessonWith(params.id);
    const { maUser, trangThai } = body as AttendanceEntry;
    if (!lesson) return undefined;
    // Searching only this class's students keeps a code from elsewhere from being marked in the
    // lesson.
    const student = lesson.held.students.find((one) => codeOf(one) === maUser);
    if (!student) return refuse('Sinh viên không thuộc lớp này');
    mark(lesson, student, trangThai);
    return {};
  },
  'POST /qldt/thoi-khoa-bieu/:id/diem-danh/co-mat/all': ({ params }) => {
    const lesson = lessonWith(params.id);
    // Only students still at CHUA_DIEM_DANH are picked, so a mark given one by one survives this
    // bulk step.
    const unmarked = lesson?.held.students.filter((student) => stateOf(lesson, student) === 'CHUA_DIEM_DANH');
    for (const student of unmarked ?? []) if (lesson) mark(lesson, student, 'CO_MAT');
    return lesson && {};
  },
  'POST /qldt/thoi-khoa-bieu/:id/diem-danh/ket-thuc': ({ params }) => {
    const lesson = lessonWith(params.id);
    if (lesson) close(lesson);
    return lesson && {};
  },

  'POST /qldt/thoi-khoa-bieu/doi-lich-hoc/dang-ky/nhan-vien': ({ owner, body }) =>
    askForMakeUp(owner, body as MakeUpRequest),
  'GET /qldt/thoi-khoa-bieu/doi-lich-hoc/nhan-vien/page': (call) => pageOf(makeUpsOf(call.owner), call),
  'PUT /qldt/thoi-khoa-bieu/:id': ({ params, body, origin }) => {
    const lesson = lessonWith(params.id);
    // The content is stored before the session is built for the answer.
    if (lesson) prepare(lesson, body as LessonContent);
    return lesson && session(lesson, origin);
  },
};
