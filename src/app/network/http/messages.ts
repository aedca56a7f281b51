/*
 * Tells the outcome of a call in a toast. One table holds the texts, and its keys give both the
 * type of the codes and the constants that calls pass, so a new entry needs no second list. On
 * success the built-in text is looked up. On failure the server's words come first, but only for
 * codes that have a failure text.
 */
import { codes } from '@/core/constants/valueTable';
import { lookUp } from '@/core/i18n/instance';
import { showToastError, showToastSuccess } from '@/core/utils/interaction';

type Toasts = { success?: string; failure?: string };

/** What has no text here is told by the screen itself. */
const toasts = {
  DIEM_DANH_SINH_VIEN: { success: 'tavlo:Attendance_success', failure: 'tavlo:Attendance_failed' },
  DIEM_DANH_QR: { success: 'tavlo:Attendance_success', failure: 'tavlo:Attendance_failed' },
  READ_ALL_NOTIFY: { success: 'tavlo:Updated_noti_success', failure: 'tavlo:Updated_noti_failed' },
  KET_THUC_DIEM_DANH: { success: 'Đã kết thúc điểm danh', failure: 'tavlo:Da_co_loi_xay_ra' },
  CREATE_DON: { failure: 'tavlo:Da_co_loi_xay_ra' },
  TEXT_QUERY_TEN_NCKH: { failure: 'Chưa kiểm tra được tên đề tài có bị trùng hay không' },
  THEM_MOI: { success: 'tavlo:Add_success', failure: 'tavlo:Add_failed' },
  GUI: { success: 'tavlo:Send_success', failure: 'tavlo:Send_failed' },
  XOA: { success: 'tavlo:Del_success', failure: 'tavlo:Del_failed' },
  CAP_NHAT: { success: 'tavlo:Updated_success', failure: 'tavlo:Updated_failed' },
  LUU: { success: 'tavlo:Save_success', failure: 'tavlo:Save_failed' },
  BO_LUU: { success: 'tavlo:Un_save_success', failure: 'tavlo:Un_save_failed' },
  GUI_PHIEU_DIEM: { success: 'tavlo:Add_success' },
  KHAI_BAO: { success: 'tavlo:Declaration_success', failure: 'tavlo:Declaration_failed' },
  THANH_TOAN: { failure: 'tavlo:Da_co_loi_xay_ra' },
  DANG_KY: { success: 'tavlo:Register_success', failure: 'tavlo:Register_failed' },
} satisfies Record<string, Toasts>;

/**
 * `satisfies` checks the entries but keeps their literal keys, so this is a union of names and a
 * misspelt code doesn't compile.
 */
export type MessageCode = keyof typeof toasts;

/** What a call passes to have its success and its failure told in a toast. */
export const MESSAGE_CODE = codes(...(Object.keys(toasts) as MessageCode[]));

/**
 * Widened to `Toasts`, since entries such as GUI_PHIEU_DIEM lack a key that is read here.
 */
const toastsOf = (code?: MessageCode): Toasts => (code ? toasts[code] : {});

export const showSuccessMessage = (code?: MessageCode) => showToastSuccess(lookUp(toastsOf(code).success ?? ''));

/** The server's own words win over the built-in text. */
export const handleError = (code?: MessageCode, serverText?: string) => {
  const { failure } = toastsOf(code);
  // An entry without a failure text stays silent even if the server gave a reason. With `||`, a
  // blank server text falls back as well.
  if (failure) showToastError(serverText || lookUp(failure));
};
