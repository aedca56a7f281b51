import dayjs from 'dayjs';

import { ECongViec } from '@/core/constants/personnel';

export const DEADLINES = { ALL: 'Tất cả', SOON: 'Sắp tới hạn', OVERDUE: 'Quá hạn' } as const;
const SOON_DAYS = 7;

export type TaskRole = typeof ECongViec.PHU_TRACH | typeof ECongViec.PHOI_HOP;

/** Where a task names the person who answers for it, or the units that take part. */
export const roleFields = {
  [ECongViec.PHU_TRACH]: 'caNhanPhuTrach.nhanSuSsoId',
  [ECongViec.PHOI_HOP]: 'donViPhoiHop.maDonVi',
};

export function deadlineFilter(choice: string, now: Date) {
  const due = { active: true, field: 'thoiGianKetThuc' };
  if (choice === DEADLINES.OVERDUE) return { ...due, operator: 'lt', values: [now.toISOString()] };
  if (choice !== DEADLINES.SOON) return {};
  return { ...due, operator: 'between', values: [now.toISOString(), dayjs(now).add(SOON_DAYS, 'day').toISOString()] };
}
