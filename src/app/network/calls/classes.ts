import { API_ENDPOINTS } from '../endpoints';
import type { Page, PageQuery } from '../http/types';
import type { AdminClass, ClassLecturer, ClassSession, CreditClass } from '../records/classes';
import { asPayload, asResult, get, path } from './helpers';

// Administrative classes. The calls differ in what a student and a staff member get to see.
export const svGetLopHC = (query: PageQuery) =>
  asResult<Page<AdminClass>>(get(API_ENDPOINTS.GET_LOP_HC_SINH_VIEN, query));

export const getAllLopHC = (query?: PageQuery) => asResult<Page<AdminClass>>(get(API_ENDPOINTS.GET_LOP_HC, query));

export const getListSVLopHC = (classId: string) =>
  asResult<AdminClass>(get(path`${API_ENDPOINTS.GET_LIST_SINH_VIEN}/${classId}/sinh-vien`));

export const getListSVByLopHanhChinh = (classId: string) =>
  asResult<AdminClass>(get(path`${API_ENDPOINTS.GET_LOP_HC_SINH_VIEN_BY_ID}/${classId}/nhan-su`));

export const gvGetLopHCById = (classId: string) =>
  asResult<AdminClass>(get(path`${API_ENDPOINTS.LOP_HANH_CHINH}/${classId}`));

// Credit classes and their practice groups. Sessions are listed by the class's code, everything else by its id.
export const getLopTinChiSVTheoKyHoc = (query: PageQuery) =>
  asResult<Page<CreditClass>>(get(API_ENDPOINTS.LOP_TC_SINH_VIEN, query));

export const getLopTinChiGVTheoKyHoc = (query: PageQuery) =>
  asResult<Page<CreditClass>>(get(API_ENDPOINTS.LOP_TC_GIANG_VIEN, query));

export const getLopTCByIdSV = (classId: string) =>
  asResult<CreditClass>(get(path`${API_ENDPOINTS.LOP_TIN_CHI_ID}/${classId}/sinh-vien`));

export const getLopTCByIdGV = (classId: string) =>
  asResult<CreditClass>(get(path`${API_ENDPOINTS.LOP_TIN_CHI_ID}/${classId}/nhan-su`));

export const getListNhanSu = (query: PageQuery) => asResult<ClassLecturer[]>(get(API_ENDPOINTS.LIST_NHAN_SU, query));

export const getDanhSachBuoiHocSV = (classCode: string) =>
  asResult<ClassSession[]>(get(path`${API_ENDPOINTS.LOP_TIN_CHI_ID}/${classCode}/sinh-vien/thoi-khoa-bieu`));

export const getDanhSachBuoiHocGV = (classCode: string) =>
  asResult<ClassSession[]>(get(path`${API_ENDPOINTS.LOP_TIN_CHI_ID}/${classCode}/nhan-su/thoi-khoa-bieu`));

export const getThongTinLopCuaSV = (classId: string) =>
  asPayload<CreditClass>(get(path`${API_ENDPOINTS.GET_THONG_TIN_LOP_HP_SV}/${classId}/sinh-vien`));
