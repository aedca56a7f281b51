/*
 * Carries a staff evaluation from its round and form, through the person's own scores, to the
 * summary that a unit sends on. The round's id ties the sheet, the summary and the unit's sending
 * together. Several calls share one base address and differ only in what follows it, so the order
 * of the path segments matters.
 */
import { API_ENDPOINTS } from '../endpoints';
import { MESSAGE_CODE } from '../http/messages';
import type { Page, PageQuery } from '../http/types';
import type {
  StaffEvaluationNote,
  StaffEvaluationRound,
  StaffEvaluationSheet,
  StaffEvaluationSubmission,
  StaffEvaluationSummaryRow,
} from '../records/staffReviews';
import type { SurveyForm } from '../records/surveys';
import { asResult, get, path, post, put } from './helpers';

/** Whether the person may evaluate the members of a unit. */
export const getQuyenDanhGia = () => asResult<{ quyenDanhGia?: boolean }>(get(API_ENDPOINTS.QUYEN_DANH_GIA));

/** The periods with the person's own state in each. */
export const getDotDanhGiaNS = (query: PageQuery) =>
  asResult<Page<StaffEvaluationRound>>(get(API_ENDPOINTS.DOT_DANH_GIA_NS, query));

export const getManyDotDanhGia = () => asResult<StaffEvaluationRound[]>(get(API_ENDPOINTS.DOT_DANH_GIA_NHAN_SU));

// The forms that are filled in.
export const getDanhSachBieuMau = () => asResult<SurveyForm[]>(get(API_ENDPOINTS.DANH_SACH_BIEU_MAU));
export const getBieuMauDGNS = (formId: string) =>
  asResult<SurveyForm>(get(path`${API_ENDPOINTS.BIEU_MAU_DANH_GIA_NS}/${formId}`));

/**
 * The person comes before the round: u1 and r1 give u1/bieu-mau/r1. Both are strings, so the type
 * checker won't notice a swap.
 */
export const getDetailBieuMau = (ssoId: string, roundId: string) =>
  asResult<StaffEvaluationSheet>(get(path`${API_ENDPOINTS.CAU_TRA_LOI_KS}/${ssoId}/bieu-mau/${roundId}`));

/**
 * isSent only picks the message. Address and scores are the same either way, so the flag itself
 * tells the service nothing.
 */
export const onDGNhanSu = (scores: StaffEvaluationSubmission, isSent: boolean) =>
  asResult(post(`${API_ENDPOINTS.CAU_TRA_LOI_KS}/me`, scores, isSent ? MESSAGE_CODE.GUI : MESSAGE_CODE.LUU));

// The unit's members, and what its head does with all of them.
export const getNhanSuKS = (roundId: string) =>
  asResult<StaffEvaluationSummaryRow[]>(get(path`${API_ENDPOINTS.CAU_TRA_LOI_KS}/${roundId}/tong-hop-danh-gia`));

/**
 * Has no body: the round's id in the address is all that is sent.
 */
export const donViGuiDanhGia = (roundId: string) =>
  asResult(put(path`${API_ENDPOINTS.CAU_TRA_LOI_KS}/${roundId}/don-vi-gui-danh-gia`, undefined, MESSAGE_CODE.GUI));

export const postGhiChuDonVi = (note: StaffEvaluationNote) => asResult(post(API_ENDPOINTS.GHI_CHU_DON_VI, note));
/**
 * Takes a list of notes in one call, where postGhiChuDonVi takes a single note.
 */
export const postGhiChuNhanSu = (notes: StaffEvaluationNote[]) => asResult(post(API_ENDPOINTS.GHI_CHU_NHAN_SU, notes));
