import { useCallback, useRef, useState } from 'react';

import { updateChinhSuaNS } from '@/network/calls/personnel';
import type { ProfileEditProposal } from '@/network/records/staff';

export type StoreProposal = (parts: Partial<ProfileEditProposal>) => Promise<boolean>;

/** The proposal as the gateway holds it. Whatever saves a part of it goes through `store`. */
export function useProposal(loaded: ProfileEditProposal) {
  const [proposal, setProposal] = useState(loaded);
  const latest = useRef(loaded);
  const queue = useRef(Promise.resolve(true));

  /** Saves run one after the other, each on top of what the one before has stored. */
  const store: StoreProposal = useCallback((parts) => {
    queue.current = queue.current.then(async () => {
      const next = { ...latest.current, ...parts };
      if (!(await updateChinhSuaNS(next._id ?? '', next))?.status) return false;
      latest.current = next;
      setProposal(next);
      return true;
    });
    return queue.current;
  }, []);

  return { proposal, store };
}
