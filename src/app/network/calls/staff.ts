/*
 * Looks up personnel, organisation units and working time, all by reading. Filters travel as a
 * query, except the month of the birthdays, which is part of the path. The wrapper around a call
 * follows the envelope of its endpoint, which differs even between calls on the same subject.
 */
import type { PersonnelRecord } from '@/core/store/types';

import { API_ENDPOINTS } from '../endpoints';
import type { Page, PageQuery } from '../http/types';
import type {
  OrganisationUnit,
  OvertimeEntry,
  StaffBirthday,
  TimekeepingHalfDay,
  TimekeepingSummary,
  UnitPosition,
} from '../records/staff';
import { asBody, asPayload, asResult, get, path } from './helpers';

export const getDSCanBo = (query: PageQuery) =>
  asResult<Page<PersonnelRecord>>(get(API_ENDPOINTS.DANH_SACH_CAN_BO, query));

/**
 * The month is text and goes into the path as given, so a leading zero isn't lost to a number.
 */
export const lichSinhNhat = (month: string) =>
  asResult<StaffBirthday[]>(get(path`${API_ENDPOINTS.LICH_SINH_NHAT}/${month}`));

// The organisation's units and their positions.
export const getCoCauToChuc = (query?: PageQuery) =>
  asBody<OrganisationUnit[]>(get(API_ENDPOINTS.CO_CAU_TO_CHUC, query));

export const donViNhanSu = () => asResult<OrganisationUnit[]>(get(API_ENDPOINTS.DON_VI_NHAN_SU));
export const donViViTri = (query?: PageQuery) => asResult<UnitPosition[]>(get(API_ENDPOINTS.DON_VI_VI_TRI, query));

// Working time.
export const getThongTinChamCong = (query: PageQuery) =>
  asPayload<TimekeepingSummary>(get(API_ENDPOINTS.THONG_TIN_CHAM_CONG, query));

export const getBangChamCongTheoThang = (query: PageQuery) =>
  asPayload<TimekeepingHalfDay[]>(get(API_ENDPOINTS.BANG_CHAM_CONG, query));

/**
 * The entries sit under danhSachDon, which may be absent.
 */
export const getLichLamThemGioDuKien = (query: PageQuery) =>
  asResult<{ danhSachDon?: OvertimeEntry[] }>(get(API_ENDPOINTS.LICH_LAM_THEM_DU_KIEN, query));
