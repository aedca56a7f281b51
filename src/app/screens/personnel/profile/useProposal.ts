import { useCallback, useRef, useState } from 'react';

import { translate } from '@/core/i18n/translate';
import { showToastError } from '@/core/utils/interaction';
import { recordOf } from '@/network/calls/answers';
import { getThongTinChinhSua, updateChinhSuaNS } from '@/network/calls/personnel';
import type { ProfileEditProposal } from '@/network/records/staff';

import { clearing } from '../fields/description';

export type StoreProposal = (parts: Partial<ProfileEditProposal>) => Promise<boolean>;

/** The proposal as the gateway holds it. Whatever saves a part of it goes through `store`. */
export function useProposal(loaded: ProfileEditProposal) {
  const [proposal, setProposal] = useState(loaded);
  const [isInDoubt, setIsInDoubt] = useState(false);
  /** What stood there before a save that nobody answered: the gateway may hold what the person has taken back since. */
  const before = useRef<ProfileEditProposal>(undefined);
  const queue = useRef(Promise.resolve(true));

  /** Saves run one after the other, each on top of what is stored by then, here or on another device. */
  const store: StoreProposal = useCallback((parts) => {
    queue.current = queue.current.then(async () => {
      const stored = before.current ?? (await recordOf(getThongTinChinhSua()));
      if (!stored) {
        showToastError(translate('tavlo:Da_co_loi_xay_ra'));
        return false;
      }
      const next = { ...stored, ...parts };
      const answer = await updateChinhSuaNS(next._id ?? '', next);
      before.current = answer?.isUnanswered ? clearing(next, stored) : undefined;
      setIsInDoubt(!!before.current);
      if (answer?.status) setProposal(next);
      return !!answer?.status;
    });
    return queue.current;
  }, []);

  return { proposal, isInDoubt, store };
}
