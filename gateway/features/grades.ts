/*
 * Answers grade requests with data derived on the spot from the classes a person has taken. The
 * handlers start from studiedBy for the caller's own list or from classWith for a single class,
 * and gradeRecord and gradeOf turn a class and a person into marks. What follows is a mapping onto
 * the field names the app reads, then selected or pageOf applies the query.
 */
import type { CalculatorCourse, GradeInquiry, SemesterGrade, StudentGrade } from '@/network/records/results';
import { chance } from '../data/chance';
import { classWith, studiedBy } from '../data/classes';
import { gradeOf } from '../data/grades';
import { fullName } from '../data/people';
import { codeOf, courseRecord, gradeRecord, majorOf, photoOf } from '../data/records';
import { semester } from '../data/semesters';
import { pageOf, selected } from '../query';
import type { Routes } from '../routes';

/**
 * Semesters are counted backwards, so ago > 0 leaves out the running one. In the grade list
 * gradeRecord is spread last, and its fields win over those written before it. An inquiry from the
 * last semester (ago 1) has daDuyet undefined, one from ago 2 or earlier has true.
 */
export const routes: Routes = {
  'GET /qldt/diem-hp-sv-hk/sinh-vien/me': ({ owner, query }) =>
    selected(
      studiedBy(owner)
        .filter(({ ago }) => ago > 0)
        .map((held): SemesterGrade & { maKhoaNganh?: string } => ({
          _id: `grade-${held.code}`,
          hocKy: { ma: semester(held.ago).code, ten: semester(held.ago).name },
          hocPhan: courseRecord(held.course),
          maKhoaNganh: majorOf(held, owner),
          ...gradeRecord(held, owner),
        })),
      query,
    ),
  'GET /qldt/lop-hoc-phan/sinh-vien/diem-so-lop-hoc-phan/:id': ({ owner, params }) => {
    // An id that matches no class falls through as undefined instead of reaching gradeRecord.
    const held = classWith(params.id);
    return held && { diemHpSvHk: gradeRecord(held, owner) };
  },
  'GET /qldt/lop-hp-sv/:id/sinh-vien/tong-hop/many': ({ params, origin }) => {
    const held = classWith(params.id);
    return held?.students.map((student): StudentGrade => ({
      sinhVien: { ten: fullName(student), ma: codeOf(student), anhDaiDienUrl: photoOf(student, origin) },
      diemHpSvHk: gradeRecord(held, student),
    }));
  },
  /** Students ask about some of their grades; the older questions have been answered. */
  'GET /thac-mac-diem/me/pageable': (call) =>
    pageOf(
      studiedBy(call.owner)
        .filter(({ ago, code }) => ago > 0 && chance(`${code} ${call.owner.username} inquiry`) < 0.3)
        .map(({ ago, code, course }): GradeInquiry & { kyHocId: string; hocPhanId: string } => ({
          _id: `inquiry-${code}`,
          kyHocId: semester(ago).code,
          hocPhanId: course.code,
          tenHocPhan: course.name,
          maKyHoc: semester(ago).code,
          daDuyet: ago > 1 || undefined,
        })),
      call,
    ),
  /** For the calculator: what counts for the main major now, and what is still to come without a mark. */
  'GET /qldt/diem-hoc-phan/sinh-vien': ({ owner }) => ({
    dsDiem: studiedBy(owner)
      .filter(({ programme }) => programme === owner.study?.group.programme)
      .map((held): CalculatorCourse => {
        // There is no filter on ago here, so running courses are in the list too.
        const { total, points } = gradeOf(held, owner);
        return { ten: held.course.name, soTinChi: held.course.credits, diemTongKet: total, diemThang4: points };
      }),
  }),
};
