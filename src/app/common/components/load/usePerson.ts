import { getState } from '@/core/store/RXStore';
import type { Account } from '@/core/store/types';
import { useAccount } from '@/core/store/useAccount';
import { awaitAccount } from '@/network/session';

import { type Awaited, useLoad } from './useLoad';

/**
 * The signed-in person for what asks the gateway by their id or unit, or tells it who they are: `after: person` waits
 * until their profile is there. Right after signing in it is still on its way, and when that failed, it is asked for again.
 *
 * With `byId` it waits for no more than the id, which comes from another service. The profile is still asked for: what is
 * sent tells as much of the person as is known by then.
 */
export function usePerson({ byId = false } = {}): Awaited & { account: Account | null; ssoId: string } {
  const { account, isStaff } = useAccount();
  const hasProfile = Boolean(account?.ssoId && (isStaff ? account.maDonViChinh : account.ma));
  const { isLoading, hasFailed, reload } = useLoad(async () => {
    const person = hasProfile ? getState('app').account : await awaitAccount();
    // There are people without a unit.
    return person?.ssoId;
  }, [hasProfile]);
  const isKnown = byId ? Boolean(account?.ssoId) : hasProfile;
  return {
    account,
    ssoId: account?.ssoId ?? '',
    isLoading: !isKnown && isLoading,
    hasFailed: !isKnown && hasFailed,
    reload,
  };
}
