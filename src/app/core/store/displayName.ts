import type { Account } from './types';

/** Right after sign-in the gateway's user record stands under `data`, later its fields stand at the top level. */
export const displayName = (account?: Account | null, missing = '--') =>
  account?.data?.fullname || account?.fullname || missing;
