import type { Account } from '@/core/store/types';
import type { Period } from './common';

/** Becomes part of the account. */
export type UserRecord = Pick<Account, 'ssoId' | 'username' | 'fullname' | 'email'>;

/** A student whose parent is signed in. */
export type ChildStudent = { ssoId: string; ten?: string; ma?: string; anhDaiDienUrl?: string };

/** Students change their photos only during such a period. */
export type ProfileUpdatePeriod = Period & { kichHoat?: boolean };
