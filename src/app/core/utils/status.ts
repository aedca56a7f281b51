import type { BadgeScheme } from '@/platform/kit/Badge';

import { ETrangThaiDiemDanh, ETrangThaiDoiLichHoc } from '../constants/classes';
import { TT_THANH_TOAN_TS } from '../constants/payments';
import { translate, type TextKey } from '../i18n/translate';

const paymentColors: Record<string, 'green' | 'yellow' | 'red' | 'default'> = {
  [TT_THANH_TOAN_TS.DA_THANH_TOAN_DU]: 'green',
  [TT_THANH_TOAN_TS.CHUA_THANH_TOAN_DU]: 'yellow',
  [TT_THANH_TOAN_TS.THANH_TOAN_THIEU]: 'red',
  [TT_THANH_TOAN_TS.CHUA_THANH_TOAN]: 'red',
  [TT_THANH_TOAN_TS.DONG_THANH_TOAN]: 'red',
  [TT_THANH_TOAN_TS.THANH_TOAN_THUA]: 'default',
};

/** The badge colour for the label of a bill's state. */
export const getStatusPaymentColorByValue = (label?: string) => paymentColors[label ?? ''] ?? 'green';

/** What a badge shows: its text and its colour scheme. */
export type StatusInfo = { label: string; type: BadgeScheme };

const attendance: Record<string, { label: TextKey; type: BadgeScheme }> = {
  [ETrangThaiDiemDanh.CO_MAT]: { label: 'tavlo:Attendance', type: 'green' },
  [ETrangThaiDiemDanh.DA_DIEM_DANH]: { label: 'tavlo:Attendance_has_been_taken', type: 'green' },
  [ETrangThaiDiemDanh.VANG_CO_PHEP]: { label: 'tavlo:Absence_with_permission', type: 'yellow' },
  [ETrangThaiDiemDanh.VANG_KHONG_PHEP]: { label: 'tavlo:Absence_without_permission', type: 'yellow' },
  [ETrangThaiDiemDanh.MUON_VE_SOM]: { label: 'tavlo:Back_early', type: 'blue' },
};
const notTaken = { label: 'tavlo:No_attendance_yet', type: 'red' } as const;

/** The attendance of a class session or of a student in it. */
export function infoDiemDanh(state?: string): StatusInfo {
  const { label, type } = attendance[state ?? ''] ?? notTaken;
  return { label: translate(label), type };
}

const pending: StatusInfo = { label: 'Chưa duyệt', type: 'info' };
const reschedules: Record<string, StatusInfo> = {
  [ETrangThaiDoiLichHoc.CHAP_NHAN]: { label: 'Chấp nhận', type: 'success' },
  [ETrangThaiDoiLichHoc.TU_CHOI]: { label: 'Từ chối', type: 'error' },
};

/** The state of a request to move a session. */
export const infoDoiLichHoc = (state?: string): StatusInfo => reschedules[state ?? ''] ?? pending;
