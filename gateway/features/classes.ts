import type { ClassLecturer, ClassMember, CreditClass } from '@/network/records/classes';
import type { OlderClass, OlderCourse } from '@/network/records/lookups';
import { bonusOf, hasAccount } from '../data/bonusPoints';
import { classWith, type HeldClass, partsFor, studiedBy, taughtBy } from '../data/classes';
import { gradeOf } from '../data/grades';
import { lecturersOf } from '../data/lecturers';
import { fullName, type Person } from '../data/people';
import { codeOf, contactOf, creditClass, listedSession, majorOf, member } from '../data/records';
import { lessonsFor } from '../data/timetable';
import { pageOf } from '../query';
import type { Call, Routes } from '../routes';

/** Past classes know neither a code beside their name nor credits, and have a syllabus of their own. */
function classRecord(held: HeldClass): CreditClass {
  const { maLop, stc, hocPhan, ...record } = creditClass(held);
  return held.ago ? { ...record, hocPhan: { ...hocPhan, deCuongHienTaiId: '' } } : { ...record, maLop, stc, hocPhan };
}

/** A student with absences and points. The lists of practice groups have the student's fields on the row itself. */
function rosterRow(held: HeldClass, student: Person, origin: string): ClassMember {
  const { sinhVien, sinhVienSsoId, ...counts } = member(student, origin, held);
  return {
    ...counts,
    ...(held.group ? sinhVien : { sinhVien }),
    ...(hasAccount(student) && { sinhVienSsoId }),
    diemCongTong: bonusOf(held.id, student.ssoId),
  };
}

/** A class with its sessions and its students. */
const roster = ({ params, owner, origin }: Call): CreditClass | undefined => {
  const held = classWith(params.id);
  return (
    held && {
      ...classRecord(held),
      thoiKhoaBieuList: lessonsFor(owner, [held]).map((lesson) => listedSession(lesson, origin)),
      sinhVienList: held.students.map((one) => rosterRow(held, one, origin)),
    }
  );
};

export const routes: Routes = {
  'GET /qldt/lop-hoc-phan/sinh-vien/page': (call) =>
    pageOf(
      studiedBy(call.owner)
        .flatMap((held) => partsFor(call.owner, held))
        .map((held) => ({
          ...classRecord(held),
          maKhoaNganh: majorOf(held, call.owner),
          diem: { diemChu: gradeOf(held, call.owner).letter },
        })),
      call,
    ),
  'GET /qldt/lop-hoc-phan/nhan-su/page': (call) =>
    pageOf(
      taughtBy(call.owner)
        .flatMap((held) => partsFor(call.owner, held))
        .map(classRecord),
      call,
    ),
  // Lecturers get the students of past classes at their own address only.
  'GET /qldt/lop-hoc-phan/:id/sinh-vien': (call) => {
    const held = classWith(call.params.id);
    return held?.ago && !held.students.includes(call.owner) ? classRecord(held) : roster(call);
  },
  'GET /qldt/lop-hoc-phan/:id/nhan-su': roster,
  'GET /qldt/lop-hp-ns/many': ({ query, origin }) => {
    const { lopHocPhanId } = (query.condition ?? {}) as { lopHocPhanId?: string };
    const held = classWith(lopHocPhanId);
    // Who helps is named in the own record only, and gives no number.
    return (held ? lecturersOf(held) : []).map((lecturer, i): ClassLecturer => ({
      nhanSuSsoId: lecturer.ssoId,
      ...(!i && { tenNhanSu: fullName(lecturer), maNhanSu: codeOf(lecturer) }),
      nhanSu: { ...contactOf(lecturer, origin), ...(i && { sdtCaNhan: undefined }) },
    }));
  },

  // As the older services tell them.
  'GET /odoo-lop-tin-chi/sinh-vien/all': ({ owner }) =>
    studiedBy(owner, 0).map(({ code, course }): OlderClass => ({ ten_hoc_phan: course.name, ma_lop: code })),
  'GET /odoo-slide-channel/sinh-vien/all': ({ owner }) =>
    studiedBy(owner).map(({ course }): OlderCourse => ({ ten_hoc_phan: course.name, ma_hoc_phan_moi: course.code })),
};
