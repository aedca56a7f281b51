/*
 * Reads teaching hours per school year, first by form of training and then by class. Hours pass
 * through hoursIn before callers see them, so that they meet numbers or undefined and not the
 * mixed forms of the service.
 */
import { readNumber } from '@/core/utils/numbers';

import { API_ENDPOINTS } from '../endpoints';
import type { Page, PageQuery } from '../http/types';
import type { ClassHours, HourConversionPeriod, SchoolYear, TrainingFormHours } from '../records/teachingHours';
import { asBody, asResult, get, inOneShape, path } from './helpers';

/** The older service writes hours as numbers or as text, and `false` for those that it doesn't know. */
const hoursIn =
  <Field extends string>(...fields: Field[]) =>
  (record: { [F in Field]?: number | string | false }) =>
    Object.fromEntries(
      fields.map((field) => [field, record[field] || record[field] === 0 ? readNumber(record[field]) : undefined]),
    );

export const getAllNamHoc = () => asResult<SchoolYear[]>(get(API_ENDPOINTS.GET_ALL_NAM_HOC));

/**
 * An hour of 0 is kept, because hoursIn tests for it apart from the other falsy values; false and
 * empty text become undefined.
 */
export const getTKGioGiang = (yearId: number, query?: PageQuery) =>
  asResult<TrainingFormHours[]>(
    inOneShape(get(path`${API_ENDPOINTS.GET_TK_GIO_GIANG}/${yearId}`, query), hoursIn('gio')),
  );

/**
 * Both hour fields are converted independently, so one may be undefined while the other holds a
 * number.
 */
export const getChiTietTKGioGiang = (yearId: number, query: { idHinhThuc?: number }) =>
  asResult<ClassHours[]>(
    inOneShape(
      get(path`${API_ENDPOINTS.CHI_TIET_TK_GIO_GIANG}/${yearId}`, query),
      hoursIn('gioLyThuyet', 'gioThucHanh'),
    ),
  );

export const getDotQuyDoiGioGiang = (query: PageQuery) =>
  asBody<Page<HourConversionPeriod>>(get('/qldt/dot-quy-doi-gio/page', query));
