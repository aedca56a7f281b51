/*
 * Opens the shared person search on approved staff records and hands the picked one to the
 * `getNhanSu` of the route's params.
 */
import { PersonRow } from '@/common/components/people/PersonRow';
import type { ScreenProps } from '@/core/navigation/screens';
import { tenGiangVien } from '@/core/utils/person';

import { type PersonPickParams, staff } from '../people/people';
import { PersonSearch } from '../people/PersonSearch';

/** Picks somebody of the staff. */
declare module '@/core/navigation/screens' {
  interface ScreenParams {
    SEARCHTCNSCANBO: PersonPickParams;
  }
}

/**
 * A record without an `ssoId` is told apart by its `_id`. The row shows the photo's address from
 * the record itself.
 */
export default function SearchTCNSCanBo({ route }: ScreenProps<'SEARCHTCNSCANBO'>) {
  return (
    <PersonSearch people={staff} keyOf={({ ssoId, _id }) => ssoId ?? _id ?? ''} onPick={route.params.getNhanSu}>
      {(person, pick) => (
        <PersonRow name={tenGiangVien(person)} code={person.maCanBo} photo={person.urlAnhDaiDien} onPress={pick} />
      )}
    </PersonSearch>
  );
}
