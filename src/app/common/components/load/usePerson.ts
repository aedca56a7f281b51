import { getState } from '@/core/store/RXStore';
import type { Account } from '@/core/store/types';
import { useAccount } from '@/core/store/useAccount';
import { unlessRefused } from '@/network/http/refusals';
import { awaitAccount } from '@/network/session';

import { type Awaited, useLoad } from './useLoad';

/**
 * The signed-in person for what asks the gateway by their id or unit, or tells it who they are: `after: person` waits
 * until their profile is there. Right after signing in it is still on its way, and when that failed, it is asked for again.
 *
 * With `byId` it waits for no more than the id, which comes from another service. The profile is still asked for: what is
 * sent tells as much of the person as is known by then.
 *
 * `mayBeRefused` is for pages that only show the person, who may have no access to their profile. What a form saves would
 * lose its owner or their unit.
 */
export function usePerson({ byId = false, mayBeRefused = false } = {}): Awaited & {
  account: Account | null;
  ssoId: string;
} {
  const { account, isStaff } = useAccount();
  const hasProfile = Boolean(account?.ssoId && (isStaff ? account.maDonViChinh : account.ma));
  const { isLoading, hasFailed, reload } = useLoad(() => {
    // There are people without a unit.
    const ask = async () => (hasProfile ? getState('app').account : await awaitAccount())?.ssoId;
    return mayBeRefused ? unlessRefused(ask, null) : ask();
  }, [hasProfile, mayBeRefused]);
  const isKnown = byId ? Boolean(account?.ssoId) : hasProfile;
  return {
    account,
    ssoId: account?.ssoId ?? '',
    isLoading: !isKnown && isLoading,
    hasFailed: !isKnown && hasFailed,
    reload,
  };
}
