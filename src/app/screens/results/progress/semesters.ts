import { translate } from '@/core/i18n/translate';
import { sum } from '@/core/utils/numbers';
import { groupBy } from '@/core/utils/records';
import type { ProgrammeCourse } from '@/network/records/results';

export type Semester = { label: string; value: string; courses: ProgrammeCourse[] };

/** The semesters of a programme in their order. */
export const plannedSemesters = (courses: ProgrammeCourse[]): Semester[] =>
  [...groupBy(courses, ({ soThuTuKy }) => soThuTuKy ?? 0)]
    .sort(([a], [b]) => a - b)
    .map(([number, planned]) => ({
      label: withCredits(`${translate('tavlo:Semester')} ${number}`, plannedCredits(planned)),
      value: String(number),
      courses: planned,
    }));

/** The semesters in which courses were taken, as they come. */
export const takenSemesters = (courses: ProgrammeCourse[]): Semester[] =>
  [...groupBy(courses, ({ kyHoc }) => kyHoc?.ten ?? '--')].map(([name, taken]) => ({
    label: withCredits(
      name,
      sumOf(taken, ({ soTinChi }) => soTinChi),
    ),
    value: name,
    courses: taken,
  }));

/** The courses of each specialisation. Those that everybody takes aren't among them. */
export const specialisationsOf = (courses: ProgrammeCourse[]) => [
  ...groupBy(
    courses.filter((course) => !isCommon(course)),
    ({ chuyenNganh }) => chuyenNganh?.ten || '--',
  ),
];

export const isCommon = ({ chuyenNganh }: ProgrammeCourse) => !chuyenNganh;

/** Nobody takes more than one specialisation, so only the first one counts. */
function plannedCredits(courses: ProgrammeCourse[]) {
  const [, ofFirstSpecialisation = []] = specialisationsOf(courses)[0] ?? [];
  return sumOf(
    [...courses.filter(isCommon), ...ofFirstSpecialisation],
    ({ soTinChi, soTinChiTuChonPhaiHoc }) => soTinChi || soTinChiTuChonPhaiHoc,
  );
}

const withCredits = (name: string, credits: number) => `${name} (${credits} ${translate('tavlo:Credits')})`;

const sumOf = (courses: ProgrammeCourse[], creditsOf: (course: ProgrammeCourse) => number | undefined) =>
  sum(courses.map((course) => creditsOf(course) ?? 0));
