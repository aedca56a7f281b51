import dayjs from 'dayjs';

import { ECongViec } from '@/core/constants/personnel';

export const DEADLINES = { ALL: 'Tất cả', SOON: 'Sắp tới hạn', OVERDUE: 'Quá hạn' } as const;
const SOON_DAYS = 7;

export type TaskRole = typeof ECongViec.PHU_TRACH | typeof ECongViec.PHOI_HOP;

/** Where a task names the person who answers for it, or the units that take part. */
const roleFields = {
  [ECongViec.PHU_TRACH]: 'caNhanPhuTrach.nhanSuSsoId',
  [ECongViec.PHOI_HOP]: 'donViPhoiHop.maDonVi',
};

export const roleFilter = (role: TaskRole, concerned?: string | null) => ({
  active: true,
  field: roleFields[role],
  values: [concerned],
  operator: 'in',
});

/** A task has the whole day on which it is due. */
export function deadlineFilter(choice: string, now: Date) {
  const due = { active: true, field: 'thoiGianKetThuc' };
  const today = dayjs(now).startOf('day');
  if (choice === DEADLINES.OVERDUE) return { ...due, operator: 'lt', values: [today.toISOString()] };
  if (choice !== DEADLINES.SOON) return {};
  const end = today.add(SOON_DAYS, 'day').endOf('day');
  return { ...due, operator: 'between', values: [today.toISOString(), end.toISOString()] };
}
