/*
 * Covers research declarations from the lists that a form needs, through creating, changing and
 * deleting a declaration, to the totals per year. Reads pass their filters as a query, and writes
 * send a typed body, mostly with a message code for the outcome. A declaration's id links the
 * later calls to the one that was created, and a year's id leads to the totals.
 */
import type { FormCatalogue } from '@/core/store/types';

import { API_ENDPOINTS } from '../endpoints';
import { MESSAGE_CODE } from '../http/messages';
import type { Page, PageQuery } from '../http/types';
import type { ResearchType } from '../records/forms';
import type {
  ConversionMode,
  ConversionRequest,
  NewResearchDeclaration,
  ResearchConversionTotal,
  ResearchCvBody,
  ResearchDeclaration,
  ResearchDeclarationPeriod,
  ResearchTypeStatusCount,
  ResearchYear,
} from '../records/research';
import { asResult, del, get, path, post, put } from './helpers';

/** The academic years for which research is declared. */
export const getDanhSachNamHoc = () => asResult<ResearchYear[]>(get(API_ENDPOINTS.DANH_SACH_NAM_HOC));

export const dsLoaiHinhNCKH = (query: PageQuery) =>
  asResult<ResearchType[]>(get(API_ENDPOINTS.GET_LOAI_HINH_QLKH, query));

export const getSanPhamNCKH = (query: PageQuery) =>
  asResult<Page<ResearchDeclaration>>(get(API_ENDPOINTS.GET_SAN_PHAM_LOAI_HINH_QLKH, query));

export const getDanhMucNCKH = () => asResult<FormCatalogue[]>(get(API_ENDPOINTS.GET_DANH_MUC_QLKH));

/**
 * Takes the type for a new declaration and answers with the stored type, whereas updateKhaiBao
 * takes any part of the stored type.
 */
export const khaiBaoNCKHV2 = (declaration: NewResearchDeclaration) =>
  asResult<ResearchDeclaration>(post(API_ENDPOINTS.KHAI_BAO_NCKH_V2, declaration, MESSAGE_CODE.KHAI_BAO));

export const updateKhaiBao = (id: string, declaration: Partial<ResearchDeclaration>) =>
  asResult<ResearchDeclaration>(
    put(path`${API_ENDPOINTS.UPDATE_KHAI_BAO}/${id}/update/user`, declaration, MESSAGE_CODE.LUU),
  );

export const delKhaiBao = (id: string) =>
  asResult(del(path`${API_ENDPOINTS.DEL_KHAI_BAO}/${id}/delete/user`, MESSAGE_CODE.XOA));

/** Declarations with a similar title. */
export const kiemTraTenQLKH = (query: { textQuery: string }) =>
  asResult<ResearchDeclaration[]>(
    get(API_ENDPOINTS.TEXT_QUERY_TEN_NCKH, query, { message: MESSAGE_CODE.TEXT_QUERY_TEN_NCKH }),
  );

/**
 * The mode stands in the address and the request in the body, so both have to be given: id a1 with
 * mode GIO ends as a1?mode=GIO. No message code is passed.
 */
export const yeuCauQuyDoiGio = (id: string, mode: ConversionMode, request: ConversionRequest) =>
  asResult(post(path`${API_ENDPOINTS.QUY_DOI_GIO_DIEM}/${id}?mode=${mode}`, request));

/**
 * The person goes into the query here but into the path in thongKeGioDiemNCKH, although both start
 * from the same base and year.
 */
export const thongKeNCKH = (yearId: string, ssoId: string) =>
  asResult<ResearchTypeStatusCount[]>(get(path`${API_ENDPOINTS.THONG_KE_NCKH}/${yearId}/loai-hinh/general`, { ssoId }));

export const thongKeGioDiemNCKH = (yearId: string, ssoId: string, query: { mode: ConversionMode }) =>
  asResult<ResearchConversionTotal[]>(
    get(path`${API_ENDPOINTS.THONG_KE_NCKH}/${yearId}/quy-doi-gio-nckh/nhan-su/${ssoId}`, query),
  );

export const getDotKhaiBao = () => asResult<ResearchDeclarationPeriod[]>(get(API_ENDPOINTS.DOT_KHAI_BAO));
/**
 * The answer is typed with the id alone, so the caller can't read the sent CV back from it.
 */
export const postLyLich = (cv: ResearchCvBody) => asResult<{ _id: string }>(post(API_ENDPOINTS.LY_LICH_NS, cv));
