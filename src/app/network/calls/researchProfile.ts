import { settings } from '@/platform/settings';

import { API_ENDPOINTS } from '../endpoints';
import { NetWorkService } from '../http/service';
import type { Page, PageQuery } from '../http/types';
import type { ResearchActivity, ResearchAward, ResearchWork } from '../records/researchProfile';
import { asResult } from './helpers';

// This service stands on a host of its own and wants its own token. Without both it is off: no request goes out.
const ask = async (url: string, params?: object) => {
  const { url: baseURL, token } = settings.research;
  if (!baseURL || !token) return undefined;
  return NetWorkService.Get({ baseURL, url, params, headers: { Authorization: `Bearer ${token}` } });
};

export const getCongTrinhCuaToi = (query?: PageQuery & { isFiveYear: boolean }) =>
  asResult<Page<ResearchWork>>(ask(API_ENDPOINTS.LY_LICH_CONG_TRINH_CUA_TOI, query));
export const getNghienCuuKhoaHoc = (query: PageQuery & { mode: string }) =>
  asResult<Page<ResearchActivity>>(ask(API_ENDPOINTS.NGHIEN_CUU_KHOA_HOC, query));
export const getGiaiThuong = () => asResult<ResearchAward[]>(ask(API_ENDPOINTS.GIAI_THUONG));
