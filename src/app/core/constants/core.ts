import { codes } from './valueTable';

/** The wait before a tapped notification opens its screen: while the app runs, and when the tap started it. */
export const SHORT_DELAY = 1000;
export const LONG_DELAY = 4500;

export const CODE_SUCCESS = 200;
export const ERROR_NETWORK_CODE = -100;
export const RESULT_CODE_PUSH_OUT = 401;
export const STATUS_TIME_OUT = 'ECONNABORTED';
export const CODE_TIME_OUT = 408;

/** A page with fewer rows ends a list. */
export const LIMIT_OF_PAGE = 10;
export const MAX_NEWS_SWIPEHOME = 10;

/** The tabs of the main shell, by position. */
export const TAB_MAIN = {
  TRANG_CHU: 0,
  GOC_HOC_TAP: 1,
  WALL: 2,
  TIEN_ICH: 3,
  CA_NHAN: 4,
} as const;

/** What a push notification points to; any other kind is an ordinary notification. */
export const TYPE_NOTIFICATION = codes(
  'DICH_VU_MOT_CUA',
  'LOP_HANH_CHINH',
  'LOP_TIN_CHI',
  'DIEM_DANH',
  'DAILY_NOTIF_ALL',
  'LICH_TUAN',
);
