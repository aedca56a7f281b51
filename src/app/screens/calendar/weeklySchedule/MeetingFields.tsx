/*
 * Draws the fields of the meeting form on a form state that the caller owns, and neither loads nor
 * saves anything itself. The chosen type of meeting steers the middle part: it decides how the
 * chairs are entered or shown and whether participants are asked for. The location and the
 * writer's flags decide in the same way between a free text, a room and a capacity. Where an entry
 * is being changed, its own units, heads and type are added to what the lists offer, so that a
 * stored choice can still be shown.
 */
import { StyleSheet } from 'react-native';

import { type FormState, useField, useFormValue, useFormValues } from '@/common/components/fields/formState';
import { InputNB } from '@/common/components/fields/InputNB';
import { InputNBForm } from '@/common/components/fields/InputNBForm';
import { PeriodFields } from '@/common/components/fields/PeriodFields';
import { SingleSelectForm } from '@/common/components/fields/SingleSelectForm';
import { UploadFileForm } from '@/common/components/fields/UploadFileForm';
import { choicesOf, type OptionItem, textOptions } from '@/core/constants/options';
import { LoaiDoiTuongChuTri } from '@/core/constants/weeklySchedule';
import { translate } from '@/core/i18n/translate';
import { withChosen } from '@/forms/shared/fields/withChosen';
import { Checkbox } from '@/platform/kit/Checkbox';
import { Text } from '@/platform/kit/Text';

import {
  chairsOf,
  hasParticipants,
  hostTypes,
  isUnit,
  type Meeting,
  type MeetingValues,
  type Offers,
  peopleChairing,
  PLACES,
} from './meeting';
import { MultiSelectForm } from './MultiSelectForm';
import { NhanSuMultiSelect } from './NhanSuMultiSelect';

/**
 * Handed on whole to the parts below, so each takes what it needs from the same form, offers and
 * entry.
 */
type Props = {
  form: FormState<MeetingValues>;
  offers: Offers;
  /** The meeting that is changed. */
  entry?: Meeting;
};

export function MeetingFields(props: Props) {
  const { form, offers, entry } = props;
  // Read from the form on render, so that choosing another type redraws the participants section
  // according to hasParticipants.
  const type = useFormValue(form, 'loaiLich');
  return (
    <>
      <InputNBForm control={form} name="noiDungCongViec" label={translate('tavlo:Work_detail')} textArea required />
      <PeriodFields
        form={form}
        startLabel={translate('tavlo:Time_start')}
        endLabel={translate('tavlo:Time_end')}
        isStored={!!entry}
      />
      <SingleSelectForm
        control={form}
        name="loaiLich"
        label="Loại lịch"
        required
        data={withChosen(textOptions(hostTypes(offers)), entry?.loaiDoiTuong)}
      />
      <Chairs {...props} />
      {hasParticipants(type) && <Participants {...props} />}
      <Section title={translate('tavlo:Document')} />
      <Tick form={form} name="congKhai" label={translate('tavlo:Publish')} />
      <UploadFileForm control={form} name="taiLieu" label={translate('tavlo:Add_document')} />
      <Place {...props} />
      <Section title={translate('tavlo:Attach_doc')} />
      <UploadFileForm control={form} name="vanBan" label={translate('tavlo:Add_attach_doc')} />
      <InputNBForm
        control={form}
        name="ghiChu"
        label={translate('tavlo:Other_notes')}
        placeholder={translate('tavlo:Other_notes_if_any')}
        textArea
      />
    </>
  );
}

/**
 * The star is a mark for the reader; whether something is filled in is checked elsewhere, not by
 * this heading.
 */
const Section = ({ title, isRequired = false }: { title: string; isRequired?: boolean }) => (
  <Text accessibilityRole="header" fontWeight="500" style={styles.section}>
    {title}
    {isRequired && <Text color="red.600"> *</Text>}
  </Text>
);

/**
 * Limited to the two yes-or-no fields of the form, because Tick reads and writes a boolean.
 */
type TickProps = Pick<Props, 'form'> & { name: 'tatCaCanBo' | 'congKhai'; label: string };

function Tick({ form, name, label }: TickProps) {
  // A field that was never set counts as not ticked.
  const { value = false, onChange } = useField<boolean>(form, name);
  return (
    <Checkbox isChecked={value} style={styles.tick} onChange={onChange}>
      {label}
    </Checkbox>
  );
}

