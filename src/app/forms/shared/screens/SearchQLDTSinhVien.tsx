import type { ScreenProps } from '@/core/navigation/screens';
import type { StudentRecord } from '@/network/records/lookups';

import { type PersonPickParams, students } from '../people/people';
import { PersonCard } from '../people/PersonCard';
import { PersonSearch } from '../people/PersonSearch';

/** Picks a student. */
declare module '@/core/navigation/screens' {
  interface ScreenParams {
    SEARCHQLDTSINHVIEN: PersonPickParams<StudentRecord>;
  }
}

export default function SearchQLDTSinhVien({ route }: ScreenProps<'SEARCHQLDTSINHVIEN'>) {
  return (
    <PersonSearch people={students} keyOf={({ ssoId }) => ssoId} onPick={route.params.getNhanSu}>
      {(person, pick) => <PersonCard person={person} code={person.ma} onPress={pick} />}
    </PersonSearch>
  );
}
