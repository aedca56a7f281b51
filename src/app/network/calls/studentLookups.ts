/*
 * Reads student records, semesters, majors and the person's own classes and courses. Each function
 * is a single GET whose answer asResult types; only the student list comes in pages.
 */
import { API_ENDPOINTS } from '../endpoints';
import type { Page, PageQuery } from '../http/types';
import type { CodedName } from '../records/common';
import type { OlderClass, OlderCourse, StudentRecord } from '../records/lookups';
import { asResult, get } from './helpers';

export const getDSSinhVien = (query: PageQuery) =>
  asResult<Page<StudentRecord>>(get(API_ENDPOINTS.DANH_SACH_SINH_VIEN, query));

export const getKyHocSinhVien = (query?: PageQuery) =>
  asResult<CodedName[]>(get(API_ENDPOINTS.KY_HOC_SINH_VIEN, query));

/**
 * The name of each year is optional, so a caller has to allow for entries without one.
 */
export const getMyYear = () => asResult<{ ten?: string }[]>(get(API_ENDPOINTS.GET_MY_YEAR));
export const getNganh = () => asResult<CodedName[]>(get(API_ENDPOINTS.NGANH));
export const getMyCourse = () => asResult<OlderClass[]>(get(API_ENDPOINTS.GET_MY_COURSE));
/**
 * Needs a query, unlike getMyCourse, which asks for everything at once.
 */
export const getMyCredit = (query: PageQuery) => asResult<OlderCourse[]>(get(API_ENDPOINTS.GET_MY_CREDIT, query));
