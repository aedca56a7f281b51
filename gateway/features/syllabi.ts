/*
 * Answers requests for the syllabus of a course: its main record, chapters, lecturers and reading
 * list. The id of a syllabus is computed from its course, so a request's id is first turned back
 * into a course and the answer is built anew from that. The main record is asked for by an id in
 * the path, the lists by one in the query's condition. An unknown id gives undefined for the
 * record and nothing in the lists.
 */
import type { CourseContentItem, CourseSyllabus, SyllabusLecturer, SyllabusMaterial } from '@/network/records/syllabi';
import { allClasses } from '../data/classes';
import { fullName } from '../data/people';
import { assessmentForms, type Course, courses, isPractical, weightsOf } from '../data/programmes';
import { phoneOf, syllabusId } from '../data/records';
import { syllabusOf } from '../data/syllabi';
import { units, usualPosition } from '../data/units';
import { documentAt } from '../documents';
import { pageOf } from '../query';
import type { Call, Routes } from '../routes';

/**
 * Computes the id of one course after another until it fits. Callers must handle undefined, which
 * is what an id without a course gives.
 */
const courseOf = (syllabus = '') => Object.values(courses).find((course) => syllabusId(course) === syllabus);

/** Lists are asked for by one syllabus, whose id stands in the condition. */
function asked({ query }: Call) {
  // deCuongId wins if both are given. The cast checks nothing at run time.
  const { deCuongId, deCuongHpId } = (query.condition ?? {}) as { deCuongId?: string; deCuongHpId?: string };
  return courseOf(deCuongId ?? deCuongHpId);
}

const contentsOf = (course: Course): CourseContentItem[] => {
  const { chapters } = syllabusOf(course);
  const isPractice = isPractical(course);
  // Of three chapters, i = 0 and i = 1 get hours; for i = 2 the spread of `false` adds no fields.
  return chapters.map((chapter, i) => ({
    _id: `${syllabusId(course)}-${i + 1}`,
    ten: `<p>Chương ${i + 1}. ${chapter}</p>`,
    // The last one has no hours of its own.
    ...(i < chapters.length - 1 && hoursOf(i, isPractice)),
  }));
};

/**
 * Here i counts from 0. In a practical course the first chapter has 0 exercise and 0 practice
 * hours, the second 1 and 2, the third 0 and 2.
 */
const hoursOf = (i: number, isPractice: boolean) => ({
  gioLyThuyet: 2,
  gioBaiTapTL: i % 2,
  gioThucHanh: isPractice && i ? 2 : 0,
  gioTuHoc: 4,
});

export const routes: Routes = {
  'GET /qldt/hinh-thuc-danh-gia/many': () => assessmentForms,
  'GET /qldt/de-cuong-hp/:id': ({ params }): CourseSyllabus | undefined => {
    const course = courseOf(params.id);
    if (!course) return undefined;
    const { aims, outcomes } = syllabusOf(course);
    // This one is older than the weights, and says little else.
    if (course.code === 'LAW1101') return { _id: params.id, mucTieuHocPhan: `<p>${aims}</p>` };
    // Each form of assessment becomes a field of its own, named by the form after `trongSo`.
    const weights = Object.entries(weightsOf(course)).map(([form, weight]) => [`trongSo${form}`, weight]);
    return {
      _id: params.id,
      mucTieuHocPhan: `<p>${aims}</p>`,
      chuanDauRa: `<ul>${outcomes.map((one) => `<li>${one}</li>`).join('')}</ul>`,
      ...Object.fromEntries(weights),
    };
  },
  'GET /qldt/noi-dung-hp/page': (call) => {
    const course = asked(call);
    return pageOf(course ? contentsOf(course) : [], call);
  },
  'GET /qldt/de-cuong-gv/many': (call) => {
    // Courses are compared as objects, not by code. A lecturer with several classes of the course
    // comes up once for each, so the Set below is needed to name them once.
    const lecturers = allClasses().flatMap(({ course, lecturer }) => (course === asked(call) ? lecturer : []));
    return [...new Set(lecturers)].map((person): SyllabusLecturer => ({
      hoTen: fullName(person),
      // Only leading staff give their number.
      soDienThoai: person.post?.position === usualPosition(person.post!.unit) ? undefined : phoneOf(person),
      diaChi: person.post && units[person.post.unit].name,
    }));
  },
  'GET /qldt/hoc-lieu-de-cuong/page': (call) => {
    const course = asked(call);
    // Ids are numbered over the whole list before pageOf sees it, so a book's id doesn't depend on
    // the page asked for.
    return pageOf(
      (course ? syllabusOf(course).books : []).map((book, i): SyllabusMaterial => ({
        _id: `book-${course?.code}-${i + 1}`,
        tieuDe: book.title,
        loaiHocLieu: book.kind,
        tacGia: book.author,
        tenNhaXuatBan: book.publisher,
        namXuatBan: book.year,
        moTa: book.note,
        // What the university publishes itself is known by its path.
        url: documentAt(book.publisher ? call.origin : '', book.title),
        batBuoc: book.isRequired,
      })),
      call,
    );
  },
};
