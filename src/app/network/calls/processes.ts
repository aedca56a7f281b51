import type { FormCatalogue } from '@/core/store/types';

import { API_ENDPOINTS } from '../endpoints';
import { MESSAGE_CODE } from '../http/messages';
import type { ServiceRequest } from '../records/processes';
import { asResult, del, get, path } from './helpers';

export const getDanhMucQLQT = (requestId: string) =>
  asResult<FormCatalogue[]>(get(path`${API_ENDPOINTS.GET_DANH_MUC_QLQT}/${requestId}`));

export const getThongTinMacDinhDonHanhChinh = (processId: string, formCode: string) =>
  asResult<Record<string, unknown>>(
    get(path`${API_ENDPOINTS.DEFAULTV_VALUE_FORM_DONG_QUY_TRINH}/${processId}/khai_bao/form/${formCode}`),
  );

export const getThongTinChinhSuaDonHanhChinh = (requestId: string) =>
  asResult<ServiceRequest>(get(path`${API_ENDPOINTS.EDIT_VALUE_FORM_DONG_QUY_TRINH}/${requestId}/user`));

export const delDonQuyTrinh = (requestId: string) =>
  asResult(del(path`${API_ENDPOINTS.EDIT_VALUE_FORM_DONG_QUY_TRINH}/${requestId}`, MESSAGE_CODE.XOA));
