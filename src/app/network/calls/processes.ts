/*
 * Builds the calls of the service-request workflow. The caller finds a process, picks one of its
 * periods, creates a request from the two ids, and from then on addresses steps, edits and
 * deletion by the request's own id. Each function fills an endpoint with its ids, starts the call
 * and lets asResult type the answer. Nothing is kept between calls, so the caller carries the ids
 * along.
 */
import type { FormCatalogue } from '@/core/store/types';

import { API_ENDPOINTS } from '../endpoints';
import { MESSAGE_CODE } from '../http/messages';
import type { Page, PageQuery } from '../http/types';
import type { ProcessPeriod, ServiceProcess, ServiceRequest, StepCheck, StepSubmission } from '../records/processes';
import { asResult, del, get, path, post, put } from './helpers';

/** The services that somebody may ask for. */
export const dsKhaiBaoQuyTrinh = (query: PageQuery, isStaff = false) =>
  asResult<Page<ServiceProcess>>(
    get(path`${API_ENDPOINTS.DANH_SACH_KB_QUY_TRINH}/${isStaff ? 'CBGV' : 'SINH_VIEN'}`, query),
  );

export const getQuyTrinhDong = () => asResult<ServiceProcess[]>(get(API_ENDPOINTS.QUY_TRINH_DONG));

export const getDotQuyTrinhDong = (query: PageQuery) =>
  asResult<ProcessPeriod[]>(get(API_ENDPOINTS.DOT_QUY_TRINH_DONG, query));

/**
 * Reads another endpoint than getMyAllDotById, so a period listed here needn't be open to the
 * person now.
 */
export const getAllDotById = (processId: string) =>
  asResult<ProcessPeriod[]>(get(path`${API_ENDPOINTS.GET_ALL_DOT_BY_ID}/${processId}`));

/** The periods of a service in which one may ask for it now. */
export const getMyAllDotById = (processId: string) =>
  asResult<ProcessPeriod[]>(get(path`${API_ENDPOINTS.GET_MY_ALL_DOT_BY_ID}/${processId}`));

/** For a service without periods, the period's id is empty. */
export const createQuyTrinh = (processId: string, periodId: string) =>
  asResult<ServiceRequest>(
    post(path`${API_ENDPOINTS.CREATE_DON}/${processId}/dot-quy-trinh/${periodId}`, undefined, MESSAGE_CODE.CREATE_DON),
  );

/**
 * Both fields of the answer are optional: a missing allowed is undefined, not false, and the
 * caller has to decide what that means.
 */
export const validateQuyTrinh = (check: StepCheck) =>
  asResult<{ allowed?: boolean; reason?: string }>(post(API_ENDPOINTS.VALIDATE_QUY_TRINH, check));

/**
 * Request r1 and step s2 end the address as r1/buoc/s2, while the step's values travel in the
 * body.
 */
export const updateQuyTrinh = (requestId: string, stepCode: string, step: StepSubmission) =>
  asResult(put(path`${API_ENDPOINTS.UPDATE_QUY_TRINH}/${requestId}/buoc/${stepCode}`, step, MESSAGE_CODE.KHAI_BAO));

/** The requests that somebody has made. */
export const getLichSuKhaiBao = (query: PageQuery) =>
  asResult<Page<ServiceRequest>>(get(API_ENDPOINTS.LICH_SU_QUY_TRINH, query));

export const getDanhMucQLQT = (requestId: string) =>
  asResult<FormCatalogue[]>(get(path`${API_ENDPOINTS.GET_DANH_MUC_QLQT}/${requestId}`));

export const getDefaultValueFormDong = (key: string) =>
  asResult(get(path`${API_ENDPOINTS.DEFAULTV_VALUE_FORM_DONG}/${key}`));

export const getThongTinMacDinhDonHanhChinh = (processId: string, formCode: string) =>
  asResult<Record<string, unknown>>(
    get(path`${API_ENDPOINTS.DEFAULTV_VALUE_FORM_DONG_QUY_TRINH}/${processId}/khai_bao/form/${formCode}`),
  );

export const getThongTinChinhSuaDonHanhChinh = (requestId: string) =>
  asResult<ServiceRequest>(get(path`${API_ENDPOINTS.EDIT_VALUE_FORM_DONG_QUY_TRINH}/${requestId}/user`));

/**
 * Shares its base address with getThongTinChinhSuaDonHanhChinh, which adds /user to read the
 * request.
 */
export const delDonQuyTrinh = (requestId: string) =>
  asResult(del(path`${API_ENDPOINTS.EDIT_VALUE_FORM_DONG_QUY_TRINH}/${requestId}`, MESSAGE_CODE.XOA));
