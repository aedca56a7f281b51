import type { ScreenProps } from '@/core/navigation/screens';
import { Box } from '@/platform/kit/Box';
import { tenGiangVien } from '@/core/utils/person';

import { ItemInfoStudents } from '../people/ItemInfoStudents';
import { type PersonPickParams, staff } from '../people/people';
import { PersonSearch } from '../people/PersonSearch';

/** Picks somebody of the staff. */
declare module '@/core/navigation/screens' {
  interface ScreenParams {
    SEARCHTCNSCANBO: PersonPickParams;
  }
}

export default function SearchTCNSCanBo({ route }: ScreenProps<'SEARCHTCNSCANBO'>) {
  return (
    <PersonSearch people={staff} keyOf={({ ssoId, _id }) => ssoId ?? _id ?? ''} onPick={route.params.getNhanSu}>
      {(person, pick) => (
        <Box py={2}>
          <ItemInfoStudents
            hoVaTen={tenGiangVien(person)}
            maSinhVien={person.maCanBo}
            url={person.urlAnhDaiDien}
            onPress={pick}
          />
        </Box>
      )}
    </PersonSearch>
  );
}
