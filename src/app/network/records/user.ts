import type { Account } from '@/core/store/types';
import type { Period } from './common';

// Two records whose fields become part of the account.
export type UserRecord = Pick<Account, 'ssoId' | 'username' | 'fullname' | 'email'>;
export type StudentProfile = Pick<
  Account,
  'ssoId' | 'ma' | 'ten' | 'gioiTinh' | 'ngaySinh' | 'email' | 'anhDaiDienUrl'
> & {
  lopHanhChinhList?: { ten?: string }[];
};

/** A student whose parent is signed in. */
export type ChildStudent = { ssoId: string; ten?: string; ma?: string; anhDaiDienUrl?: string };

/** Students change their photos only during such a period. */
export type ProfileUpdatePeriod = Period & { kichHoat?: boolean };
