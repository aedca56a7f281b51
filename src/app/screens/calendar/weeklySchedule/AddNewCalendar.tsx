/*
 * Loads what the meeting form offers, fills the form once and saves the result as a new entry or
 * as a change to an existing one. The person is loaded first, then the flags, units, rooms and
 * heads, and the fields are drawn once these offers are there. On submit the values travel
 * together with the offers, because both the check and the entry that is sent are worked out from
 * the two. An id on the entry decides between changing and creating, and also sets the title and
 * button texts.
 */
import { useFormState } from '@/common/components/fields/formState';
import { Loaded } from '@/common/components/load/Loaded';
import { useLoad } from '@/common/components/load/useLoad';
import { usePerson } from '@/common/components/load/usePerson';
import { storedIn } from '@/common/components/save/storedIn';
import { useSaveForm } from '@/common/components/save/useSaveForm';
import { FormScroll } from '@/common/components/screen/FormScroll';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { BaseButtonNB } from '@/core/button/BaseButtonNB';
import { translate } from '@/core/i18n/translate';
import type { ScreenProps } from '@/core/navigation/screens';
import type { Account } from '@/core/store/types';
import { showToastError } from '@/core/utils/interaction';
import { recordOf, rowsOf } from '@/network/calls/answers';
import {
  dangKyLichTuan,
  getChucVu,
  getDonViMany,
  getLichTuanMany,
  getPhongHopMany,
  getTruongPhongMany,
  updateLichTuan,
} from '@/network/calls/weeklySchedule';

import { chairsOf, editOf, entryOf, type MeetingValues, type Offers, problemOf, startOf } from './meeting';
import { MeetingFields } from './MeetingFields';

/** Writes an entry of the academy's weekly schedule, or changes one. */
export default function AddNewCalendar({ route: { params } }: ScreenProps<'ADDNEWCALENDAR'>) {
  const { dataDefault: entry, onRefresh } = params;
  const id = entry?._id;
  const person = usePerson();
  // Starts without values, since the starting values depend on flags that arrive with the offers;
  // form.fill puts them in after a successful load.
  const form = useFormState<MeetingValues>();

  const load = useLoad(
    async () => {
      const offers = await loadOffers(person.account);
      if (offers) form.fill(startOf(offers.flags, entry));
      return offers;
    },
    // oxlint-disable-next-line react/exhaustive-deps -- the form is filled once
    [],
    { after: person },
  );
  // The chairs are worked out before the check because problemOf judges them along with the
  // values; a problem is handed to the toast and stops the save.
  const { save, isSaving } = useSaveForm({
    check: ({ offers, values }: Draft) => {
      const problem = problemOf(values, chairsOf(values, offers, entry));
      showToastError(problem);
      return !problem;
    },
    files: ({ values: { taiLieu = [], vanBan = [] } }) => ({ taiLieu, vanBan }),
    edits:
      id && load.data
        ? {
            ...editOf(entry, load.data),
            // Reads the entry again by its id, so that changes stored since the screen was opened
            // can be merged in.
            stored: () => storedIn(() => rowsOf(getLichTuanMany({ condition: { _id: id } })), id),
          }
        : undefined,
    // The new entry goes through merged before it is sent, which lets untouched fields keep what
    // is stored by now.
    send: ({ offers, values }, files, merged) => {
      const meeting = merged(entryOf(values, files, offers, entry));
      return id ? updateLichTuan(id, meeting) : dangKyLichTuan(meeting);
    },
    refresh: onRefresh,
  });

  return (
    <ScreenFrame title={translate(id ? 'tavlo:Edit_meeting' : 'tavlo:Create_meeting')}>
      <Loaded of={load}>
        {(offers) => (
          <FormScroll>
            <MeetingFields form={form} offers={offers} entry={entry} />
            <BaseButtonNB
              title={translate(id ? 'tavlo:Save' : 'tavlo:Add')}
              isLoading={isSaving}
              isLoadingText={translate(id ? 'tavlo:Updating' : 'tavlo:Loading')}
              onPress={form.submit((values) => save({ offers, values }))}
            />
          </FormScroll>
        )}
      </Loaded>
    </ScreenFrame>
  );
}

type Draft = { offers: Offers; values: Partial<MeetingValues> };

/** All of it or nothing: without one of the lists a saved meeting would lose what only that list knows. */
async function loadOffers(account: Account | null): Promise<Offers | undefined> {
  const { donViChinhId } = account ?? {};
  const [flags, units, rooms, heads] = await Promise.all([
    recordOf(getChucVu()),
    rowsOf(getDonViMany()),
    rowsOf(getPhongHopMany({ condition: { loaiPhong: 'Phòng họp', trangThai: 'Hoạt động' } })),
    // Without a unit, those of all units would come.
    donViChinhId ? rowsOf(getTruongPhongMany({ condition: { donViChinhId } })) : [],
  ]);
  // An empty list passes, as does a flags answer of null, which becomes an empty record; undefined
  // in any place gives up the whole load.
  if (flags === undefined || !units || !rooms || !heads) return undefined;
  return { flags: flags ?? {}, units, rooms, heads, account };
}
