// What several kinds of records have alike.
import { withCode } from '@/core/utils/text';
import { choicesOf, textOptions } from '@/core/constants/options';
import { translate } from '@/core/i18n/translate';
import { getState } from '@/core/store/RXStore';
import { type DateValue, formatDate } from '@/core/utils/dateText';
import type { NamedRecord } from '@/network/records/common';
import type { OrganisationUnit, UnitPosition } from '@/network/records/staff';

export const AT_HOME = 'Trong nước';
export const ABROAD = 'Nước ngoài';
export const placeOptions = textOptions([AT_HOME, ABROAD]);

export const day = (date: DateValue) => formatDate(date, 'DD-MM-YYYY');

/** Choices of records with a name; missing while the records are. */
export const namesOf = (rows: readonly NamedRecord[] | undefined) => rows && choicesOf(rows, 'ten', '_id');

/** Units go by their code as well. */
export const unitChoices = (units: readonly OrganisationUnit[]) =>
  choicesOf(units, ({ ten, maDonVi }) => withCode(ten, maDonVi), '_id');

/** The positions that a unit has. */
export const positionChoices = (positions: readonly UnitPosition[], unitId: unknown) =>
  choicesOf(
    positions.filter(({ donViId }) => donViId === unitId),
    ({ tenChucVu }) => tenChucVu ?? '--',
    '_id',
  );

export const withId = <Row extends { _id: string }>(rows: readonly Row[] | undefined, id: unknown) =>
  rows?.find(({ _id }) => _id === id);

export const fromDate = { as: 'date', name: 'tuNgay', label: translate('tavlo:FromDate'), required: true } as const;
export const toDate = { as: 'date', name: 'denNgay', label: translate('tavlo:ToDate') } as const;

const attachment = { as: 'file', label: translate('hoSoNhanSu:fileDinhKem') } as const;
/** Records keep their one file under either name. */
export const fileDinhKem = { ...attachment, name: 'fileDinhKem' } as const;
export const urlFileUpload = { ...attachment, name: 'urlFileUpload' } as const;

/** Some records also name the account of their owner. */
export const ownSsoId = () => getState('app').account?.ssoId ?? '';
