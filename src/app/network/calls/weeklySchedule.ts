/*
 * Reads the weekly schedule and its drafts, registers, changes and deletes entries, and loads the
 * choices for the entry form. The addresses are kept here in PATHS instead of API_ENDPOINTS. An
 * entry's id, passed by the caller, links a change or deletion to its entry.
 */
import { MESSAGE_CODE } from '../http/messages';
import type { PageQuery } from '../http/types';
import type { Draft } from '../records/common';
import type { OrganisationUnit } from '../records/staff';
import type { LeaveEntry, PositionFlags, Room, UnitHead, WeeklyScheduleEntry } from '../records/weeklySchedule';
import { asResult, del, get, path, post, put } from './helpers';

/**
 * These are relative paths, and `as const` makes them readonly literals. They are spread over
 * several services, as the first segment shows.
 */
const PATHS = {
  LICH_NGHI_TUAN: '/tavlo/lich-tuan/thong-tin-lich-nghi',
  LICH_TUAN_MANY: '/tavlo/lich-tuan/many',
  LICH_TUAN_NHAP_ALL: '/tavlo/lich-tuan-nhap/many',
  LICH_TUAN_NHAP_MANY: '/tavlo/lich-tuan-nhap/can-bo/many',
  CHU_TRI_MANY: '/tavlo/chu-tri/many',
  DON_VI_MANY: '/tcns/don-vi/many',
  PHONG_HOP_MANY: '/qldt/phong/many',
  LICH_TUAN_DANG_KY: '/tavlo/lich-tuan/dang-ky',
  LICH_TUAN_UPDATE: '/tavlo/lich-tuan/lich-tuan-nhap',
  LICH_TUAN_DELETE: '/tavlo/lich-tuan-nhap/',
  CHUC_VU: '/tcns/thong-tin-nhan-su/lich-tuan/chuc-vu',
  SETTING_TIME: '/tavlo/lich-tuan/setting',
  TRUONG_PHO_DON_VI: '/tcns/don-vi-can-bo-vi-tri/lich-tuan/truong-pho-don-vi',
} as const;

export const getLichTuanMany = (query: PageQuery) => asResult<WeeklyScheduleEntry[]>(get(PATHS.LICH_TUAN_MANY, query));

export const getLichTuanNhapManyAll = (query: PageQuery) =>
  asResult<WeeklyScheduleEntry[]>(get(PATHS.LICH_TUAN_NHAP_ALL, query));
/**
 * Differs from getLichTuanNhapManyAll only by the can-bo segment in its path.
 */
export const getLichTuanNhapMany = (query: PageQuery) =>
  asResult<WeeklyScheduleEntry[]>(get(PATHS.LICH_TUAN_NHAP_MANY, query));

/**
 * The arguments are year then week, but the path wants week then year: (2024, 18) ends as 18/2024.
 * Both are numbers, so a swap compiles.
 */
export const getLichNghiTuan = (year: number, week: number) =>
  asResult<LeaveEntry[]>(get(path`${PATHS.LICH_NGHI_TUAN}/${week}/${year}`));

export const dangKyLichTuan = (entry: Draft<WeeklyScheduleEntry>) =>
  asResult<WeeklyScheduleEntry>(post(PATHS.LICH_TUAN_DANG_KY, entry, MESSAGE_CODE.THEM_MOI));

/**
 * Takes the same draft type as dangKyLichTuan, so one form can feed both.
 */
export const updateLichTuan = (id: string, entry: Draft<WeeklyScheduleEntry>) =>
  asResult<WeeklyScheduleEntry>(put(path`${PATHS.LICH_TUAN_UPDATE}/${id}`, entry, MESSAGE_CODE.LUU));

/**
 * The deletion path ends with a v2 segment after the id, which the update path doesn't have.
 */
export const deleteLichTuan = (id: string) => asResult(del(path`${PATHS.LICH_TUAN_DELETE}/${id}/v2`, MESSAGE_CODE.XOA));

// What the entry form offers.
export const getDonViMany = () => asResult<OrganisationUnit[]>(get(PATHS.DON_VI_MANY));
export const getPhongHopMany = (query: PageQuery) => asResult<Room[]>(get(PATHS.PHONG_HOP_MANY, query));
export const getTruongPhongMany = (query: PageQuery) => asResult<UnitHead[]>(get(PATHS.TRUONG_PHO_DON_VI, query));
export const getChucVu = () => asResult<PositionFlags>(get(PATHS.CHUC_VU));
/**
 * No type is given for this answer or for the time setting, so callers have to establish the shape
 * themselves.
 */
export const getChuTriMany = () => asResult(get(PATHS.CHU_TRI_MANY));
export const getSettingTimeRegister = () => asResult(get(PATHS.SETTING_TIME));
