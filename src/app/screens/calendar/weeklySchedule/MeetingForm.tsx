/*
 * Holds the state of the meeting form, draws its fields and saves it, for offers that the caller
 * has already loaded. The state begins with what startOf makes of the flags and the entry.
 * Submitting leads through the check and the files to entryOf, whose result is sent as a change
 * when the entry has an id and as a new entry otherwise. The sections come from MeetingParts and
 * work on the same form object, so a choice in one can change what another shows.
 */
import { DatePickerForm } from '@/common/components/fields/DatePickerForm';
import { useFormState, useFormValue } from '@/common/components/fields/formState';
import { InputNBForm } from '@/common/components/fields/InputNBForm';
import { SingleSelectForm } from '@/common/components/fields/SingleSelectForm';
import { UploadFileForm } from '@/common/components/fields/UploadFileForm';
import { useSaveForm } from '@/common/components/save/useSaveForm';
import { FormScroll } from '@/common/components/screen/FormScroll';
import { BaseButtonNB } from '@/core/button/BaseButtonNB';
import { textOptions } from '@/core/constants/options';
import { translate } from '@/core/i18n/translate';
import { showToastError } from '@/core/utils/interaction';
import { WIDTH } from '@/core/utils/sizing';
import { dangKyLichTuan, updateLichTuan } from '@/network/calls/weeklySchedule';

import {
  chairsOf,
  entryOf,
  hasParticipants,
  hostTypes,
  type Meeting,
  type MeetingValues,
  type Offers,
  problemOf,
  startOf,
} from './meeting';
import { Chairs, Participants, Place, Section, Tick } from './MeetingParts';

/**
 * The offers are required because the starting values, the check and the entry that is sent all
 * depend on them; without an entry the form creates a meeting.
 */
type Props = { offers: Offers; entry?: Meeting; onSaved?: () => void };

export function MeetingForm({ offers, entry, onSaved }: Props) {
  const form = useFormState<MeetingValues>(startOf(offers.flags, entry));
  // Decides, through hasParticipants, whether the participants section is drawn.
  const type = useFormValue(form, 'loaiLich');
  const id = entry?._id;

  const { save, isSaving } = useSaveForm({
    // The chairs may follow from the type and the offers instead of being typed in, so chairsOf
    // has to run before problemOf can judge them. Returning false keeps the save from going on.
    check: (values: Partial<MeetingValues>) => {
      const problem = problemOf(values, chairsOf(values, offers, entry));
      showToastError(problem);
      return !problem;
    },
    // The two lists stay under separate names, and a field that was never filled counts as an
    // empty list.
    files: ({ taiLieu = [], vanBan = [] }) => ({ taiLieu, vanBan }),
    // The files come as a second argument, apart from the form's values, and entryOf puts both
    // together. The old entry is passed along as well, since the new one is built with regard to
    // it.
    send: (values, files) => {
      const meeting = entryOf(values, files, offers, entry);
      return id ? updateLichTuan(id, meeting) : dangKyLichTuan(meeting);
    },
    onSaved,
  });

  return (
    <FormScroll>
      <InputNBForm control={form} name="noiDungCongViec" label={translate('tavlo:Work_detail')} textArea required />
      <DatePickerForm control={form} name="thoiGianBatDau" label={translate('tavlo:Time_start')} isRequired />
      <DatePickerForm control={form} name="thoiGianKetThuc" label={translate('tavlo:Time_end')} isRequired />
      <SingleSelectForm
        control={form}
        name="loaiLich"
        label="Loại lịch"
        required
        data={textOptions(hostTypes(offers.flags))}
      />
      <Chairs form={form} offers={offers} entry={entry} />
      {hasParticipants(type) && <Participants form={form} offers={offers} />}
      <Section title={translate('tavlo:Document')} />
      <Tick form={form} name="congKhai" label={translate('tavlo:Publish')} />
      <UploadFileForm control={form} name="taiLieu" label={translate('tavlo:Add_document')} />
      <Place form={form} offers={offers} />
      <Section title={translate('tavlo:Attach_doc')} />
      <UploadFileForm control={form} name="vanBan" label={translate('tavlo:Add_attach_doc')} />
      <InputNBForm
        control={form}
        name="ghiChu"
        label={translate('tavlo:Other_notes')}
        placeholder={translate('tavlo:Other_notes_if_any')}
        textArea
      />
      <BaseButtonNB
        title={translate(id ? 'tavlo:Save' : 'tavlo:Add')}
        width={WIDTH(140)}
        isLoading={isSaving}
        onPress={form.submit(save)}
      />
    </FormScroll>
  );
}
