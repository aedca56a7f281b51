/*
 * Sets up two OpenID Connect clients from one gateway address, beside the fixed texts for portals
 * and roles. The second client is a copy of the first, so a changed endpoint, scope or redirect
 * reaches both.
 */
import { settings } from '@/platform/settings';
import type { SignInConfig } from '@/platform/signInClient';

const issuer = `${settings.gatewayUrl}/sso/realms/vuxa`;
/**
 * `endpoint('token')` gives the issuer followed by `/protocol/openid-connect/token`.
 */
const endpoint = (name: string) => `${issuer}/protocol/openid-connect/${name}`;

/** The client for students and staff. */
export const CONFIG_SSO: SignInConfig = {
  issuer,
  clientId: 'vuxa-connect',
  redirectUrl: 'vuxa.auth://SignIn',
  scopes: ['openid', 'profile'],
  serviceConfiguration: {
    authorizationEndpoint: endpoint('auth'),
    tokenEndpoint: endpoint('token'),
    userInfo: endpoint('userinfo'),
    revocationEndpoint: endpoint('revoke'),
    endSessionEndpoint: endpoint('logout'),
  },
};

/**
 * The copy is shallow: `scopes` and `serviceConfiguration` are shared with `CONFIG_SSO`, so
 * changing them in place would change both clients.
 */
export const CONFIG_SSO_PHU_HUYNH: SignInConfig = { ...CONFIG_SSO, clientId: 'vuxa-connect-ph' };

/** The resources of a person's permission list. The first two are portals that can be entered. */
export const CONG_TAVLO = {
  CONG_HOC_VIEN: 'cong-hoc-vien',
  CONG_CAN_BO: 'cong-can-bo',
  QLDT: 'quan-ly-dao-tao',
  CORE: 'danh-muc-chung',
  TCNS: 'to-chuc-nhan-su',
  CTSV: 'cong-tac-sinh-vien',
  VPS: 'van-phong-so',
  TC: 'tai-chinh',
  QLKH: 'quan-ly-khoa-hoc',
} as const;

export const VAI_TRO = {
  SINH_VIEN: 'Sinh viên',
  GIAO_VIEN: 'Giảng viên',
  CAN_BO: 'Cán bộ',
  NHAN_VIEN: 'Nhân viên',
  PHU_HUYNH: 'Phụ huynh',
  ADMIN: 'Admin',
  GUEST: 'Khách',
} as const;

/**
 * Teachers are `GIANG_VIEN` here but `GIAO_VIEN` in `VAI_TRO`, so a key of one record can't index
 * the other.
 */
export const ROLE_ACCOUNT = {
  SINH_VIEN: 'sinh_vien',
  GIANG_VIEN: 'giang_vien',
  CAN_BO: 'can_bo',
  NHAN_VIEN: 'nhan_vien',
} as const;
