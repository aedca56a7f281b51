/*
 * Shows the staff in a searchable list and hands the whole record of the person pressed to
 * `getNhanSu`, the callback that the opening screen put in the route's parameters.
 */
import { PersonRow } from '@/common/components/people/PersonRow';
import type { ScreenProps } from '@/core/navigation/screens';
import { renderAvaSV, tenGiangVien } from '@/core/utils/person';
import { type PersonPickParams, staff } from '../../shared/people/people';
import { PersonSearch } from '../../shared/people/PersonSearch';

/** Picks somebody of the staff, whose whole record is handed back. */
declare module '@/core/navigation/screens' {
  interface ScreenParams {
    SEARCHNS: PersonPickParams;
  }
}

export default function SearchNS({ route }: ScreenProps<'SEARCHNS'>) {
  // Somebody without an `_id` is keyed by `ssoId`.
  return (
    <PersonSearch people={staff} keyOf={({ _id, ssoId }) => _id ?? ssoId ?? ''} onPick={route.params.getNhanSu}>
      {(person, pick) => (
        <PersonRow name={tenGiangVien(person)} code={person.maCanBo} photo={renderAvaSV(person)} onPress={pick} />
      )}
    </PersonSearch>
  );
}
