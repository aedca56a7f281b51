/*
 * Lists feedback and its topics, sends new feedback and fetches frequent questions.
 */
import { API_ENDPOINTS } from '../endpoints';
import { MESSAGE_CODE } from '../http/messages';
import type { Page, PageQuery } from '../http/types';
import type { FaqQuestion, FeedbackItem, FeedbackTopic, NewFeedback } from '../records/feedback';
import { asBody, asResult, get, post } from './helpers';

export const getPhanHoi = (query: PageQuery) => asBody<Page<FeedbackItem>>(get(API_ENDPOINTS.GET_PHAN_HOI, query));
/**
 * The topics are in `data`, whereas those of `getCauHoiThuongGap` are in `data.data`.
 */
export const getLinhVucPhanHoi = () => asBody<FeedbackTopic[]>(get(API_ENDPOINTS.LINH_VUC_PHAN_HOI));

/**
 * Resolves to the whole result, so a refusal can be told by its `status`.
 */
export const guiPhanHoi = (feedback: NewFeedback) =>
  asResult<FeedbackItem>(post(API_ENDPOINTS.THEMPHANHOI, feedback, MESSAGE_CODE.THEM_MOI));

export const getCauHoiThuongGap = () => asResult<FaqQuestion[]>(get(API_ENDPOINTS.CAU_HOI_THUONG_GAP));
