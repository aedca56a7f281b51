/*
 * A form that writes a personal event, changes one, or shows one that can just be deleted,
 * depending on the route's parameters. Values go from startOf into the form, are checked on
 * submit, and are sent after a question is agreed to. An edit first reads the stored event again,
 * so that changes from another device can be merged with those made here. Saving and deleting have
 * separate save states, and both keep the one button loading.
 */
import { entriesOf } from '@/common/components/calendar/loadCalendar';
import { useFormState } from '@/common/components/fields/formState';
import { InputNBForm } from '@/common/components/fields/InputNBForm';
import { PERIOD, PeriodFields } from '@/common/components/fields/PeriodFields';
import { useSaveForm } from '@/common/components/save/useSaveForm';
import { FormScroll } from '@/common/components/screen/FormScroll';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { BaseButtonNB } from '@/core/button/BaseButtonNB';
import { LOAI_SU_KIEN } from '@/core/constants/calendar';
import { translate } from '@/core/i18n/translate';
import type { ScreenProps } from '@/core/navigation/screens';
import { CallRatingApp } from '@/core/utils/appPages';
import { formatDate, TIME } from '@/core/utils/dateText';
import { addDays, type Day, dayOf, firstOfMonth, today } from '@/core/utils/days';
import { popupCancel, popupOk } from '@/core/utils/interaction';
import { rowsOf } from '@/network/calls/answers';
import { deleteSuKien, getLichSuKien, postTaoMoiSuKien, putSuKien } from '@/network/calls/calendar';
import { unlessRefused } from '@/network/http/refusals';
import type { CalendarItem, PersonalEvent } from '@/network/records/calendar';

/**
 * The form leaves out the kind, which can't be edited; eventOf adds it before sending.
 */
type OwnEvent = Omit<PersonalEvent, 'loaiSuKien'>;

/** Writes an event of the person's own, or changes one. */
export default function AddEventCalendar({ route: { params } }: ScreenProps<'ADDEVENTCALENDAR'>) {
  const { item, day, onRefresh, xemChiTiet: isReadOnly = false } = params;
  const id = item?._id;
  const form = useFormState<OwnEvent>(startOf(item, day));

  const { save, isSaving } = useSaveForm({
    edits: item && {
      opened: item,
      // Called for an edit, as a new event has nothing stored to compare with.
      stored: () => readAnew(item),
      mayBeOld: true,
      // The stored event passes through the same two functions as the form's values, so missing
      // fields get the same defaults and don't look like changes.
      bodyOf: (event) => eventOf(startOf(event)),
      together: [PERIOD],
    },
    // An edit sends the merged event, which may contain another device's changes; a new event goes
    // out as it was written.
    send: (event: PersonalEvent, _, merged) => (id ? putSuKien(id, merged(event)) : postTaoMoiSuKien(event)),
    refresh: onRefresh,
    onSaved: () => {
      // Whoever has just added something may like the app. Time to see the new entry first.
      if (!id) setTimeout(CallRatingApp, 2000);
    },
  });
  const deletion = useSaveForm({ send: deleteSuKien, refresh: onRefresh });

  // The first callback runs when all fields are valid, the second gets the name of a wrong one. A
  // wrong end is explained in a popup; other errors open none here.
  const askToSave = form.submit(
    (values) => {
      const question = translate(id ? 'tavlo:Confirm_edit_event' : 'tavlo:Do_you_want_to_add_this_event');
      popupCancel(translate('tavlo:Notice_t'), question, () => void save(eventOf(values as OwnEvent)));
    },
    (wrong) => {
      const problem = translate('tavlo:Time_end_greater_time_start');
      if (wrong === 'thoiGianKetThuc') popupOk(translate('tavlo:Notice_t'), problem);
    },
  );
  const askToDelete = () =>
    popupCancel(translate('tavlo:Notice_t'), translate('tavlo:Confirm_delete'), () => void deletion.save(id ?? ''));

  // A read-only text gets no limit, since the note about a full field would make no sense where
  // nothing can be typed.
  const field = { control: form, isDisabled: isReadOnly, maxLength: isReadOnly ? undefined : 255 };
  return (
    <ScreenFrame title={translate('tavlo:Personal_event')}>
      <FormScroll>
        <InputNBForm {...field} name="tenSuKien" label="Tên sự kiện" required />
        <InputNBForm {...field} name="diaDiem" label={translate('tavlo:Location')} />
        <PeriodFields form={form} startLabel="Bắt đầu" endLabel="Kết thúc" isDisabled={isReadOnly} isStored={!!item} />
        <InputNBForm {...field} name="ghiChu" label={translate('tavlo:Note')} textArea />
        <BaseButtonNB
          title={translate(isReadOnly ? 'tavlo:Delete' : 'tavlo:Save')}
          isLoading={isSaving || deletion.isSaving}
          isLoadingText={translate('tavlo:Loading')}
          onPress={isReadOnly ? askToDelete : askToSave}
        />
      </FormScroll>
    </ScreenFrame>
  );
}

