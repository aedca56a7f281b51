import { API_ENDPOINTS } from '../endpoints';
import { MESSAGE_CODE } from '../http/messages';
import { NetWorkService } from '../http/service';
import type { Page, PageQuery } from '../http/types';
import type {
  AttendanceCode,
  AttendanceEntry,
  ClassSession,
  LessonContent,
  MakeUpRegistration,
  MakeUpRequest,
} from '../records/classes';
import { asPayload, asResult, get, inOneShape, path, post, put } from './helpers';

export const updateNoiDungCB = (sessionId: string, content: LessonContent) =>
  asResult<ClassSession>(put(path`${API_ENDPOINTS.ODOO_BUOI_HOC}/${sessionId}`, content, MESSAGE_CODE.CAP_NHAT));

/** Lecturers wait for these with a whole class before them, and ask again soon. */
const ATTENDANCE_LIMIT = 15_000;

/** Whoever wasn't marked yet may have no state at all. */
const withState = ({ trangThai = 'CHUA_DIEM_DANH' }: Partial<AttendanceEntry>) => ({ trangThai });

export const getChiTietDSDiemDanh = (sessionId: string) =>
  asPayload<AttendanceEntry[]>(
    inOneShape(
      get(path`${API_ENDPOINTS.ODOO_BUOI_HOC}/${sessionId}/diem-danh/nguoi-hoc/many`, undefined, {
        timeLimit: ATTENDANCE_LIMIT,
      }),
      withState,
    ),
  );

/**
 * Shows no toast, since the caller sends it again until it is answered. Lecturers never act for a child. A student without
 * a user has null for one: a service may refuse a mark that lacks the key.
 */
export const diemDanhNguoiDay = (sessionId: string, entry: AttendanceEntry) =>
  asResult(
    NetWorkService.Post(
      {
        url: path`${API_ENDPOINTS.ODOO_BUOI_HOC}/${sessionId}/diem-danh/nguoi-day`,
        body: { ...entry, idUser: entry.idUser ?? null },
      },
      { timeLimit: ATTENDANCE_LIMIT, noCon: true },
    ),
  );

export const checkAllDiemDanh = (sessionId: string) =>
  asResult(
    post(
      path`${API_ENDPOINTS.ODOO_BUOI_HOC}/${sessionId}/diem-danh/co-mat/all`,
      undefined,
      MESSAGE_CODE.DIEM_DANH_SINH_VIEN,
    ),
  );

export const ketThucDiemDanh = (sessionId: string) =>
  asResult(
    post(
      path`${API_ENDPOINTS.ODOO_BUOI_HOC}/${sessionId}/diem-danh/ket-thuc`,
      undefined,
      MESSAGE_CODE.KET_THUC_DIEM_DANH,
    ),
  );

/** The signed-in student is present: the lecturer's code says so. */
export const diemDanhTKB = (code: AttendanceCode) =>
  asResult(post(API_ENDPOINTS.DIEM_DANH_TKB, code, MESSAGE_CODE.DIEM_DANH_QR));

export const dangKyDayBu = (request: MakeUpRequest) =>
  asResult<MakeUpRegistration>(post(API_ENDPOINTS.DANG_KY_DAY_BU, request, MESSAGE_CODE.DANG_KY));

export const getLichSuDangKyDayBu = (query: PageQuery) =>
  asResult<Page<MakeUpRegistration>>(get(API_ENDPOINTS.LICH_SU_DAY_BU, query));
