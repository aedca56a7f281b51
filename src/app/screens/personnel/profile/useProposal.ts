import { useCallback, useRef, useState } from 'react';

import { updateChinhSuaNS } from '@/network/calls/personnel';
import type { ProfileEditProposal } from '@/network/records/staff';

import { clearing } from '../fields/description';

export type StoreProposal = (parts: Partial<ProfileEditProposal>) => Promise<boolean>;

/** The proposal as the gateway holds it. Whatever saves a part of it goes through `store`. */
export function useProposal(loaded: ProfileEditProposal) {
  const [proposal, setProposal] = useState(loaded);
  // After a failure, the gateway may hold what the person has taken back since.
  const [isInDoubt, setIsInDoubt] = useState(false);
  const latest = useRef(loaded);
  const queue = useRef(Promise.resolve(true));

  /** Saves run one after the other, each on top of what the one before has stored. */
  const store: StoreProposal = useCallback((parts) => {
    queue.current = queue.current.then(async () => {
      const next = { ...latest.current, ...parts };
      const isStored = !!(await updateChinhSuaNS(next._id ?? '', next))?.status;
      setIsInDoubt(!isStored);
      if (!isStored) {
        latest.current = clearing(next, latest.current);
        return false;
      }
      latest.current = next;
      setProposal(next);
      return true;
    });
    return queue.current;
  }, []);

  return { proposal, isInDoubt, store };
}
