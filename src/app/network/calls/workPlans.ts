/*
 * Reads annual plans, their activities and the person's tasks, and records progress on a task. The
 * lists are unwrapped by asPayload, the one write by asResult. A period's id selects the
 * activities and tasks, and a task's id receives the review.
 */
import { API_ENDPOINTS } from '../endpoints';
import { MESSAGE_CODE } from '../http/messages';
import type { Page, PageQuery } from '../http/types';
import type { ActivityPlan, AnnualPlan, AnnualPlanRound, PlanTask, ProgressReview } from '../records/workPlans';
import { asPayload, asResult, get, path, put } from './helpers';

export const getDSDotXayDungKeHoach = () => asPayload<AnnualPlanRound[]>(get(API_ENDPOINTS.DS_DOT_XAY_DUNG));

export const getDSKeHoachNam = (query: PageQuery) =>
  asPayload<Page<AnnualPlan>>(get(API_ENDPOINTS.DS_KE_HOACH_NAM, query));

export const getDSKeHoachHoatDong = (periodId: string, query: PageQuery) =>
  asPayload<Page<ActivityPlan>>(get(path`${API_ENDPOINTS.DS_KE_HOACH_HOAT_DONG}/${periodId}/can-bo`, query));

/**
 * Ends in me where getDSKeHoachHoatDong ends in can-bo; both put the period before it.
 */
export const getDSCongViecCuaToi = (periodId: string, query: PageQuery) =>
  asPayload<Page<PlanTask>>(get(path`${API_ENDPOINTS.DS_CONG_VIEC}/${periodId}/me`, query));

export const raSoatTienDoCongViec = (taskId: string, review: ProgressReview) =>
  asResult(put(path`${API_ENDPOINTS.TO_CHUC_CONG_VIEC}/${taskId}/tien-do-cong-viec`, review, MESSAGE_CODE.THEM_MOI));
