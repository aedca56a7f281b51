/*
 * Builds the requests for assets, for their transfers and usage, and for taking inventory. The
 * lists that come by the page take a `PageQuery`, and the reads are typed through `asBody`,
 * whereas the one write goes through `asResult`. Callers therefore get differently typed answers
 * from the two kinds.
 */
import { API_ENDPOINTS } from '../endpoints';
import type { Page, PageQuery } from '../http/types';
import type {
  AssetRecord,
  AssetTransferEntry,
  AssetUsageEntry,
  InventoryAssetRow,
  InventoryCheckEntry,
  InventoryRoom,
  InventoryRound,
  UsageCondition,
} from '../records/assets';
import { asBody, asResult, get, path, put } from './helpers';

export const getListTaiSanVatTu = (query: PageQuery) =>
  asBody<Page<AssetRecord>>(get(API_ENDPOINTS.DS_TAI_SAN_VAT_TU, query));

/**
 * Asks for one asset under the `qr` segment: for `A1` the address ends in `/qr/A1`.
 */
export const getChiTietTaiSanVatTu = (assetId: string) =>
  asBody<AssetRecord>(get(path`${API_ENDPOINTS.TAI_SAN_VAT_TU}/qr/${assetId}`));

export const getListLichSuDieuChuyenTaiSan = (query: PageQuery) =>
  asBody<Page<AssetTransferEntry>>(get(API_ENDPOINTS.LICH_SU_DIEU_CHUYEN_TAI_SAN, query));

export const getListLichSuSuDungTaiSan = (query: PageQuery) =>
  asBody<Page<AssetUsageEntry>>(get(API_ENDPOINTS.LICH_SU_SU_DUNG_TAI_SAN, query));

export const getListTinhTrangSuDung = () => asBody<UsageCondition[]>(get(API_ENDPOINTS.TINH_TRANG_SU_DUNG));

// Inventory: periods, their rooms, and the assets to check in a room.
export const getListDotKiemKeTaiSan = (query: PageQuery) =>
  asBody<Page<InventoryRound>>(get(API_ENDPOINTS.DS_DOT_KIEM_KE, query));

export const getListPhongKiemKeTaiSan = (query: PageQuery) =>
  asBody<Page<InventoryRoom>>(get(API_ENDPOINTS.DS_PHONG_KIEM_KE, query));

export const getListTaiSanKiemKe = (query: PageQuery) =>
  asBody<Page<InventoryAssetRow>>(get(API_ENDPOINTS.DS_TAI_SAN_KIEM_KE, query));

/**
 * The inventory has its own call for usage conditions, with the same record type as
 * `getListTinhTrangSuDung` but another endpoint constant.
 */
export const getListKiemKeTinhTrangSuDung = () => asBody<UsageCondition[]>(get(API_ENDPOINTS.DS_TINH_TRANG_SU_DUNG));

/**
 * Takes a list even for one asset, which is then its only entry. The period stands in the address
 * and not in the body.
 */
export const putKiemKeTaiSan = (periodId: string, check: { danhSachKiemKe: InventoryCheckEntry[] }) =>
  asResult(put(path`${API_ENDPOINTS.KIEM_KE_TAI_SAN}/${periodId}/kiem-ke/many`, check));
