/*
 * Turns a field's stored value into a person's name; as a hook, it has to run at each rendering.
 */
import { EKieuDuLieu } from '@/core/constants/formFields';

import { type People, staff, students } from '../../shared/people/people';
import { type HeldPerson, type KnownPerson, usePersonName } from '../../shared/people/usePersonName';
import { type FieldWithValue, storedValueOf } from './getValue';

/** The name of the person whom a field holds. */
export function useStoredPerson(field: FieldWithValue) {
  // Whatever isn't CAN_BO is looked up among the students, so callers check the kind first.
  const people: People<KnownPerson> = field.kieuDuLieu === EKieuDuLieu.CAN_BO ? staff : students;
  return usePersonName(people, storedValueOf(field) as HeldPerson).name;
}
