import { Loaded } from '@/common/components/load/Loaded';
import { useLoad } from '@/common/components/load/useLoad';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { translate } from '@/core/i18n/translate';
import type { ScreenProps } from '@/core/navigation/screens';
import type { Account } from '@/core/store/types';
import { useAccount } from '@/core/store/useAccount';
import { recordOf, rowsOf } from '@/network/calls/answers';
import { getChucVu, getDonViMany, getPhongHopMany, getTruongPhongMany } from '@/network/calls/weeklySchedule';

import type { Offers } from './meeting';
import { MeetingForm } from './MeetingForm';

/** Writes an entry of the academy's weekly schedule, or changes one. */
export default function AddNewCalendar({ route: { params } }: ScreenProps<'ADDNEWCALENDAR'>) {
  const { account } = useAccount();
  const offers = useLoad(() => loadOffers(account));
  return (
    <ScreenFrame title={translate(params.dataDefault?._id ? 'tavlo:Edit_meeting' : 'tavlo:Create_meeting')}>
      <Loaded of={offers}>
        {(loaded) => <MeetingForm offers={loaded} entry={params.dataDefault} onSaved={params.onRefresh} />}
      </Loaded>
    </ScreenFrame>
  );
}

/** All of it or nothing: without one of the lists a saved meeting would lose what only that list knows. */
async function loadOffers(account: Account | null): Promise<Offers | undefined> {
  const [flags, units, rooms, heads] = await Promise.all([
    recordOf(getChucVu()),
    rowsOf(getDonViMany()),
    rowsOf(getPhongHopMany({ condition: { loaiPhong: 'Phòng họp', trangThai: 'Hoạt động' } })),
    rowsOf(getTruongPhongMany({ condition: { donViChinhId: account?.donViChinhId } })),
  ]);
  if (flags === undefined || !units || !rooms || !heads) return undefined;
  return { flags: flags ?? {}, units, rooms, heads, account };
}
