import dayjs from 'dayjs';

import { ECongViec } from '@/core/constants/personnel';
import type { Account } from '@/core/store/types';

export const DEADLINES = { ALL: 'Tất cả', SOON: 'Sắp tới hạn', OVERDUE: 'Quá hạn' } as const;
const SOON_DAYS = 7;

export type TaskRole = typeof ECongViec.PHU_TRACH | typeof ECongViec.PHOI_HOP;

/** The tasks for which the person answers, or in which their unit takes part. */
export const roleFilter = (role: TaskRole, account: Pick<Account, 'ssoId' | 'maDonViChinh'>) => ({
  active: true,
  operator: 'in',
  ...(role === ECongViec.PHU_TRACH
    ? { field: 'caNhanPhuTrach.nhanSuSsoId', values: [account.ssoId] }
    : { field: 'donViPhoiHop.maDonVi', values: [account.maDonViChinh] }),
});

export function deadlineFilter(choice: string, now: Date) {
  const due = { active: true, field: 'thoiGianKetThuc' };
  if (choice === DEADLINES.OVERDUE) return { ...due, operator: 'lt', values: [now.toISOString()] };
  if (choice !== DEADLINES.SOON) return {};
  return { ...due, operator: 'between', values: [now.toISOString(), dayjs(now).add(SOON_DAYS, 'day').toISOString()] };
}
