import type { ClassLecturer, CreditClass } from '@/network/records/classes';
import type { OlderClass, OlderCourse } from '@/network/records/lookups';
import { bonusOf } from '../data/bonusPoints';
import { classWith, partsFor, studiedBy, taughtBy } from '../data/classes';
import { gradeOf } from '../data/grades';
import { lecturersOf } from '../data/lecturers';
import { fullName } from '../data/people';
import { codeOf, contactOf, creditClass, majorOf, member, session } from '../data/records';
import { lessonsFor } from '../data/timetable';
import { pageOf } from '../query';
import type { Call, Routes } from '../routes';

/** A class with its sessions and its students. */
const roster = ({ params, owner, origin }: Call): CreditClass | undefined => {
  const held = classWith(params.id);
  return (
    held && {
      ...creditClass(held),
      thoiKhoaBieuList: lessonsFor(owner, [held]).map((lesson) => session(lesson, origin)),
      sinhVienList: held.students.map((one) => ({
        ...member(one, origin, held),
        diemCongTong: bonusOf(held.id, one.ssoId),
      })),
    }
  );
};

export const routes: Routes = {
  'GET /qldt/lop-hoc-phan/sinh-vien/page': (call) =>
    pageOf(
      studiedBy(call.owner)
        .flatMap((held) => partsFor(call.owner, held))
        .map((held) => ({
          ...creditClass(held),
          maKhoaNganh: majorOf(held, call.owner),
          diem: { diemChu: gradeOf(held, call.owner).letter },
        })),
      call,
    ),
  'GET /qldt/lop-hoc-phan/nhan-su/page': (call) =>
    pageOf(
      taughtBy(call.owner)
        .flatMap((held) => partsFor(call.owner, held))
        .map(creditClass),
      call,
    ),
  'GET /qldt/lop-hoc-phan/:id/sinh-vien': roster,
  'GET /qldt/lop-hoc-phan/:id/nhan-su': roster,
  'GET /qldt/lop-hp-ns/many': ({ query, origin }) => {
    const { lopHocPhanId } = (query.condition ?? {}) as { lopHocPhanId?: string };
    const held = classWith(lopHocPhanId);
    return (held ? lecturersOf(held) : []).map((lecturer): ClassLecturer => ({
      nhanSuSsoId: lecturer.ssoId,
      tenNhanSu: fullName(lecturer),
      maNhanSu: codeOf(lecturer),
      nhanSu: contactOf(lecturer, origin),
    }));
  },

  // As the older services tell them.
  'GET /odoo-lop-tin-chi/sinh-vien/all': ({ owner }) =>
    studiedBy(owner, 0).map(({ code, course }): OlderClass => ({ ten_hoc_phan: course.name, ma_lop: code })),
  'GET /odoo-slide-channel/sinh-vien/all': ({ owner }) =>
    studiedBy(owner).map(({ course }): OlderCourse => ({ ten_hoc_phan: course.name, ma_hoc_phan_moi: course.code })),
};
