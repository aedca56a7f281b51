/*
 * Gathers the kinds of records into one table, so that code with only a key can reach a kind's
 * title, calls, columns, details and form. The tests look kinds up here, and `RecordKey` limits
 * the keys to those in the table. Importing it loads all the kinds, and with them the titles that
 * they translate while loading.
 */
import { academicTitle } from './kinds/academicTitle';
import { commendation } from './kinds/commendation';
import { defenceTraining } from './kinds/defenceTraining';
import { degree } from './kinds/degree';
import { discipline } from './kinds/discipline';
import { language } from './kinds/language';
import { additionalAllowance, allowance, lumpSum } from './kinds/payments';
import { policyBeneficiary } from './kinds/policyBeneficiary';
import { heldPosition, plannedPosition } from './kinds/positions';
import { itLevel, politicalTheoryLevel, publicAdministrationLevel, stateManagementLevel } from './kinds/qualifications';
import { ownRelative, spousesRelative } from './kinds/relatives';
import { salary } from './kinds/salary';
import { trainingCourse } from './kinds/trainingCourse';
import { workPlace } from './kinds/workPlace';

/** Each kind of record by the key of the screen that has its form. */
export const recordKinds = {
  HOCHAMTABLE: academicTitle,
  TRINHDODAOTAOTABLE: degree,
  LYLUANCHINHTRITABLE: politicalTheoryLevel,
  QUANLYHANHCHINHTABLE: publicAdministrationLevel,
  QUANLYNHANUOCTABLE: stateManagementLevel,
  NGOAINGUTABLE: language,
  TINHOCTABLE: itLevel,
  QUOCPHONGANNINHTABLE: defenceTraining,
  QUATRINHDTBDTABLE: trainingCourse,
  DIENBIENLUONGTABLE: salary,
  DIENBIENPHUCAPTABLE: allowance,
  DIENBIENPHUCAPTANGTHEMTABLE: additionalAllowance,
  DIENBIENKHOANTABLE: lumpSum,
  GIADINHMETABLE: ownRelative,
  GIADINHVOTABLE: spousesRelative,
  VITRICHUCDANHTABLE: heldPosition,
  VITRIQUYHOACHTABLE: plannedPosition,
  QUATRINHCONGTACTABLE: workPlace,
  KHENTHUONGTABLE: commendation,
  KYLUATTABLE: discipline,
  DOITUONGCHINHSACHTABLE: policyBeneficiary,
};

/**
 * Taken from the table itself, so a kind that is added or removed there changes the permitted keys
 * at once, and a mistyped key fails to compile.
 */
export type RecordKey = keyof typeof recordKinds;
