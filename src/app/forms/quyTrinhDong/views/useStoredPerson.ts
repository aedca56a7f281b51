import { EKieuDuLieu } from '@/core/constants/formFields';

import { type People, staff, students } from '../../shared/people/people';
import { type KnownPerson, usePersonName } from '../../shared/people/usePersonName';
import { type FieldWithValue, storedValueOf } from './getValue';

/** The name of the person whom a field holds by the id; older declarations hold a record with it. */
export function useStoredPerson(field: FieldWithValue) {
  const people: People<KnownPerson> = field.kieuDuLieu === EKieuDuLieu.CAN_BO ? staff : students;
  const value = storedValueOf(field) as string | { ssoId?: string } | undefined;
  return usePersonName(people, typeof value === 'object' ? value?.ssoId : value).name;
}
