/*
 * Lists library visits and checks a visitor in with a scanned code; both calls hand back the whole
 * result.
 */
import { API_ENDPOINTS } from '../endpoints';
import type { Page, PageQuery } from '../http/types';
import type { LibraryCheckIn, LibraryVisit } from '../records/library';
import { asResult, get, post } from './helpers';

type LibraryQuery = Pick<PageQuery, 'page' | 'limit' | 'sort'> & {
  /**
   * The filter is named `cond` here, not `condition`. Both ends of the time range are compulsory
   * and inclusive; `buoi` may be left out.
   */
  cond: { buoi?: string; createdAt: { $lte: string; $gte: string } };
};

export const getHistoryThuVien = (query: LibraryQuery) =>
  asResult<Page<LibraryVisit>>(get(API_ENDPOINTS.GET_HISTORY_THU_VIEN, query));

export const checkInThuVien = (code: { qrCode: string }) =>
  asResult<LibraryCheckIn>(post(API_ENDPOINTS.CHECK_IN_THU_VIEN, code));
