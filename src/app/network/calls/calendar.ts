/*
 * Builds the requests behind the calendar: sessions, exams and events between two dates, the exams
 * of a semester, personal events and the settings. Ranges stand in the address, while further
 * filters go into the query. Creating posts to a bare address and changing puts to the same one
 * with the id appended; these writes pass a message code.
 */
import { API_ENDPOINTS } from '../endpoints';
import { MESSAGE_CODE } from '../http/messages';
import type { Page, PageQuery } from '../http/types';
import type {
  CalendarEvent,
  CalendarSettings,
  ExamScheduleEntry,
  ExamSession,
  PersonalEvent,
} from '../records/calendar';
import type { ClassSession } from '../records/classes';
import type { WeeklyScheduleEntry } from '../records/weeklySchedule';
import { asResult, del, get, path, post, put } from './helpers';

export const getLichSVFromTo = (from: string, to: string) =>
  asResult<ClassSession[]>(get(path`${API_ENDPOINTS.LICH_SV_FROM_TO}/${from}/to/${to}`));

/**
 * Brings the same record type as `getLichSVFromTo` from an endpoint constant of its own, so both
 * lists can be handled by the same code.
 */
export const getLichNVFromTo = (from: string, to: string) =>
  asResult<ClassSession[]>(get(path`${API_ENDPOINTS.LICH_NV_FROM_TO}/${from}/to/${to}`));

export const getLichKhaoThiSVFromTo = (from: string, to: string) =>
  asResult<ExamSession[]>(get(path`${API_ENDPOINTS.LICH_KHAO_THI_SV_FROM_TO}/${from}/to/${to}`));

export const getLichKhaoThiNVFromTo = (from: string, to: string) =>
  asResult<ExamSession[]>(get(path`${API_ENDPOINTS.LICH_KHAO_THI_NV_FROM_TO}/${from}/to/${to}`));

/**
 * Unlike in `getLichTuanMe`, the query comes first and is required, though it may be empty.
 */
export const getLichSuKien = (query: { types?: string[] }, from: string, to: string) =>
  asResult<CalendarEvent[]>(get(path`${API_ENDPOINTS.LICH_SU_KIEN}/${from}/to/${to}`, query));

/**
 * This address joins the dates with `toDate` where the other ranges have `to`.
 */
export const getLichTuanMe = (from: string, to: string, query?: PageQuery) =>
  asResult<WeeklyScheduleEntry[]>(get(path`${API_ENDPOINTS.LICH_TUAN_ME}/${from}/toDate/${to}`, query));

export const getLichThi = (semesterCode: string) =>
  asResult<ExamScheduleEntry[]>(get(path`${API_ENDPOINTS.LICH_THI}/${semesterCode}`));

export const postTaoMoiSuKien = (event: PersonalEvent) =>
  asResult<CalendarEvent>(post(API_ENDPOINTS.TAO_MOI_SU_KIEN, event, MESSAGE_CODE.THEM_MOI));

export const putSuKien = (id: string, event: PersonalEvent) =>
  asResult<CalendarEvent>(put(path`${API_ENDPOINTS.TAO_MOI_SU_KIEN}/${id}`, event, MESSAGE_CODE.LUU));

export const deleteSuKien = (id: string) =>
  asResult(del(path`${API_ENDPOINTS.TAO_MOI_SU_KIEN}/${id}`, MESSAGE_CODE.XOA));

// The colours of the calendar kinds. A person has one record, or none before the first save.
export const getSettingLich = () =>
  asResult<Page<CalendarSettings>>(get(`${API_ENDPOINTS.SETTING_LICH}/me?page=1&limit=10&condition=%7B%7D`));

/**
 * Needs the `_id` of a record that `getSettingLich` brought; it goes into the address, and the
 * type keeps it out of the settings.
 */
export const putSettingLich = (id: string, settings: Omit<CalendarSettings, '_id'>) =>
  asResult<CalendarSettings>(put(path`${API_ENDPOINTS.SETTING_LICH}/${id}`, settings, MESSAGE_CODE.LUU));

/**
 * For a person without a record, who has no id yet to put to.
 */
export const postSettingLich = (settings: Omit<CalendarSettings, '_id'>) =>
  asResult<CalendarSettings>(post(API_ENDPOINTS.SETTING_LICH, settings, MESSAGE_CODE.LUU));
