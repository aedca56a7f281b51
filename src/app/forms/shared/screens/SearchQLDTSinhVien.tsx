import type { StudentRecord } from '@/network/records/lookups';

import { type PersonPickParams, students } from '../people/people';
import { PersonCard } from '../people/PersonCard';
import { PersonSearch } from '../people/PersonSearch';

/** Picks a student. */
export default function SearchQLDTSinhVien({ route }: { route: { params: PersonPickParams<StudentRecord> } }) {
  return (
    <PersonSearch people={students} keyOf={({ ssoId }) => ssoId} onPick={route.params.getNhanSu}>
      {(person, pick) => <PersonCard person={person} code={person.ma} onPress={pick} />}
    </PersonSearch>
  );
}
