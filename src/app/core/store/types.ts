/** What the identity provider's sign-in gave; kept to refresh the token and to end the session. */
export type SsoSession = {
  accessToken: string;
  refreshToken?: string;
  idToken?: string;
  /** The client that signed in: only it can refresh and end this session. */
  clientId: string;
};

/** The claims of the identity provider's userinfo answer. */
export type SsoUserInfo = {
  family_name?: string;
  given_name?: string;
  preferred_username?: string;
  realm_access?: { roles?: string[] };
};

/** An entry of the permission list; `rsname` names the resource, two of which are portals. */
export type PortalRole = { rsid?: string; rsname: string };

/**
 * The signed-in person. Built at sign-in, then merged with the gateway's records: right after sign-in the user
 * record stands under `data`, later its fields stand at the top level. Read the name with `displayName`.
 */
export type Account = {
  token?: string;
  accessToken?: string;
  /** The portal's resource name. */
  vai_tro?: string;
  role?: string;
  vaiTro?: string;
  ChucVu?: string;
  isCanBo?: boolean;
  /** Selects the staff variant of screens and calls. */
  isGiaoVien?: boolean;
  isPhuHuynh?: boolean;
  language?: string;
  username?: string;
  HoVaTen?: string;
  hoTen?: string;
  fullname?: string;
  ssoId?: string;
  ten?: string;
  ma?: string;
  maCanBo?: string;
  email?: string;
  gioiTinh?: string;
  ngaySinh?: string;
  anhDaiDienUrl?: string;
  data?: { fullname?: string; ssoId?: string; username?: string; [field: string]: unknown };
  [field: string]: unknown;
};

/** One kind of calendar entry and the colour that the person gave it. */
export type CalendarColorSetting = { loaiLich: string; maMau: string };

/** The choices of a form field that the server defines, under the catalogue's code. */
export type FormCatalogue = { ma?: string; [field: string]: unknown };

/** The staff member's personnel record as the gateway returns it. */
export type PersonnelRecord = Record<string, unknown>;
