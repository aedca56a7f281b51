import { MESSAGE_CODE } from '../http/messages';
import type { Page, PageQuery } from '../http/types';
import type { LecturerEvaluation, LecturerEvaluationRecord, SurveyRound } from '../records/surveys';
import { asResult, get, path, post } from './helpers';

// Not the operations that `API_ENDPOINTS` knows under similar names.
const PATHS = {
  GET_DOT_DGGV_V2: '/tavlo/dot-khao-sat/danh-gia-giang-vien/hoc-ky',
  GET_DOT_DGGV: '/tavlo/dot-khao-sat/my/page',
  GET_GIANG_VIEN: '/tavlo/danh-gia-giang-vien/lop-hoc-phan',
  SUBMIT_DANH_GIA_GV: '/tavlo/danh-gia-giang-vien/me',
} as const;

/** The semester's round, if lecturers are evaluated then. */
export const getDotDGGVV2 = (semesterCode: string) =>
  asResult<SurveyRound>(get(path`${PATHS.GET_DOT_DGGV_V2}/${semesterCode}`));

export const getDotDGGV = (query: PageQuery) => asResult<Page<SurveyRound>>(get(PATHS.GET_DOT_DGGV, query));

/** The signed-in student's earlier evaluations in a class. */
export const getGiangVienDG = (classId: string) =>
  asResult<LecturerEvaluationRecord[]>(get(path`${PATHS.GET_GIANG_VIEN}/${classId}`));

export const submitDanhGiaGV = (evaluation: LecturerEvaluation) =>
  asResult(post(PATHS.SUBMIT_DANH_GIA_GV, evaluation, MESSAGE_CODE.GUI));
