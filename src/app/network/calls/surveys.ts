/*
 * Takes a survey from the list of rounds to its form, the answers already given and the new
 * submission. A form's id and a round's id together point to one set of answers. Reads put their
 * ids in the path, and both submissions carry theirs in the body.
 */
import { API_ENDPOINTS } from '../endpoints';
import { MESSAGE_CODE } from '../http/messages';
import type { Page, PageQuery } from '../http/types';
import type {
  EventSurveyKind,
  LessonEvaluation,
  SurveyForm,
  SurveyResponse,
  SurveyRound,
  SurveySubmission,
} from '../records/surveys';
import { asResult, get, path, post } from './helpers';

export const getKhaoSat = (query: PageQuery & { thoiGian: string }) =>
  asResult<Page<SurveyRound>>(get(API_ENDPOINTS.GET_KHAO_SAT, query));

export const bieuMauKhaoSatTrucTuyen = (formId: string) =>
  asResult<SurveyForm>(get(path`${API_ENDPOINTS.GET_BIEU_MAU_KHAO_SAT}/${formId}`));

// The signed-in person's earlier answers.
export const getKetQuaKhaoSatByMe = (formId: string, roundId: string) =>
  asResult<SurveyResponse[]>(get(path`${API_ENDPOINTS.GET_CAU_TRA_LOI_KHAO_SAT}/khao-sat/${formId}/dot/${roundId}`));

/**
 * Has the same arguments and answer type as getKetQuaKhaoSatByMe, but another base and no khao-sat
 * segment before the form.
 */
export const getKetQuaKhaoSatCB = (formId: string, roundId: string) =>
  asResult<SurveyResponse[]>(get(path`${API_ENDPOINTS.GET_KET_QUA_KHAO_SAT_CB}/${formId}/dot/${roundId}`));

export const getDefaultDataKhaoSatSuKien = (eventId: string, kind: EventSurveyKind, ssoId: string) =>
  asResult<SurveyResponse>(get(path`${API_ENDPOINTS.DEFAULT_DATA_KHAO_SAT_SU_KIEN}/${eventId}/${kind}/${ssoId}`));

export const submitBieuMauKhaoSat = (submission: SurveySubmission) =>
  asResult(post(API_ENDPOINTS.SUBMIT_DANH_GIA_GV, submission, MESSAGE_CODE.GUI));

/**
 * The address is fixed, so only the body can tell which lesson is evaluated.
 */
export const postKetQuaKhaoSatTietHoc = (evaluation: LessonEvaluation) =>
  asResult(post(`${API_ENDPOINTS.LOP_TIN_CHI_ID}/tkb/sinh-vien/danh-gia`, evaluation, MESSAGE_CODE.GUI));
