/*
 * Supplies the sections of the meeting form: headings, tick boxes, chairs, participants and place.
 * They share one form state, passed in by the caller, and keep none of their own. Each section
 * reads the values it depends on and chooses its fields by them, so the type of meeting changes
 * the chairs, a tick hides the participant fields and the location changes the place. The choices
 * come from the loaded offers; the stored entry is needed for the chairs.
 */
import { StyleSheet } from 'react-native';

import { type FormState, useField, useFormValue, useFormValues } from '@/common/components/fields/formState';
import { InputNB } from '@/common/components/fields/InputNB';
import { InputNBForm } from '@/common/components/fields/InputNBForm';
import { SingleSelectForm } from '@/common/components/fields/SingleSelectForm';
import { EKieuDuLieu } from '@/core/constants/formFields';
import { choicesOf, textOptions } from '@/core/constants/options';
import { LoaiDoiTuongChuTri } from '@/core/constants/weeklySchedule';
import { translate } from '@/core/i18n/translate';
import { Checkbox } from '@/platform/kit/Checkbox';
import { Text } from '@/platform/kit/Text';

import { chairsOf, type Meeting, type MeetingValues, type Offers, PLACES } from './meeting';
import { MultiSelectForm } from './MultiSelectForm';
import { NhanSuMultiSelect } from './NhanSuMultiSelect';

/**
 * The form is shared with the caller, so a change made in one section is seen by the others and by
 * the save.
 */
type Props = { form: FormState<MeetingValues>; offers: Offers };

/**
 * The star only marks the section as required; nothing is checked here.
 */
export const Section = ({ title, isRequired = false }: { title: string; isRequired?: boolean }) => (
  <Text accessibilityRole="header" fontWeight="500" style={styles.section}>
    {title}
    {isRequired && <Text color="red.600"> *</Text>}
  </Text>
);

/**
 * Names the two fields that hold a boolean, so that Tick can't be bound to a text or a list.
 */
type TickProps = Pick<Props, 'form'> & { name: 'tatCaCanBo' | 'congKhai'; label: string };

export function Tick({ form, name, label }: TickProps) {
  // An unset field shows as not ticked until the first change writes a value.
  const { value = false, onChange } = useField<boolean>(form, name);
  return (
    <Checkbox isChecked={value} style={styles.tick} onChange={onChange}>
      {label}
    </Checkbox>
  );
}

/** Units choose freely for common meetings. For all others the writer's position says who can chair. */
export function Chairs({ form, offers, entry }: Props & { entry?: Meeting }) {
  // Chairs can depend on more than the type, so all values are read and passed to chairsOf.
  const values = useFormValues(form);
  const { CHUNG, DON_VI, TRUONG_DON_VI } = LoaiDoiTuongChuTri;
  if (values.loaiLich === CHUNG) {
    return (
      <>
        <Section title="Đơn vị thực hiện" isRequired />
        <Units form={form} offers={offers} name="chuTriPhongBan" />
        <InputNBForm control={form} name="chuTriKhac" label="Khác" textArea />
      </>
    );
  }
  const label = translate(values.loaiLich === DON_VI ? 'tavlo:Department' : 'tavlo:Ho_ten');
  // Takes the first of the chairs; with none, the name is undefined and the disabled field below
  // stays empty.
  const [chair] = chairsOf(values, offers, entry);
  // For these types the chair is worked out and not chosen, so the field is disabled and not bound
  // to the form. What follows is for TRUONG_DON_VI, where a head is picked from a list.
  if (values.loaiLich !== TRUONG_DON_VI) return <InputNB label={label} isDisabled defaultValue={chair?.ten} />;
  // Whoever chaired before may belong to another unit.
  const others = (entry?.chuTri ?? []).filter(({ ssoId }) => offers.heads.every((head) => head.ssoId !== ssoId));
  // The offered heads come first, then earlier chairs whose ssoId none of them has. With heads a
  // and b and a stored chair c, the list is a, b, c, and a stored chair b isn't listed twice.
  const data = [...choicesOf(offers.heads, 'hoTen', 'ssoId'), ...choicesOf(others, 'ten', 'ssoId')];
  return <SingleSelectForm control={form} name="chuTri" label={label} data={data} />;
}

/**
 * Serves both the chairing and the participating units. They differ in the field they write to,
 * and both store lists of unit codes taken from maDonVi.
 */
const Units = ({ form, offers, name }: Props & { name: 'chuTriPhongBan' | 'thanhPhanThamDu' }) => (
  <MultiSelectForm
    control={form}
    name={name}
    label={translate('tavlo:Department')}
    placeHolder="Chọn đơn vị"
    data={choicesOf(offers.units, 'ten', 'maDonVi')}
  />
);

/**
 * While the box for everyone is ticked, the fields for units, people and others aren't drawn. This
 * component leaves their values as they are, so the tick has to be considered wherever the
 * participants are read.
 */
export function Participants({ form, offers }: Props) {
  const isForAll = useFormValue(form, 'tatCaCanBo');
  return (
    <>
      <Section title={translate('tavlo:Participants')} isRequired />
      <Tick form={form} name="tatCaCanBo" label={translate('tavlo:All_can_bo')} />
      {!isForAll && (
        <>
          <Units form={form} offers={offers} name="thanhPhanThamDu" />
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
 * The typed place is asked for when the location is PLACES.OTHER. For every other value, also
 * before a choice is made, Room follows: a list of rooms with isBanGiamDoc set, a required
 * capacity without it.
 */
export function Place({ form, offers }: Props) {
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
      type={EKieuDuLieu.NUMBER}
      label="Sức chứa yêu cầu"
      placeholder="Nhập sức chứa yêu cầu"
    />
  );

const styles = StyleSheet.create({
  section: { marginTop: 8, marginBottom: 12 },
  tick: { marginBottom: 12 },
});
