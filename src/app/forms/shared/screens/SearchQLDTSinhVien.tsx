/*
 * Opens the shared person search on students, and draws each as a row with the name, the code `ma`
 * and a photo. The caller's `getNhanSu` travels in the route's params and gets the picked record.
 */
import { PersonRow } from '@/common/components/people/PersonRow';
import type { ScreenProps } from '@/core/navigation/screens';
import { renderAvaSV, tenGiangVien } from '@/core/utils/person';
import type { StudentRecord } from '@/network/records/lookups';

import { type PersonPickParams, students } from '../people/people';
import { PersonSearch } from '../people/PersonSearch';

/** Picks a student. */
declare module '@/core/navigation/screens' {
  // Merged into the app's own list of screens, which is what gives `route.params` its type below.
  interface ScreenParams {
    SEARCHQLDTSINHVIEN: PersonPickParams<StudentRecord>;
  }
}

export default function SearchQLDTSinhVien({ route }: ScreenProps<'SEARCHQLDTSINHVIEN'>) {
  return (
    <PersonSearch people={students} keyOf={({ ssoId }) => ssoId} onPick={route.params.getNhanSu}>
      {(person, pick) => (
        <PersonRow name={tenGiangVien(person)} code={person.ma} photo={renderAvaSV(person)} onPress={pick} />
      )}
    </PersonSearch>
  );
}
