import type { HourConversionPeriod, SchoolYear } from '@/network/records/teachingHours';
import { type HeldClass, practiceGroups, taughtBy } from '../data/classes';
import type { Person } from '../data/people';
import { programme } from '../data/programmes';
import { semester } from '../data/semesters';
import { lessonsOf, PERIODS } from '../data/timetable';
import { pageOf } from '../query';
import type { Routes } from '../routes';

/** The forms of training, whose ids are their places from 1. */
const FORMS = ['Đại học', 'Thạc sĩ'];

const YEARS = 5;

const formOf = ({ programme: code }: HeldClass) => FORMS.indexOf(programme(code).degree) + 1;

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

/** Hours are converted after each semester. */
const periods = () =>
  Array.from({ length: 2 * YEARS }, (_, ago): HourConversionPeriod => ({
    _id: `quy-doi-${semester(ago).code}`,
    tenDotQuyDoi: `Quy đổi giờ giảng ${semester(ago).name}`,
  }));

export const routes: Routes = {
  'GET /qldt/dot-quy-doi-gio/page': (call) => pageOf(periods(), call),
  'GET /odoo-nam-hoc/all': () =>
    Array.from({ length: YEARS }, (_, i) => semester(0).year - i).map((year): SchoolYear => ({
      id: year,
      ten_nam_hoc: `${year} - ${year + 1}`,
    })),
  'GET /odoo-can-bo/thong-ke-gio-giang/nam-hoc/:year': ({ owner, params }) => [
    ...FORMS.map((hinhThuc, i) => {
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
