/*
 * Fetches what course registration needs, from semesters and periods to courses, classes and fees.
 * Each call resolves to the whole result, so callers test `status` before they read `data.data`.
 * Semester codes, period ids and programmes travel as path segments, paging and filters as the
 * query.
 */
import { API_ENDPOINTS } from '../endpoints';
import type { Page, PageQuery } from '../http/types';
import type {
  ClassRegistration,
  RegistrationClass,
  RegistrationCourse,
  RegistrationPeriod,
  SemesterRecord,
  StudentPeriodStatus,
  TuitionFeeLevels,
} from '../records/courseRegistration';
import { asResult, get, path } from './helpers';

/**
 * Takes a page query but is typed as a plain list, so there is no page object around the rows.
 */
export const getDSKyHoc = (query: PageQuery) =>
  asResult<SemesterRecord[]>(get(API_ENDPOINTS.DS_KY_HOC_SINH_VIEN, query));

export const getDotDangKyTC = (semesterCode: string) =>
  asResult<RegistrationPeriod>(get(path`${API_ENDPOINTS.DOT_DANG_KY_TC}/${semesterCode}`));

/** The same period, from an address with one slash less. */
export const getTinChiValidateHK = (semesterCode: string) =>
  asResult<RegistrationPeriod>(get(path`${API_ENDPOINTS.TIN_CHI_VALIDATE_HOC_KY}/${semesterCode}`));

/**
 * No payload type is given, so `data.data` is `unknown` until the caller narrows it.
 */
export const getPhieuDangKyTinChi = (periodId: string) =>
  asResult(get(path`${API_ENDPOINTS.PHIEU_DANG_KY_TIN_CHI}/${periodId}`));

export const getDotDangKyMe = (periodId: string) =>
  asResult<StudentPeriodStatus>(get(path`${API_ENDPOINTS.DOT_DANG_KY_ME}/${periodId}`));

export const getDSHocPhan = (semesterCode: string, programme: string, query: PageQuery) =>
  asResult<Page<RegistrationCourse>>(
    get(path`${API_ENDPOINTS.DANG_KY_TIN_CHI_HOC_PHAN}/${semesterCode}/loai/${programme}/page`, query),
  );

/**
 * Same address pattern as `getDSHocPhan`, but another endpoint and rows that are classes instead
 * of courses.
 */
export const getDSChiTietHocPhan = (semesterCode: string, programme: string, query: PageQuery) =>
  asResult<Page<RegistrationClass>>(
    get(path`${API_ENDPOINTS.DANG_KY_DS_HOC_PHAN}/${semesterCode}/loai/${programme}/page`, query),
  );

export const getDSMonHocByHK = (semesterCode: string) =>
  asResult<ClassRegistration[]>(get(path`${API_ENDPOINTS.DS_MON_HOC}/${semesterCode}`));

export const getMucThuHocPhiTheoNam = (year: string) =>
  asResult<TuitionFeeLevels>(get(path`${API_ENDPOINTS.MUC_THU_ME}/${year}`));
