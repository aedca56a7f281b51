/*
 * Fetches bills, fees, transactions and wallet totals, creates payments and reads payment
 * settings. Each call hands back the whole result: test `status`, then read `data.data`.
 */
import type { ESettingKey } from '@/core/constants/payments';

import { API_ENDPOINTS } from '../endpoints';
import { MESSAGE_CODE } from '../http/messages';
import type { Page, PageQuery } from '../http/types';
import type {
  Bill,
  BillItem,
  FeeItem,
  PaymentAccountSetting,
  PaymentOrder,
  PaymentTransaction,
  WalletTotals,
} from '../records/finance';
import { asResult, get, path, post } from './helpers';

/**
 * The intersection makes `page` and `limit` compulsory here; the other lists take a plain
 * `PageQuery`.
 */
export const getListInvoiceV2 = (query: PageQuery & { page: number; limit: number }) =>
  asResult<Page<Bill>>(get(API_ENDPOINTS.GET_LIST_INVOICE_V2, query));

export const getListBillItemV2 = (query: PageQuery) =>
  asResult<BillItem[]>(get(API_ENDPOINTS.GET_LIST_BILL_ITEM_V2, query));

export const getTransactionV2 = (query: PageQuery) =>
  asResult<PaymentTransaction[]>(get(API_ENDPOINTS.GET_TRANSACTION, query));

export const getFromWallet = () => asResult<WalletTotals>(get(API_ENDPOINTS.GET_FROM_WALLET));

export const createTransaction = (order: PaymentOrder) =>
  asResult<PaymentTransaction>(post(API_ENDPOINTS.CREATE_TRANSACTION_ME, order, MESSAGE_CODE.THANH_TOAN));

/**
 * Ties each setting key to the type of its value. `getSetting` accepts only the keys listed here,
 * so another setting needs an entry first.
 */
type SettingValues = { [ESettingKey.THONG_TIN_THANH_TOAN]: PaymentAccountSetting };

/** A setting of the gateway or, when one is named, of the service behind it. */
export function getSetting<Key extends keyof SettingValues>(key: Key, service?: string) {
  const address = path`${API_ENDPOINTS.GET_SETTING_CONFIG}/${key}/value`;
  // An empty `service` counts as none. A named one is put in front as it stands, without the
  // encoding that `path` gives `key`.
  return asResult<SettingValues[Key]>(get(service ? `/${service}/${address}` : address));
}

/** What one unit of a paid service costs. */
export const getMucThu = (id: string) => asResult<FeeItem>(get(path`${API_ENDPOINTS.MUC_THU_ME_DETAIL}/${id}`));