/** In days: an event whose year was corrected stands a whole one away. */
const MORE_THAN_A_YEAR = 400;

/**
 * The event as it is stored by now; null when it is gone. Another device may have moved it, but the gateway may not look
 * through more than a month.
 */
async function readAnew({ _id, thoiGianBatDau }: CalendarItem) {
  // A date and time without a zone is read as local time: in UTC+7, '2026-12-01' becomes
  // '2026-11-30T17:00:00.000Z'.
  const midnight = (day: Day) => new Date(`${day}T00:00`).toISOString();
  // Three outcomes must be kept apart: the event, null when the range was read without finding it,
  // and undefined when the range couldn't be read.
  const findBetween = async (first: Day, end: Day) => {
    const events = await rowsOf(getLichSuKien({ types: [LOAI_SU_KIEN.CA_NHAN] }, midnight(first), midnight(end)));
    return events && (entriesOf(events).find((event) => event._id === _id) ?? null);
  };
  // For an event on 2026-12-24 the first search runs from 2026-12-01 to 2027-01-01.
  const day = dayOf(thoiGianBatDau) ?? today();
  const found = await findBetween(firstOfMonth(day), firstOfMonth(day, 1));
  // A failed read ends here too, as undefined; just a certain null is worth the wider search.
  if (found !== null) return found;
  // From 2026-12-24 this reaches from 2025-11-19 to 2028-01-28, so an event moved by exactly a
  // year is still found.
  return unlessRefused(() => findBetween(addDays(day, -MORE_THAN_A_YEAR), addDays(day, MORE_THAN_A_YEAR)), null);
}

const HALF_AN_HOUR = 30 * 60_000;

function startOf(item?: CalendarItem, day: Day = today()): OwnEvent {
  // A new event starts on the given day at the present local time: opened at 14:20 for 2030-05-06,
  // it proposes 14:20 to 14:50 there. A stored start or end is kept in the form it came in, and a
  // place that isn't text becomes ''.
  const start = new Date(item?.thoiGianBatDau ?? `${day}T${formatDate(new Date(), TIME)}`);
  return {
    tenSuKien: item?.tenSuKien ?? '',
    diaDiem: typeof item?.diaDiem === 'string' ? item.diaDiem : '',
    thoiGianBatDau: item?.thoiGianBatDau ?? start,
    thoiGianKetThuc: item?.thoiGianKetThuc ?? new Date(start.getTime() + HALF_AN_HOUR),
    ghiChu: item?.ghiChu ?? '',
  };
}

/**
 * Sets the kind last, so it wins over one that a stored event might bring along.
 */
const eventOf = (event: OwnEvent): PersonalEvent => ({ ...event, loaiSuKien: 'Cá nhân' });
