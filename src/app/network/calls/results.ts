/*
 * Reads a student's grades, programme and graduation state, and the grades and inquiries around
 * them; nothing here writes. Answers come in more than one envelope, so each call is wrapped in
 * asResult, asBody or asPayload to suit its endpoint, and a changed endpoint may need another
 * wrapper. Calls about one major take its code as a path segment.
 */
import { API_ENDPOINTS } from '../endpoints';
import type { Page, PageQuery } from '../http/types';
import type {
  CalculatorCourse,
  CourseGrade,
  GradeInquiry,
  GraduationPeriod,
  GraduationProgress,
  ProgrammeCourse,
  SemesterGrade,
  StudentGrade,
  StudentMajors,
} from '../records/results';
import { asBody, asPayload, asResult, get, path } from './helpers';

export const getKhoaNganh = () => asResult<StudentMajors>(get(API_ENDPOINTS.KHOA_NGANH_SV));

// Grades.
export const getDiemMotMonCuThe = (classId: string | number) =>
  asResult<{ diemHpSvHk?: CourseGrade }>(get(path`${API_ENDPOINTS.GET_DIEM_MOT_MON_HOC_CU_THE}/${classId}`));

/**
 * Class c1 gives c1/sinh-vien/tong-hop/many: one list for the whole class, without paging.
 */
export const gvGetDiemSVLopTC = (classId: string) =>
  asResult<StudentGrade[]>(get(path`${API_ENDPOINTS.GV_GET_DIEM_SV_LOP_TC}/${classId}/sinh-vien/tong-hop/many`));

export const getThacMacDiem = (query: PageQuery) =>
  asResult<Page<GradeInquiry>>(get(API_ENDPOINTS.GET_CAU_TRA_LOI_THAC_MAC, query));

export const sinhVienGetDiemMonHocTheoKy = (query?: PageQuery) =>
  asResult<SemesterGrade[]>(get(API_ENDPOINTS.SV_GET_DIEM_MON_HOC_THEO_KY, query));

/**
 * The elements are typed unknown, so a caller has to narrow each one before reading a field.
 */
export const thongKeKetQuaHocTapTheoKy = (query: PageQuery, majorCode: string) =>
  asResult<unknown[]>(get(path`${API_ENDPOINTS.THONG_KE_KET_QUA_HOC_TAP}/${majorCode}`, query));

/**
 * The list sits inside an object and may be absent, so a caller needs a fallback for undefined.
 */
export const getDSMonGiaLap = () => asResult<{ dsDiem?: CalculatorCourse[] }>(get(API_ENDPOINTS.GET_DS_MON_GIA_LAP));

// Programme and graduation.
export const getChuongTrinhKhung = () => asBody<ProgrammeCourse[]>(get(API_ENDPOINTS.TIEN_TRINH_KHUNG));
export const getSongNganh = () => asBody<ProgrammeCourse[]>(get(API_ENDPOINTS.SONG_NGANH));

export const getTienTrinhThucTeSN = (majorCode: string) =>
  asBody<ProgrammeCourse[]>(get(path`${API_ENDPOINTS.TIEN_TRINH_THUC_TE_SN}/${majorCode}`));

export const getThongTinSinhVien = (majorCode: string) =>
  asPayload<GraduationProgress>(get(path`${API_ENDPOINTS.XET_TOT_NGHIEP}/${majorCode}`));

/**
 * Answers with one period, not with a list as the name of a similar call might suggest.
 */
export const getDotXetTN = () => asResult<GraduationPeriod>(get(API_ENDPOINTS.DOT_XET_TOT_NGHIEP));