/** Units choose freely for common meetings. For all others the writer's position says who can chair. */
function Chairs({ form, offers, entry }: Props) {
  // The whole set of values is needed, not just the type, because chairsOf works out the chairs
  // from them.
  const values = useFormValues(form);
  const { CHUNG, DON_VI, TRUONG_DON_VI } = LoaiDoiTuongChuTri;
  if (values.loaiLich === CHUNG) {
    // The chairs of an entry can be units, people and others in one list, so the units are picked
    // out first. A stored unit with the code 'CŨ' that the unit list lacks is added behind the
    // offered ones, while a unit on both lists appears once.
    const unitsChairing = entry?.chuTri?.filter(isUnit);
    return (
      <>
        <Section title="Đơn vị thực hiện" isRequired />
        <MultiSelectForm
          control={form}
          name="chuTriPhongBan"
          label={translate('tavlo:Department')}
          placeholder="Chọn đơn vị"
          data={withFormer(unitsOf(offers), choicesOf(unitsChairing, 'ten', 'maDonVi'))}
        />
        <InputNBForm control={form} name="chuTriKhac" label="Khác" textArea />
      </>
    );
  }
  const label = translate(values.loaiLich === DON_VI ? 'tavlo:Department' : 'tavlo:Ho_ten');
  // Here the chairs follow from the type and the writer, so their names are shown in a disabled
  // field that isn't bound to the form. Two chairs named An and Bình read "An, Bình".
  if (values.loaiLich !== TRUONG_DON_VI) {
    const names = chairsOf(values, offers, entry).map(({ ten }) => ten);
    return <InputNB label={label} isDisabled defaultValue={names.join(', ')} />;
  }
  // With heads a and b on offer and b and c chairing so far, the list holds a, b and c. Choices
  // are matched by ssoId, and a former chair without one is left out.
  const heads = withFormer(choicesOf(offers.heads, 'hoTen', 'ssoId'), choicesOf(peopleChairing(entry), 'ten', 'ssoId'));
  return <SingleSelectForm control={form} name="chuTri" label={label} data={heads} />;
}

/**
 * The form keeps unit codes, not unit records, so these values must be the same codes that the
 * stored entry is compared by.
 */
const unitsOf = ({ units }: Offers) => choicesOf(units, 'ten', 'maDonVi');

/** Adds what the meeting has and nobody could choose any more, such as a head who has left. */
const withFormer = (offered: OptionItem<string>[], former: OptionItem<string>[]) => [
  ...offered,
  ...former.filter(({ value }) => value && offered.every((other) => other.value !== value)),
];

/**
 * Either everyone takes part or the writer names units, people and others. Ticking the box takes
 * the three fields off the screen; this component doesn't clear what they hold, so whoever reads
 * the values has to look at tatCaCanBo too.
 */
function Participants({ form, offers, entry }: Props) {
  const isForAll = useFormValue(form, 'tatCaCanBo');
  return (
    <>
      <Section title={translate('tavlo:Participants')} isRequired />
      <Tick form={form} name="tatCaCanBo" label={translate('tavlo:All_can_bo')} />
      {!isForAll && (
        <>
          <MultiSelectForm
            control={form}
            name="thanhPhanThamDu"
            label={translate('tavlo:Department')}
            placeholder="Chọn đơn vị"
            data={withFormer(unitsOf(offers), choicesOf(entry?.thanhPhanThamDu, 'tenDonVi', 'maDonVi'))}
          />
          <NhanSuMultiSelect
            control={form}
            name="thanhPhanNguoiThamDu"
            label={translate('tavlo:Personal')}
            placeholder="Chọn cán bộ, giảng viên (tìm kiếm theo họ tên)"
          />
          <InputNBForm
            control={form}
            name="thanhPhanThamDuKhac"
            label="Khác"
            placeholder={translate('tavlo:Participants_other')}
            textArea
          />
        </>
      )}
    </>
  );
}

/**
 * The free text appears for PLACES.OTHER alone. Any other value, including none chosen yet, leads
 * to Room, which asks for a room if isBanGiamDoc is set and for a capacity if the flag is missing
 * or false.
 */
function Place({ form, offers }: Props) {
  const place = useFormValue(form, 'location');
  return (
    <>
      <Section title={translate('tavlo:Location')} isRequired />
      <SingleSelectForm
        control={form}
        name="location"
        marginBottom={12}
        required
        data={textOptions(Object.values(PLACES))}
      />
      {place === PLACES.OTHER ? (
        <InputNBForm
          control={form}
          name="diaDiemKhac"
          label={translate('tavlo:Other_location')}
          placeholder={translate('tavlo:Enter_other_location')}
        />
      ) : (
        <Room form={form} offers={offers} />
      )}
    </>
  );
}

/** Only the board takes a room by itself; others say how large it must be. */
const Room = ({ form, offers }: Props) =>
  offers.flags.isBanGiamDoc ? (
    <SingleSelectForm
      control={form}
      name="phongHop"
      label="Phòng họp"
      placeholder="Chọn phòng họp"
      data={choicesOf(offers.rooms, 'ten', '_id')}
    />
  ) : (
    <InputNBForm
      control={form}
      name="sucChua"
      type="count"
      label="Sức chứa yêu cầu"
      placeholder="Nhập sức chứa yêu cầu"
    />
  );

const styles = StyleSheet.create({
  section: { marginTop: 8, marginBottom: 12 },
  tick: { marginBottom: 12 },
});
