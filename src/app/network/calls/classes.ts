import { ABSENCES } from '@/core/constants/classes';
import { knownName } from '@/core/utils/person';

import { API_ENDPOINTS } from '../endpoints';
import type { Page, PageQuery } from '../http/types';
import type { AdminClass, ClassLecturer, ClassSession, CreditClass } from '../records/classes';
import { asPayload, asResult, get, inOneShape, path } from './helpers';

/** Some lecturers are named in their own record only. */
const withName = ({ tenNhanSu, maNhanSu, nhanSu }: ClassLecturer): ClassLecturer => ({
  tenNhanSu: tenNhanSu || knownName(nhanSu),
  maNhanSu: maNhanSu || nhanSu?.maCanBo,
});

/** Only the start of some sessions tells their day, and a student's absence stands in either of two states. */
const withDay = (session: ClassSession): Partial<ClassSession> => {
  const { ngay, thoiGianBatDau, trangThaiDiemDanhCaNhan: own, trangThaiDiemDanh } = session;
  return {
    ngay: ngay || thoiGianBatDau,
    trangThaiDiemDanhCaNhan: [own, trangThaiDiemDanh].find((state) => state && ABSENCES.includes(state)) ?? own,
  };
};

const withDays = ({ thoiKhoaBieuList }: CreditClass): Partial<CreditClass> => ({
  thoiKhoaBieuList: thoiKhoaBieuList?.map((session) => ({ ...session, ...withDay(session) })),
});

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
  asResult<CreditClass>(inOneShape(get(path`${API_ENDPOINTS.LOP_TIN_CHI_ID}/${classId}/sinh-vien`), withDays));

export const getLopTCByIdGV = (classId: string) =>
  asResult<CreditClass>(inOneShape(get(path`${API_ENDPOINTS.LOP_TIN_CHI_ID}/${classId}/nhan-su`), withDays));

export const getListNhanSu = (query: PageQuery) =>
  asResult<ClassLecturer[]>(inOneShape(get(API_ENDPOINTS.LIST_NHAN_SU, query), withName));

export const getDanhSachBuoiHocSV = (classCode: string) =>
  asResult<ClassSession[]>(
    inOneShape(get(path`${API_ENDPOINTS.LOP_TIN_CHI_ID}/${classCode}/sinh-vien/thoi-khoa-bieu`), withDay),
  );

export const getDanhSachBuoiHocGV = (classCode: string) =>
  asResult<ClassSession[]>(
    inOneShape(get(path`${API_ENDPOINTS.LOP_TIN_CHI_ID}/${classCode}/nhan-su/thoi-khoa-bieu`), withDay),
  );

export const getThongTinLopCuaSV = (classId: string) =>
  asPayload<CreditClass>(get(path`${API_ENDPOINTS.GET_THONG_TIN_LOP_HP_SV}/${classId}/sinh-vien`));
