/*
 * Reads course syllabi with their materials, contents, lecturers and assessment forms. One
 * syllabus is fetched by its id in the path, and the other lists take their filters as a query, if
 * they take any.
 */
import { API_ENDPOINTS } from '../endpoints';
import type { Page, PageQuery } from '../http/types';
import type {
  AssessmentForm,
  CourseContentItem,
  CourseSyllabus,
  SyllabusLecturer,
  SyllabusMaterial,
} from '../records/syllabi';
import { asResult, get, path } from './helpers';

export const getHinhThucDanhGia = () => asResult<AssessmentForm[]>(get(API_ENDPOINTS.HINH_THUC_DANH_GIA));

export const getDeCuongHocPhan = (syllabusId: string) =>
  asResult<CourseSyllabus>(get(path`${API_ENDPOINTS.DE_CUONG_HOC_PHAN}/${syllabusId}`));

export const getDeCuongHocLieuSo = (query: PageQuery) =>
  asResult<Page<SyllabusMaterial>>(get(API_ENDPOINTS.DE_CUONG_HOC_LIEU, query));

export const getNoiDungHocPhan = (query: PageQuery) =>
  asResult<Page<CourseContentItem>>(get(API_ENDPOINTS.NOI_DUNG_HOC_PHAN, query));

/**
 * Answers with a plain list although it takes a page query.
 */
export const getDeCuongGV = (query: PageQuery) => asResult<SyllabusLecturer[]>(get(API_ENDPOINTS.DE_CUONG_GV, query));
