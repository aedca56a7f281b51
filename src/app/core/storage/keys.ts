export const KEY_STORAGE = {
  ACCOUNT: 'ACCOUNT',
  LIST_ROLE: 'LIST_ROLE',
  RESPONSE_SSO: 'RESPONSE_SSO',
  USER_NAME: 'USER_NAME',
  LANGUAGUE: 'LANGUAGUE',
  BIRTH_DAY: 'BIRTH_DAY',
  SCHEDULE_HEIGHT: 'SCHEDULE_HEIGHT',
  RATING_APP: 'RATING_APP',
} as const;

export const KEY = { MUTE_NOTI: 'MUTE_NOTI' } as const;

export const STORAGE_KEY_TOKEN = 'TOKEN';
/** The child for whom a parent acts. */
export const STORAGE_KEY_SSOID_CON = 'APP_SSOID_CON';
/** True while a parent is signed in. */
export const STORAGE_KEY_PHUHUYNH = 'PHUHUYNH';
/** The user name with which somebody last signed in here. */
export const STORAGE_KEY_LAST_PERSON = 'LAST_PERSON';
/** The session of somebody who signed out here but not yet at the identity provider. */
export const STORAGE_KEY_LEFT_SESSION = 'LEFT_SESSION';
/** With the name of a schedule for teachers behind it: the user name of the last one who had entries there. */
export const STORAGE_KEY_TEACHER = 'TEACHER';
export const STORAGE_KEY_APP_THEME = 'APP_THEME';
/** True once somebody has turned down notifications when asked a second time. */
export const STORAGE_KEY_NO_NOTIFICATIONS = 'NO_NOTIFICATIONS';
