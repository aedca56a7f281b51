import { useCallback, useRef, useState } from 'react';

import { canChange, EditTries } from '@/common/components/save/edits';
import { recordIfAny } from '@/network/calls/answers';
import { getThongTinChinhSua, updateChinhSuaNS } from '@/network/calls/personnel';
import type { Draft } from '@/network/records/common';
import type { ProfileEditProposal } from '@/network/records/staff';

import { togetherIn, unlisted } from '../fields/description';
import { profileTabs } from './profileTabs';

export type StoreProposal = (parts: Partial<ProfileEditProposal>) => Promise<boolean>;

/** A unit of the university stands there by its id, any other by its name. */
const recruiter = ['donViTuyenDungId', 'donViViTriTuyenDungId', 'tenDonViTuyenDung', 'tenDonViViTriTuyenDung'] as const;

const together = [...profileTabs.flatMap((tab) => togetherIn(tab, unlisted())), recruiter];

/** Sent also where the record has never had them. */
const alwaysSent = [
  'maCanBo',
  'hoDem',
  'ten',
  'tenGoiKhac',
  'ngaySinh',
  'gioiTinh',
  'emailCanBo',
  'email',
  'sdtCaNhan',
  'trangThai',
  'cccdCMND',
  'ngayCap',
  'noiCap',
  'loaiCanBoGiangVien',
  'soHieuVienChuc',
  ...recruiter,
] as const;

/** The app reads a null as nothing. The gateway gets it back, or the field would be missing. */
function withNulls(proposal: ProfileEditProposal): Draft<ProfileEditProposal> {
  const body = { ...proposal, ...Object.fromEntries(alwaysSent.map((name) => [name, proposal[name] || null])) };
  return JSON.parse(JSON.stringify(body, (_, value: unknown) => value ?? null)) as typeof body;
}

/** The proposal as the gateway holds it. Whatever saves a part of it goes through `store`. */
export function useProposal(loaded: ProfileEditProposal) {
  const [proposal, setProposal] = useState(loaded);
  const [isInDoubt, setIsInDoubt] = useState(false);
  const [tries] = useState(() => new EditTries<ProfileEditProposal, ProfileEditProposal>());
  /** What the person has saved so far. */
  const saved = useRef(loaded);
  const queue = useRef(Promise.resolve(true));

  /** Saves run one after the other, each on top of what is stored by then, here or on another device. */
  const store: StoreProposal = useCallback(
    (parts) => {
      queue.current = queue.current.then(async () => {
        const stored = await tries.read({
          opened: loaded,
          stored: () => recordIfAny(getThongTinChinhSua()),
          mayBeOld: true,
        });
        if (!canChange(stored)) return false;
        const seen = { ...saved.current, ...parts };
        const next = tries.next({ opened: loaded, bodyOf: (record) => record, together }, stored, seen);
        const answer = await updateChinhSuaNS(next._id ?? '', withNulls(next));
        tries.end(answer);
        setIsInDoubt(tries.isInDoubt);
        if (!answer?.status) return false;
        saved.current = seen;
        setProposal(next);
        return true;
      });
      return queue.current;
    },
    [loaded, tries],
  );

  return { proposal, isInDoubt, store };
}
