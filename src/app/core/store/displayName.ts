/*
 * Picks the name to show for an account, passing over empty texts as well as absent ones.
 */
import type { Account } from './types';

export const displayName = (account?: Account | null, missing = '--') =>
  account?.fullname || account?.data?.fullname || missing;
