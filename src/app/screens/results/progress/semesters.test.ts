/*
 * Checks how courses are grouped into semesters and specialisations, and which credits end up in
 * the labels.
 */
import { plannedSemesters, specialisationsOf, takenSemesters } from './semesters';

const course = (soThuTuKy: number, soTinChi: number | undefined, specialisation?: string) => ({
  soThuTuKy,
  soTinChi,
  soTinChiTuChonPhaiHoc: 6,
  chuyenNganh: specialisation ? { ten: specialisation } : null,
});

it('counts what one student takes in each planned semester, in the order of their numbers', () => {
  // Semester 2 counts its common courses, 3 + 2, and those of the first specialisation, 4, which
  // makes 9; the 5 of "B" stay out. Semester 1 has 0 credits and falls back to the 6 required
  // elective ones. Comparing as text would put 10 before 2.
  const courses = [course(10, 2), course(2, 3), course(2, 4, 'A'), course(2, 5, 'B'), course(2, 2), course(1, 0)];
  expect(plannedSemesters(courses).map(({ label }) => label)).toEqual([
    'Học kỳ 1 (6 tín chỉ)',
    'Học kỳ 2 (9 tín chỉ)',
    'Học kỳ 10 (2 tín chỉ)',
  ]);
});

it('heads the courses of a specialisation without a name with "--"', () => {
  const courses = [course(1, 2, 'A'), { ...course(1, 3), chuyenNganh: {} }, course(1, 4)];
  expect(specialisationsOf(courses)).toEqual([
    ['A', courses.slice(0, 1)],
    ['--', courses.slice(1, 2)],
  ]);
});

it('keeps the order in which semesters were taken', () => {
  const taken = (ten: string, soTinChi: number) => ({ kyHoc: { ten }, soTinChi });
  expect(takenSemesters([taken('Kỳ 2', 3), taken('Kỳ 1', 2), taken('Kỳ 2', 4)]).map(({ label }) => label)).toEqual([
    'Kỳ 2 (7 tín chỉ)',
    'Kỳ 1 (2 tín chỉ)',
  ]);
});
