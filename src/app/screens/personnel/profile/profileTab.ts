import type { PersonnelRecord } from '@/core/store/types';

import type { AnyRecord, Calls, Description } from '../fields/description';
import type { Detail } from '../records/recordKind';
import type { RecordKey } from '../records/recordKinds';

/** The form also holds whether the unit that recruited the person is one of the university's. */
export type Profile = PersonnelRecord & { tuyenDungTrongHocVien?: boolean };

/** One tab of the personnel record: what it shows, what can be edited there, and the histories below. */
export type ProfileTab<Row = AnyRecord, Named extends Calls = Calls, Given = unknown> = Description<
  Row,
  Named,
  Given
> & {
  title: string;
  /** The tab shows the version that was chosen from the edit history. Other tabs always show the record in force. */
  followsHistory?: boolean;
  /** The rows that are shown while nothing is edited. By default these are the form's fields with their values. */
  details?(record: Row): readonly (Detail | false)[];
  tables?: readonly RecordKey[];
};

/** Lets TypeScript work out the catalogues, so that only names that exist can stand in a description. */
export const profileTab = <Named extends Calls, Given>(tab: ProfileTab<Profile, Named, Given>): ProfileTab => tab;
