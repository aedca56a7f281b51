/*
 * Fetches labour contracts by the page; test `status`, then read the page from `data.data`.
 */
import { API_ENDPOINTS } from '../endpoints';
import type { Page, PageQuery } from '../http/types';
import type { LabourContract } from '../records/contracts';
import { asResult, get } from './helpers';

export const getDanhSachHopDong = (query: PageQuery) =>
  asResult<Page<LabourContract>>(get(API_ENDPOINTS.DANH_SACH_HOP_DONG, query));
