/*
 * Edits one member of a research work on a screen of its own and hands the result back to the
 * caller through the callbacks in the route's params. The main component owns the form. `Identity`
 * switches between picking a person of the staff and writing in a name, while `StaffMember` fills
 * the same form from the picked record. All of them share that one form state, so a pick or a
 * switch of kind is part of what the button at the bottom submits.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { type FormState, useField, useFormState, useFormValue } from '@/common/components/fields/formState';
import { requiredRule } from '@/common/components/fields/rules';
import { BaseButtonNB } from '@/core/button/BaseButtonNB';
import { ELoaiCanBo } from '@/core/constants/research';
import { translate } from '@/core/i18n/translate';
import { navigateScreen } from '@/core/navigation/navigation';
import { APP_SCREEN, type ScreenProps } from '@/core/navigation/screens';
import type { PersonnelRecord } from '@/core/store/types';
import { useMounted } from '@/core/utils/hooks';
import { tenGiangVien } from '@/core/utils/person';
import { WIDTH } from '@/core/utils/sizing';

import type { PersonPickParams } from '../../shared/people/people';
import { PersonBox } from '../../shared/people/PersonBox';
import { RowScreen } from '../../shared/rows/RowScreen';
import { useHandBack } from '../../shared/useHandBack';
import { BoundField } from '../BoundField';
import {
  detailsOf,
  kindField,
  memberFields,
  type MemberForm,
  memberOf,
  memberRule,
  nameField,
} from '../research/member';
import type { AddMemberParams } from '../research/TableThanhVien';

declare module '@/core/navigation/screens' {
  interface ScreenParams {
    ADDMEMBERNCKH: AddMemberParams;
  }
}

/** Edits one member of a research work. */
export default function AddMemberNCKH({ route }: ScreenProps<'ADDMEMBERNCKH'>) {
  const { loaiHinh, getData, delItem, dataInit, index } = route.params;
  // Tested against undefined because 0 is a valid place: the first member has to open as an edit
  // with a delete action, not as a new one.
  const isNew = index === undefined;
  const form = useFormState<MemberForm>(dataInit);
  const handBack = useHandBack();
  // `memberOf` gets the original `dataInit` beside the form's values, and `getData` gets the
  // unchanged `index`, which is undefined for a new member.
  const save = form.submit((values) => handBack(() => getData(memberOf(values, dataInit), index)));
  return (
    <RowScreen
      title={translate(isNew ? 'tavlo:Add' : 'tavlo:Edit')}
      onDelete={isNew ? undefined : () => delItem(index)}
    >
      <View style={styles.form}>
        <Identity control={form} />
        {memberFields(loaiHinh).map((field) => (
          <BoundField key={field.ma} control={form} cauHinh={field} required={field.batBuoc} rule={memberRule(field)} />
        ))}
        <BaseButtonNB title={translate(isNew ? 'tavlo:Add' : 'tavlo:Save')} onPress={save} />
      </View>
    </RowScreen>
  );
}

type Props = { control: FormState<MemberForm> };

/** What a member's record tells about the person, whoever that is. */
const personal = ['nhanSu', 'hoVaTen', 'donVi', 'soDienThoai', 'email', 'hocHam', 'hocVi'] as const;

/** The staff are picked from their list, others are written in. */
function Identity({ control }: Props) {
  const isStaff = useFormValue(control, 'loai') === ELoaiCanBo.TRONG_HOC_VIEN;
  // Holds the values set aside at the last switch of kind. It starts empty, so the first switch
  // clears the seven personal values.
  const other = useRef<Partial<MemberForm>>({});
  // Somebody of the staff and somebody else are two people: each comes back with their kind.
  useMounted(() => {
    // Read before the loop, which overwrites the same names. `left` holds the whole form, yet only
    // the names in `personal` are ever put back, so the chosen kind and the other answers stay as
    // they are.
    const left = control.values();
    for (const name of personal) control.set(name, other.current[name]);
    other.current = left;
  }, [isStaff]);
  return (
    <>
      <BoundField control={control} cauHinh={kindField} required />
      {isStaff ? <StaffMember control={control} /> : <BoundField control={control} cauHinh={nameField} required />}
    </>
  );
}

function StaffMember({ control }: Props) {
  const storedName = useFormValue(control, 'hoVaTen');
  // A record needn't be picked if a name is already there: the rule falls back to `hoVaTen`, so a
  // stored member without a `nhanSu` record can still be saved.
  const { value, error } = useField<PersonnelRecord>(control, 'nhanSu', (picked) =>
    requiredRule(true)(picked ?? control.get('hoVaTen')),
  );
  const params: PersonPickParams = {
    getNhanSu: (person) => {
      control.set('nhanSu', person);
      // Copies the person's details into fields of their own, replacing those of whoever was
      // picked before.
      for (const [name, detail] of Object.entries(detailsOf(person))) control.set(name as keyof MemberForm, detail);
    },
  };
  return (
    <PersonBox
      required
      label={translate('tavlo:Fullname')}
      name={value ? tenGiangVien(value) : storedName}
      placeholder={translate('tavlo:Chon_giang_vien')}
      error={error}
      onPress={() => navigateScreen(APP_SCREEN.SEARCHTCNSCANBO, params)}
    />
  );
}

const styles = StyleSheet.create({ form: { width: WIDTH(343), alignSelf: 'center' } });
