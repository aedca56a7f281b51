/*
 * Gives each table of a personnel record its screen, for `screenRegistry` to spread into its own.
 * Two keys open a real form, built by `form` from one shared module; the others get `comingSoon`
 * with the translation key it is given. `RecordKey` is imported as a type only, so it doesn't load
 * the records' code at start.
 */
import { APP_SCREEN } from '@/core/navigation/screens';

import type { RecordKey } from '@/screens/personnel/records/recordKinds';

import { comingSoon, lazyScreen, type Screens } from '../lazyScreen';

/**
 * `kind` picks the form and is checked against `RecordKey`, so a misspelt one doesn't compile.
 */
const form = (kind: RecordKey) =>
  lazyScreen(async () => {
    // The import waits until the loader runs. Both forms use the same module, which is evaluated
    // once, but each gets its own component from `recordForm`, wrapped as the default export that
    // the other loaders get from their files.
    const { recordForm } = await import('@/screens/personnel/records/RecordForm');
    return { default: recordForm(kind) };
  });

/** The tables of a personnel record. */
export const personnelRecordScreens: Screens = {
  [APP_SCREEN.QUATRINHCONGTACTABLE]: comingSoon('tavlo:HR_records'),
  [APP_SCREEN.KYLUATTABLE]: comingSoon('tavlo:HR_records'),
  [APP_SCREEN.DIENBIENPHUCAPTABLE]: comingSoon('tavlo:HR_records'),
  [APP_SCREEN.DIENBIENKHOANTABLE]: comingSoon('tavlo:HR_records'),
  [APP_SCREEN.DIENBIENPHUCAPTANGTHEMTABLE]: comingSoon('tavlo:HR_records'),
  [APP_SCREEN.VITRICHUCDANHTABLE]: comingSoon('tavlo:HR_records'),
  [APP_SCREEN.VITRIQUYHOACHTABLE]: comingSoon('tavlo:HR_records'),
  [APP_SCREEN.DOITUONGCHINHSACHTABLE]: comingSoon('tavlo:HR_records'),
  [APP_SCREEN.GIADINHVOTABLE]: comingSoon('tavlo:HR_records'),
  [APP_SCREEN.HOCHAMTABLE]: form('HOCHAMTABLE'),
  [APP_SCREEN.TRINHDODAOTAOTABLE]: form('TRINHDODAOTAOTABLE'),
  [APP_SCREEN.LYLUANCHINHTRITABLE]: comingSoon('tavlo:HR_records'),
  [APP_SCREEN.QUANLYHANHCHINHTABLE]: comingSoon('tavlo:HR_records'),
  [APP_SCREEN.QUANLYNHANUOCTABLE]: comingSoon('tavlo:HR_records'),
  [APP_SCREEN.NGOAINGUTABLE]: comingSoon('tavlo:HR_records'),
  [APP_SCREEN.TINHOCTABLE]: comingSoon('tavlo:HR_records'),
  [APP_SCREEN.QUOCPHONGANNINHTABLE]: comingSoon('tavlo:HR_records'),
  [APP_SCREEN.QUATRINHDTBDTABLE]: comingSoon('tavlo:HR_records'),
  [APP_SCREEN.THEMMOITCNS]: comingSoon('tavlo:Add'),
  [APP_SCREEN.DIENBIENLUONGTABLE]: comingSoon('tavlo:HR_records'),
  [APP_SCREEN.GIADINHMETABLE]: comingSoon('tavlo:HR_records'),
  [APP_SCREEN.KHENTHUONGTABLE]: comingSoon('tavlo:HR_records'),
};
