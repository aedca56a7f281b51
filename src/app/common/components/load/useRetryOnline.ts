import { useEffect } from 'react';

import { networkState } from '@/platform/networkState';

/** Tries again what has failed as soon as a lost connection is back. */
export function useRetryOnline(hasFailed: boolean, retry: () => unknown) {
  useEffect(() => {
    if (!hasFailed) return undefined;
    let wasLost = false;
    return networkState.subscribe((isOnline) => {
      if (isOnline && wasLost) retry();
      wasLost = !isOnline;
    });
  }, [hasFailed, retry]);
}
