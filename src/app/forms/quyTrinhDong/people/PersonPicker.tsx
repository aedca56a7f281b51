/*
 * Lets a form hold a person by id while the user sees a name. Both exported fields hand
 * PersonPicker a group of people and the search screen that belongs to it. A press opens that
 * screen with a callback; the person picked there comes back through it, and only the id goes on
 * to the form.
 */
import type { FieldFrameProps } from '@/common/components/fields/FieldFrame';
import { translate } from '@/core/i18n/translate';
import { navigateScreen } from '@/core/navigation/navigation';
import { APP_SCREEN } from '@/core/navigation/screens';

import { type People, type PersonPickParams, staff, students } from '../../shared/people/people';
import { PersonBox } from '../../shared/people/PersonBox';
import { type HeldPerson, type KnownPerson, usePersonName } from '../../shared/people/usePersonName';

type Props = Pick<FieldFrameProps, 'label' | 'required' | 'error'> & {
  /** The person whom the form holds. */
  defaultValue?: HeldPerson;
  /**
   * Undefined means that the picked person has no id, null that the user cleared the field.
   */
  onChange: (ssoId: string | undefined | null) => void;
};

/** Holds somebody of the staff. */
export const TCNSCanBo = (props: Props) => (
  <PersonPicker
    {...props}
    people={staff}
    openSearch={(params) => navigateScreen(APP_SCREEN.SEARCHTCNSCANBO, params)}
    placeholder={translate('tavlo:Chon_giang_vien')}
  />
);

/** Holds a student. */
export const QLDTSinhVien = (props: Props) => (
  <PersonPicker
    {...props}
    people={students}
    openSearch={(params) => navigateScreen(APP_SCREEN.SEARCHQLDTSINHVIEN, params)}
    placeholder="Chọn sinh viên"
  />
);

/**
 * One ties the group to its search screen, so staff can't be sent to the students' search.
 */
type PickerProps<One> = Props & {
  people: People<One>;
  openSearch: (params: PersonPickParams<One>) => void;
  placeholder: string;
};

function PersonPicker<One extends KnownPerson>({
  people,
  openSearch,
  defaultValue,
  onChange,
  ...box
}: PickerProps<One>) {
  const { name, isLoading, remember } = usePersonName(people, defaultValue);
  const params: PersonPickParams<One> = {
    getNhanSu: (person) => {
      // The form gets only the id, so the name has to be remembered here, from the record that the
      // search returned.
      remember(person);
      onChange(person.ssoId ?? undefined);
    },
  };
  const press = { onPress: () => openSearch(params), onClear: () => onChange(null) };
  return <PersonBox {...box} {...press} name={name} isLoading={isLoading} />;
}
