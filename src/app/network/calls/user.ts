/*
 * Identifies the signed-in person, reads their profile and children, registers their device for
 * notifications and updates their photos. The identity comes from the sign-in provider, the rest
 * from the app's own endpoints.
 */
import { CONFIG_SSO } from '@/core/constants/signIn';
import type { SsoUserInfo, StudentProfile } from '@/core/store/types';

import { API_ENDPOINTS } from '../endpoints';
import { NetWorkService } from '../http/service';
import type { PageQuery } from '../http/types';
import type { ChildStudent, ProfileUpdatePeriod, UserRecord } from '../records/user';
import { asResult, get, put } from './helpers';

/**
 * Registering and removing a device send this same body.
 */
type Device = { playerId: string };

/** Who is signed in, as the identity provider tells it. */
export const getUserInfo = async () =>
  (await get(CONFIG_SSO.serviceConfiguration.userInfo))?.data as SsoUserInfo | undefined;

export const getUserMe = () => asResult<UserRecord>(get(API_ENDPOINTS.GET_INFO_ME));
export const getStudentProfile = (query?: PageQuery) =>
  asResult<StudentProfile>(get(API_ENDPOINTS.STUDENT_PROFILE, query));

/**
 * Sets noCon because the list belongs to the signed-in person and not to a child they act for.
 */
export const getDanhSachCon = () =>
  asResult<ChildStudent[]>(get(API_ENDPOINTS.GET_DANH_SACH_CON, undefined, { noCon: true }));

// Where push notifications for the person go.
export const khoiTaoOneSignal = (device: Device) => asResult(put(API_ENDPOINTS.INIT_ONE_SIGNAL, device));
/**
 * Calls NetWorkService directly to send a body with the DELETE and to name the child explicitly;
 * childId may be undefined.
 */
export const delOnesignal = (device: Device, childId?: string) =>
  asResult(NetWorkService.Delete({ url: API_ENDPOINTS.INIT_ONE_SIGNAL, body: device }, { childId }));

/**
 * Sends the photo's address, not the image, so the upload has to be finished before this call.
 */
export const updateInfoSinhVien = (photo: { anhDaiDienUrl: string }) =>
  asResult(put(`${API_ENDPOINTS.SINH_VIEN_UPDATE}/me`, photo));
/** The photo by which face recognition knows the student. */
export const updateInfoAvatarSinhVien = (photo: { faceRegImgUrl: string }) =>
  asResult(put(`${API_ENDPOINTS.SINH_VIEN_UPDATE}/me/face-reg`, photo));
export const getDotCapNhatHoSo = (query: PageQuery) =>
  asResult<ProfileUpdatePeriod[]>(get(`${API_ENDPOINTS.DOT_CAP_NHAT_HO_SO}/many`, query));
