/*
 * Lists the exams of the chosen semester, one card each. The semester picker and the list share
 * the semester state, and a new choice loads the exams again.
 */
import { SelectHocKy, useSemester } from '@/common/components/filters/SelectHocKy';
import { PagedList } from '@/common/components/list/PagedList';
import { useLoad } from '@/common/components/load/useLoad';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { translate } from '@/core/i18n/translate';
import { recordIfAny, rowsOf } from '@/network/calls/answers';
import { getLichThi } from '@/network/calls/calendar';

import { ItemLichThi } from './ItemLichThi';

/** The exams of one semester. */
export default function LichThi() {
  const semester = useSemester({ hasBegun: true });
  // Until there is a semester the result is an empty list, with no request. The semester state is
  // also passed along, since this load depends on its outcome.
  const exams = useLoad(
    async () => (semester.value ? rowsOf(recordIfAny(getLichThi(semester.value))) : []),
    [semester.value],
    { after: semester },
  );
  return (
    <ScreenFrame title={translate('tavlo:Lich_thi')}>
      <SelectHocKy choice={semester} marginTop={16} marginBottom={0} />
      <PagedList list={exams} renderItem={({ item }) => <ItemLichThi data={item} />} />
    </ScreenFrame>
  );
}
