import type { PersonnelRecord } from '@/core/store/types';

import { API_ENDPOINTS } from '../endpoints';
import { MESSAGE_CODE } from '../http/messages';
import type { PageQuery } from '../http/types';
import type { Draft } from '../records/common';
import type { ProfileEditProposal } from '../records/staff';
import { asBody, asResult, get, path, put } from './helpers';

export const getGiangVienProfile = (query?: PageQuery) =>
  asResult<PersonnelRecord>(get(API_ENDPOINTS.GV_PROFILE, query));

export const thongTinNhanSuMe = () => asBody<PersonnelRecord>(get(API_ENDPOINTS.THONG_TIN_NHAN_SU_ME));

// The version of the record that the staff member edits and hands in.
export const getThongTinChinhSua = () => asResult<ProfileEditProposal>(get(API_ENDPOINTS.CHINH_SUA_INFO));
export const lichSuChinhSuaNhanSu = () => asResult<ProfileEditProposal[]>(get(API_ENDPOINTS.LICH_SU_CHINH_SUA_NHAN_SU));

export const updateChinhSuaNS = (id: string, proposal: Draft<ProfileEditProposal>) =>
  asResult<ProfileEditProposal>(
    put(path`${API_ENDPOINTS.UPDATE_BAN_CHINH_SUA}/${id}`, proposal, MESSAGE_CODE.CAP_NHAT),
  );

/** Hands the proposal in with its signed files; it can't be edited afterwards. */
export const khoaChinhSua = (command: { listFileUrl: string[] }, id: string) =>
  asResult(put(path`${API_ENDPOINTS.KHOA_CHINH_SUA}/${id}`, command));
