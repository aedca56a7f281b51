import { academicTitle } from './kinds/academicTitle';
import { degree } from './kinds/degree';

/** By the key of the screen with the kind's form. */
export const recordKinds = {
  HOCHAMTABLE: academicTitle,
  TRINHDODAOTAOTABLE: degree,
};

export type RecordKey = keyof typeof recordKinds;
