/*
 * Shows a student's progress in two ways: the programme as planned, and the classes really
 * studied. framework lays out the plan semester by semester and attaches earlier grades to each
 * course, while taken describes a single class with its own grade. Both produce the same course
 * type, but planned rows carry a semester number and studied ones the semester's name. The planned
 * routes give an empty list to an owner who lacks the programme in question.
 */
import type { ProgrammeCourse } from '@/network/records/results';
import { type HeldClass, studiedBy } from '../data/classes';
import { gradeOf } from '../data/grades';
import type { Person } from '../data/people';
import { course, programme, type ProgrammeCode } from '../data/programmes';
import { courseRecord, gradeRecord, majorOf, majorsOf, syllabusId } from '../data/records';
import { semester } from '../data/semesters';
import type { Routes } from '../routes';

/** The courses of a programme by planned semester, with all that the student has made of them. */
function framework(code: ProgrammeCode, student: Person): ProgrammeCourse[] {
  const { plan, specialisations = {}, electives = {} } = programme(code);
  // ago counts semesters back from the present one, so descending order puts the oldest attempt
  // first. toSorted leaves the list from studiedBy as it was.
  const attempts = studiedBy(student).toSorted((a, b) => b.ago - a.ago);
  // lichSuDiem takes only attempts with ago above 0: a course studied at 4, 2 and 0 shows the
  // grades of 4 and 2, in that order.
  const row = (courseCode: string): ProgrammeCourse => {
    const { name, credits } = course(courseCode);
    return {
      _id: `framework-${courseCode}`,
      ten: name,
      soTinChi: credits,
      soTinChiTuChonPhaiHoc: 0,
      hocPhan: courseRecord(course(courseCode)),
      deCuong: { deCuongId: syllabusId({ code: courseCode }) },
      loaiHocPhanCtdt: 'Bắt buộc',
      chuyenNganh: null,
      lichSuDiem: attempts
        .filter((held) => held.course.code === courseCode && held.ago > 0)
        .map((held) => gradeRecord(held, student)),
    };
  };
  // Semester numbers start at 1, so plan[2] is semester 3 and draws the specialisations and
  // electives keyed 3. The plan's length sets the range: extras under a higher number get no row.
  return plan.flatMap((codes, i) => {
    const number = i + 1;
    const elective = electives[number];
    // A semester's electives form one row with the courses nested inside it. Its credits to choose
    // are those of the first course, so the group is taken to consist of courses of equal weight.
    return [
      ...codes.map(row),
      ...Object.entries(specialisations).flatMap(([ten, added]) =>
        // Only the course itself has a name here.
        (added[number] ?? []).map((one) => ({ ...row(one), ten: undefined, chuyenNganh: { ten } })),
      ),
      ...(elective
        ? [
            {
              _id: `framework-${code}-elective-${number}`,
              ten: 'Học phần tự chọn chuyên sâu',
              soTinChiTuChonPhaiHoc: course(elective[0] ?? '').credits,
              loaiHocPhanCtdt: 'Tự chọn',
              chuyenNganh: null,
              hocPhanCtdtList: elective.map(row),
            },
          ]
        : []),
    ].map((one) => ({ ...one, soThuTuKy: number }));
  });
}

/**
 * While the class has no letter grade, diemHpSvHk stays undefined.
 */
const taken = (held: HeldClass, student: Person): ProgrammeCourse => ({
  _id: held.id,
  ten: held.course.name,
  soTinChi: held.course.credits,
  hocPhan: courseRecord(held.course),
  kyHoc: { ten: semester(held.ago).name },
  chuyenNganh: null,
  diemHpSvHk: gradeOf(held, student).letter ? gradeRecord(held, student) : undefined,
  lopHocPhan: { deCuong: { deCuongId: syllabusId(held.course) } },
});

export const routes: Routes = {
  'GET /qldt/sinh-vien/me/khoa-nganh': ({ owner }) => majorsOf(owner),
  'GET /qldt/chuong-trinh-dao-tao/tien-trinh-khung': ({ owner }) =>
    owner.study ? framework(owner.study.group.programme, owner) : [],
  'GET /qldt/chuong-trinh-dao-tao/tien-trinh-khung/song-nganh': ({ owner }) =>
    owner.study?.second ? framework(owner.study.second.programme, owner) : [],
  'GET /qldt/chuong-trinh-dao-tao/tien-trinh-thuc-te/khoa-nganh/:major': ({ owner, params }) =>
    studiedBy(owner)
      .filter((held) => majorOf(held, owner) === params.major)
      .map((held) => taken(held, owner)),
};
