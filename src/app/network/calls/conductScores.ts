/*
 * Fetches conduct scoring rounds, their forms and entered points, and sends score sheets and
 * evidence declarations. Calls wrapped in `asResult` need their `status` tested before `data.data`
 * is read; those wrapped in `asBody` give the payload in `data`, or nothing after a failure.
 */
import { API_ENDPOINTS } from '../endpoints';
import { MESSAGE_CODE } from '../http/messages';
import type { Page, PageQuery } from '../http/types';
import type {
  ConductScoringRound,
  ConductSheetRecord,
  ConductSheetSubmission,
  EvidenceConfig,
  EvidenceDeclaration,
  NewEvidenceDeclaration,
  ScoreAnswer,
  Scorer,
} from '../records/conductScores';
import type { SurveyForm } from '../records/surveys';
import { asBody, asResult, get, path, post } from './helpers';

/**
 * The sort is fixed here: descending by `kyHoc`, so callers get the highest first.
 */
export const getDanhSachDotChamDiem = () =>
  asResult<ConductScoringRound[]>(get(API_ENDPOINTS.DS_DOT_CHAM_DIEM, { sort: { kyHoc: -1 } }));

export const getChiTietPhieuDiem = (formId: string) =>
  asBody<SurveyForm>(get(path`${API_ENDPOINTS.CHI_TIET_PHIEU_DIEM}/${formId}`));

/**
 * Both values become path segments, the round first and then the role.
 */
export const getDiemCuaPhieuDaNhap = (roundId: string, role: Scorer) =>
  asResult<ConductSheetRecord>(get(path`${API_ENDPOINTS.DIEM_DA_NHAP}/${roundId}/${role}`));

/** The points that declared evidence earned. */
export const getDiemCuaPhieu = (roundId: string, ssoId: string) =>
  asBody<ScoreAnswer[]>(get(path`${API_ENDPOINTS.DIEM_DA_NHAP}/diem-minh-chung/${roundId}/${ssoId}`));

export const guiPhieuDiem = (sheet: ConductSheetSubmission) =>
  asResult(post(API_ENDPOINTS.GUI_PHIEU_DIEM, sheet, MESSAGE_CODE.GUI_PHIEU_DIEM));

/**
 * The condition is fixed, so callers can't ask for entries whose `dungChoSuKien` is true.
 */
export const getDanhSachMinhChung = () =>
  asBody<EvidenceConfig[]>(get(API_ENDPOINTS.DS_MINH_CHUNG, { condition: { dungChoSuKien: false } }));

export const getDanhSachLichSuKhaiBao = (query: PageQuery) =>
  asBody<Page<EvidenceDeclaration>>(get(API_ENDPOINTS.DS_LICH_SU_KHAI_BAO, query));

export const guiKhaiBaoMinhChung = (declaration: NewEvidenceDeclaration) =>
  asResult<EvidenceDeclaration>(post(API_ENDPOINTS.KHAI_BAO_MINH_CHUNG, declaration, MESSAGE_CODE.KHAI_BAO));
