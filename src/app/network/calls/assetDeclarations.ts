import { API_ENDPOINTS } from '../endpoints';
import { MESSAGE_CODE } from '../http/messages';
import { NetWorkService } from '../http/service';
import type { Page, PageQuery } from '../http/types';
import type { AssetDeclaration, AssetDeclarationPeriod } from '../records/assetDeclarations';
import { asBody, asResult, get, path, post, put } from './helpers';

export const getKeKhaiTaiSan = (query: PageQuery) =>
  asBody<Page<AssetDeclarationPeriod>>(get(`${API_ENDPOINTS.DS_DOT_KE_KHAI_TAI_SAN}/page`, query));

/** The member's declaration in a period; null when there is none yet. */
export const getDetailKeKhai = (periodId: string) =>
  asResult<AssetDeclaration | null>(get(path`${API_ENDPOINTS.KE_KHAI_TAI_SAN}/${periodId}`));

/** What a new declaration starts with: the period, with the member's personnel data. */
export const getInfoKeKhaiTaiSan = (periodId: string) =>
  asResult<AssetDeclaration>(get(path`${API_ENDPOINTS.DS_DOT_KE_KHAI_TAI_SAN}/${periodId}`));

const messageOf = (isSent: boolean) => (isSent ? MESSAGE_CODE.GUI : MESSAGE_CODE.LUU);

export const saveKhaiBao = (id: string, declaration: AssetDeclaration, isSent: boolean) =>
  asResult(put(path`${API_ENDPOINTS.KE_KHAI_TAI_SAN}/${id}`, declaration, messageOf(isSent)));

export const saveNewKhaiBao = (declaration: AssetDeclaration, isSent: boolean) =>
  asResult(post(API_ENDPOINTS.KE_KHAI_TAI_SAN, declaration, messageOf(isSent)));

/** The declaration as a document: the answer is its bytes. */
export const exportKhaiBao = (id: string, periodId: string) =>
  NetWorkService.Get({
    url: path`${API_ENDPOINTS.KE_KHAI_TAI_SAN}/${id}/export-ke-khai/dot/${periodId}`,
    responseType: 'arraybuffer',
  });
