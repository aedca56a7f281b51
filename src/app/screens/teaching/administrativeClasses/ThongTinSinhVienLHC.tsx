/*
 * Shows a list of students handed over in the route and lets the user search it. What is typed in
 * the header of the frame reaches the list through `search.typed`, and the list opens the details
 * of a student in a modal.
 */
import { useLoad } from '@/common/components/load/useLoad';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { useListSearch } from '@/common/components/search/useListSearch';
import { translate } from '@/core/i18n/translate';
import type { ScreenProps } from '@/core/navigation/screens';
import type { ClassMember } from '@/network/records/classes';

import { ListStudent } from '../roster/ListStudent';
import { ModalInfoSinhVienLHC } from './ModalInfoSinhVienLHC';

declare module '@/core/navigation/screens' {
  interface ScreenParams {
    THONGTINSINHVIENLHC: { listHS: ClassMember[] };
  }
}

/** Students whom the caller has loaded, to be searched by name. */
export default function ThongTinSinhVienLHC({ route: { params } }: ScreenProps<'THONGTINSINHVIENLHC'>) {
  const search = useListSearch(translate('tavlo:Enter_student_name'));
  // `ListStudent` takes a load, so the finished array is wrapped in one. Reloading yields the same
  // array again and asks the gateway nothing.
  const students = useLoad(async () => params.listHS, [params.listHS]);
  return (
    <ScreenFrame title={translate('tavlo:Student_info')} search={search}>
      <ListStudent list={students} typed={search.typed} Details={ModalInfoSinhVienLHC} />
    </ScreenFrame>
  );
}
