/**
 * Texts for errors, dialogs, validation and weekdays, found by `lookUp` as "namespace:key". `as
 * const` keeps the keys literal, so that `TextKey` can list them. Number keys become strings:
 * "error:404" gives 'Not Found'.
 */
export const error = {
  '-100': 'Connection errors! Please check the connection again.',
  0: 'Request Timeout',
  400: 'Bad Request',
  401: 'Unauthorized',
  402: 'Payment Required',
  403: 'Forbidden',
  404: 'Not Found',
  405: 'Method Not Allowed',
  406: 'Not Acceptable',
  407: 'Proxy Authentication Required',
  408: 'Request Timeout',
  409: 'Conflict',
  410: 'Gone',
  411: 'Length Required',
  412: 'Precondition Failed',
  413: 'Payload Too Large',
  414: 'URI Too Long',
  415: 'Unsupported Media Type',
  416: 'Range Not Satisfiable',
  417: 'Expectation Failed',
  500: 'Internal Server Error',
  501: 'Not Implemented',
  502: 'Bad Gateway',
  503: 'Service Unavailable',
  504: 'Gateway Timeout',
  505: 'HTTP Version Not Supported',
  have_error: 'An error occurred. Please try again later',
  error_on_request: 'An error occurred while sending the request',
  error_on_handle: 'An error occurred while processing data',
  server_error: 'Server Error',
} as const;

export const dialog = {
  error: 'Error',
  cancel: 'Cancel',
  warning: 'Warn',
  loading: 'Loading',
  select: 'Select',
} as const;

export const validation = { email_required: 'Email is required' } as const;

/**
 * Only the Vietnamese resources include this table. In English a missing text falls back to its
 * key, and since key and text are equal here, a weekday reads the same in both languages.
 */
export const arrayConst = {
  'Chủ Nhật': 'Chủ Nhật',
  'Thứ Hai': 'Thứ Hai',
  'Thứ Ba': 'Thứ Ba',
  'Thứ Tư': 'Thứ Tư',
  'Thứ Năm': 'Thứ Năm',
  'Thứ Sáu': 'Thứ Sáu',
  'Thứ Bảy': 'Thứ Bảy',
} as const;
