/*
 * Lists notifications, opens one, marks them as read and fetches an announced survey.
 */
import { API_ENDPOINTS } from '../endpoints';
import { MESSAGE_CODE } from '../http/messages';
import type { PageQuery } from '../http/types';
import type { AnnouncedSurvey, NotificationPage, NotificationRecord } from '../records/notifications';
import { asResult, get, path, post } from './helpers';

export const getNotiByPage = (query: PageQuery) => asResult<NotificationPage>(get(API_ENDPOINTS.GETTHONGBAO, query));

export const getChiTietThongBao = (id: string) =>
  asResult<NotificationRecord>(get(path`${API_ENDPOINTS.NOTIFICATION}/${id}/me`));

/**
 * Shares its endpoint with `postReadOneNotification`; the `type` in the body tells the two apart.
 */
export const postReadAllNotification = () =>
  asResult(post(API_ENDPOINTS.READ_ONE_NOTIFICATION, { type: 'ALL' }, MESSAGE_CODE.READ_ALL_NOTIFY));

/**
 * The spread comes last, so a `type` among the fields replaces `ONE`, even one that is explicitly
 * undefined. No message code is passed, unlike when all are marked.
 */
export const postReadOneNotification = (fields: { notificationId: string; type?: string }) =>
  asResult(post(API_ENDPOINTS.READ_ONE_NOTIFICATION, { type: 'ONE', ...fields }));

/** The survey that a notification announces. */
export const getKhaoSatById = (id: string) =>
  asResult<AnnouncedSurvey>(get(path`${API_ENDPOINTS.GET_KHAO_SAT_BY_ID}/${id}`));
