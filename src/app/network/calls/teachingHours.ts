import { API_ENDPOINTS } from '../endpoints';
import type { Page, PageQuery } from '../http/types';
import type { ClassHours, HourConversionPeriod, SchoolYear, TrainingFormHours } from '../records/teachingHours';
import { asBody, asResult, get, path } from './helpers';

export const getAllNamHoc = () => asResult<SchoolYear[]>(get(API_ENDPOINTS.GET_ALL_NAM_HOC));

export const getTKGioGiang = (yearId: number, query?: PageQuery) =>
  asResult<TrainingFormHours[]>(get(path`${API_ENDPOINTS.GET_TK_GIO_GIANG}/${yearId}`, query));

export const getChiTietTKGioGiang = (yearId: number, query: { idHinhThuc?: number }) =>
  asResult<ClassHours[]>(get(path`${API_ENDPOINTS.CHI_TIET_TK_GIO_GIANG}/${yearId}`, query));

export const getDotQuyDoiGioGiang = (query: PageQuery) =>
  asBody<Page<HourConversionPeriod>>(get('/qldt/dot-quy-doi-gio/page', query));
