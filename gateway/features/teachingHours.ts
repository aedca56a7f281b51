import type { ClassHours, HourConversionPeriod, SchoolYear, TrainingFormHours } from '@/network/records/teachingHours';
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
  'GET /odoo-can-bo/thong-ke-gio-giang/nam-hoc/:year': ({ owner, params }) =>
    FORMS.map((hinhThuc, i): TrainingFormHours => {
      const classes = taughtIn(owner, params.year).filter((held) => formOf(held) === i + 1);
      return {
        hinhThuc,
        hinhThucDaoTaoId: i + 1,
        gio: hoursOf(classes.flatMap((held) => [held, ...practiceGroups(held)])),
      };
    }),
  'GET /odoo-can-bo/thong-ke-gio-giang-chi-tiet/nam-hoc/:year': ({ owner, params, query }) =>
    taughtIn(owner, params.year)
      .filter((held) => !Number(query.idHinhThuc) || formOf(held) === Number(query.idHinhThuc))
      .map((held): ClassHours => ({
        tenLop: held.code,
        tenHocPhan: held.course.name,
        gioLyThuyet: hoursOf([held]),
        gioThucHanh: hoursOf(practiceGroups(held)),
      })),
};
