/*
 * Reports how many hours a person has taught, in two ways that share the same count of lessons
 * already given. One goes semester by semester and weights each class by coefficients; the other
 * goes by school year and form of training and leaves the hours unweighted. Both start from the
 * classes that taughtBy finds for the owner of the call and add the lessons of practice groups.
 * Short courses are put in by hand in the yearly reports only.
 */
import { sum } from '@/core/utils/numbers';
import type { ConvertedCourse, HourConversionPeriod, SchoolYear } from '@/network/records/teachingHours';
import { chance } from '../data/chance';
import { type HeldClass, practiceGroups, taughtBy } from '../data/classes';
import type { Person } from '../data/people';
import { programme } from '../data/programmes';
import { semester } from '../data/semesters';
import { lessonsOf, PERIODS } from '../data/timetable';
import { pageOf } from '../query';
import type { Routes } from '../routes';

/** The forms of training, whose ids are their places from 1. */
const FORMS = ['Đại học', 'Thạc sĩ'];

/**
 * Sets the reach of both reports: 5 school years in the list, and 2 * 5 = 10 semesters among the
 * conversion periods.
 */
const YEARS = 5;

/**
 * Gives 1 for 'Đại học' and 2 for 'Thạc sĩ'. A degree missing from FORMS gives 0, which is no
 * form's id.
 */
const formOf = ({ programme: code }: HeldClass) => FORMS.indexOf(programme(code).degree) + 1;

/**
 * The year comes from the path as text, so the semester's year is turned into text before the
 * strict comparison.
 */
const taughtIn = (owner: Person, year = '') => taughtBy(owner).filter(({ ago }) => String(semester(ago).year) === year);

/** Hours count once they are given. */
const hoursOf = (classes: HeldClass[]) => classes.flatMap(lessonsOf).filter(({ day }) => day < 0).length * PERIODS;

/** Short courses belong to no form of training, and nobody counts their practice. */
const shortCourses = ({ post }: Person, year = '') =>
  post?.unit === 'HTTT' && !post.isNew && year === String(semester(0).year)
    ? [{ tenLop: 'BD-SQL-01', tenHocPhan: 'Bồi dưỡng SQL cho cán bộ', gioLyThuyet: '12.5', gioThucHanh: false }]
    : [];

/** The older service writes hours as text, and `false` for none. */
const written = (hours: number) => (hours ? String(hours) : false);

/** What a course counts: more for a well rated lecturer, a large class and a master's programme. */
function converted(held: HeldClass): ConvertedCourse {
  const soTiet = hoursOf([held, ...practiceGroups(held)]);
  // The key holds the class code, so the draw belongs to the class and not to its lecturer.
  const heSoDBCLGD = chance(`${held.code} rating`) < 0.3 ? 1.1 : 1;
  // The supplements are added to 1, not multiplied: 60 students in a master's programme give 1 +
  // 0.2 + 0.5 = 1.7. Exactly 50 students earn nothing extra.
  const tongHeSo = sum([
    1,
    held.students.length > 50 ? 0.2 : 0,
    programme(held.programme).degree === 'Thạc sĩ' ? 0.5 : 0,
  ]);
  // With 30 hours, a rating of 1.1 and a total coefficient of 1.7, tongGio is 30 * 1.1 * 1.7 =
  // 56.1.
  return {
    ma: held.course.code,
    ten: held.course.name,
    soTinChi: held.course.credits,
    siSo: held.students.length,
    soTiet,
    heSoDBCLGD,
    tongHeSo,
    tongGio: sum([soTiet * heSoDBCLGD * tongHeSo]),
  };
}

/** One for each semester. Those in which somebody hasn't taught tell them nothing. */
const periods = (owner: Person) =>
  Array.from({ length: 2 * YEARS }, (_, ago): HourConversionPeriod => {
    const period = { _id: `quy-doi-${semester(ago).code}`, tenDotQuyDoi: `Quy đổi giờ giảng ${semester(ago).name}` };
    const danhSachHocPhan = taughtBy(owner, ago).map(converted);
    // Such a period keeps its id and name but has no quota, total or list, rather than zeros.
    if (!danhSachHocPhan.length) return period;
    const tongGioChuan = sum(danhSachHocPhan.map(({ tongGio = 0 }) => tongGio));
    // The quota is 70 for somebody new and 140 for others, and also when there is no post.
    return { ...period, dinhMuc: owner.post?.isNew ? 70 : 140, tongGioChuan, danhSachHocPhan };
  });

/**
 * In the detailed list, a missing idHinhThuc lets through all the year's classes and the short
 * courses. With '1' only classes of the first form remain, because Number('1') is truthy and shuts
 * the short courses out.
 */
export const routes: Routes = {
  'GET /qldt/dot-quy-doi-gio/page': (call) => pageOf(periods(call.owner), call),
  'GET /odoo-nam-hoc/all': () =>
    Array.from({ length: YEARS }, (_, i) => semester(0).year - i).map((year): SchoolYear => ({
      id: year,
      ten_nam_hoc: `${year} - ${year + 1}`,
    })),
  'GET /odoo-can-bo/thong-ke-gio-giang/nam-hoc/:year': ({ owner, params }) => [
    ...FORMS.map((hinhThuc, i) => {
      // Both forms get a row even without classes; their 0 hours then become `false` in written.
      const classes = taughtIn(owner, params.year).filter((held) => formOf(held) === i + 1);
      return {
        hinhThuc,
        hinhThucDaoTaoId: i + 1,
        gio: written(hoursOf(classes.flatMap((held) => [held, ...practiceGroups(held)]))),
      };
    }),
    ...shortCourses(owner, params.year).map(({ gioLyThuyet }) => ({ hinhThuc: 'Bồi dưỡng', gio: gioLyThuyet })),
  ],
  'GET /odoo-can-bo/thong-ke-gio-giang-chi-tiet/nam-hoc/:year': ({ owner, params, query: { idHinhThuc } }) => [
    ...taughtIn(owner, params.year)
      .filter((held) => idHinhThuc === undefined || formOf(held) === Number(idHinhThuc))
      .map((held) => ({
        tenLop: held.code,
        tenHocPhan: held.course.name,
        gioLyThuyet: String(hoursOf([held])),
        gioThucHanh: hoursOf(practiceGroups(held)),
      })),
    ...(Number(idHinhThuc) ? [] : shortCourses(owner, params.year)),
  ],
};
