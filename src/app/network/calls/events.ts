/*
 * Lists attended events and checks in to one by its code; the list comes as the answer, the
 * check-in as the whole result.
 */
import { API_ENDPOINTS } from '../endpoints';
import type { Page, PageQuery } from '../http/types';
import type { EventAttendance, EventCheckInResult, EventCode } from '../records/events';
import { asBody, asResult, get, post } from './helpers';

export const getSuKienDaThamGia = (query: PageQuery) =>
  asBody<Page<EventAttendance>>(get(API_ENDPOINTS.DANH_SACH_SU_KIEN_DA_THAM_GIA, query));

export const diemDanhSuKien = (code: EventCode) =>
  asResult<EventCheckInResult>(post(API_ENDPOINTS.DIEM_DANH_SU_KIEN, code));
