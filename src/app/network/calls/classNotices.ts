/*
 * Reads and creates the notices of administrative and credit classes, with a separate call for
 * each kind of class. The addresses ending in `pageable` take the query types declared here, those
 * ending in `page` take the common `PageQuery`. New notices are posted to the second group's
 * addresses, without the `page` at the end.
 */
import { API_ENDPOINTS } from '../endpoints';
import { MESSAGE_CODE } from '../http/messages';
import type { Page, PageQuery } from '../http/types';
import type { ClassNotice, NewClassNotice } from '../records/classNotices';
import { asResult, get, path, post } from './helpers';

/**
 * This `id` travels in the query, apart from the class id that the calls put into the address.
 */
type OlderPageQuery = { id: string; page: number; limit: number };
/**
 * Here the sender and the class are named in a nested `cond`, and there is no `id` beside the
 * page.
 */
type SentPageQuery = { page: number; limit: number; cond: { senderID: string; danhSachMaLopHanhChinh: string } };

/** The notices of an administrative class and of a credit class, as its students read them. */
export const getThongBaoLopHCSinhVien = (classId: string, query: OlderPageQuery) =>
  asResult<Page<ClassNotice>>(
    get(path`${API_ENDPOINTS.LOP_HANH_CHINH}/${classId}/sinh-vien/notification/pageable`, query),
  );

export const getThongBaoLopTCSinhVien = (classId: string, query: OlderPageQuery) =>
  asResult<Page<ClassNotice>>(
    get(path`${API_ENDPOINTS.LOP_TIN_CHI}/${classId}/sinh-vien/notification/pageable`, query),
  );

/** The notices that a lecturer sent to an administrative class, and to a credit class. */
export const apiGetThongBaoGui = (query: SentPageQuery, classId: string) =>
  asResult<Page<ClassNotice>>(
    get(path`${API_ENDPOINTS.LOP_HANH_CHINH}/${classId}/can-bo/notification/pageable`, query),
  );

/**
 * Takes the flat query, not the one with `cond` that `apiGetThongBaoGui` needs. In both, the class
 * id comes second, whereas the other calls take it first.
 */
export const apiGetThongBaoGuiTC = (query: OlderPageQuery, classId: string) =>
  asResult<Page<ClassNotice>>(
    get(path`${API_ENDPOINTS.LOP_TIN_CHI}/${classId}/giang-vien/notification/pageable`, query),
  );

export const getThongbaoLHC = (classId: string, query: PageQuery) =>
  asResult<Page<ClassNotice>>(get(path`${API_ENDPOINTS.LOP_HANH_CHINH_V2}/${classId}/notification/page`, query));

export const getThongBaoLTC = (classId: string, query: PageQuery) =>
  asResult<Page<ClassNotice>>(get(path`${API_ENDPOINTS.LOP_TIN_CHI_ID}/${classId}/notification/page`, query));

export const taoThongBaoLHC = (classId: string, notice: NewClassNotice) =>
  asResult<ClassNotice>(
    post(path`${API_ENDPOINTS.LOP_HANH_CHINH_V2}/${classId}/notification`, notice, MESSAGE_CODE.THEM_MOI),
  );

/**
 * Posts to the address that `getThongBaoLTC` reads: for `c1` this ends in `/c1/notification`, the
 * list in `/c1/notification/page`.
 */
export const taoThongBaoLTC = (classId: string, notice: NewClassNotice) =>
  asResult<ClassNotice>(
    post(path`${API_ENDPOINTS.LOP_TIN_CHI_ID}/${classId}/notification`, notice, MESSAGE_CODE.THEM_MOI),
  );
