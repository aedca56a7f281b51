// What several kinds of records have alike.
import { withCode } from '@/core/utils/text';
import { type ChoicePart, choicesOf, textOptions } from '@/core/constants/options';
import { translate } from '@/core/i18n/translate';
import { getState } from '@/core/store/RXStore';
import { type DateValue, formatDate } from '@/core/utils/dateText';
import { numberText } from '@/core/utils/numbers';
import type { NamedRecord } from '@/network/records/common';
import type { OrganisationUnit, UnitPosition } from '@/network/records/staff';

export const AT_HOME = 'Trong nước';
export const ABROAD = 'Nước ngoài';
export const placeOptions = textOptions([AT_HOME, ABROAD]);

export const day = (date: DateValue) => formatDate(date, 'DD-MM-YYYY');

/** A coefficient or percentage. */
export const decimal = (stored?: number) => (stored === undefined ? undefined : numberText(stored));

/** Turns records into choices. Without the records there are no choices either, not even an empty list. */
export const choicesIn = <Row extends object>(
  rows: readonly Row[] | undefined,
  label: ChoicePart<Row>,
  value: ChoicePart<Row>,
) => rows && choicesOf(rows, label, value);

export const namesOf = (rows: readonly NamedRecord[] | undefined) => choicesIn(rows, 'ten', '_id');

/** The choices show each unit's name with its code. */
export const unitChoices = (units: readonly OrganisationUnit[] | undefined) =>
  choicesIn(units, ({ ten, maDonVi }) => withCode(ten, maDonVi), '_id');

/** The positions that a unit has. */
export const positionChoices = (positions: readonly UnitPosition[] | undefined, unitId: unknown) =>
  choicesIn(
    positions?.filter(({ donViId }) => donViId === unitId),
    ({ tenChucVu }) => tenChucVu ?? '--',
    '_id',
  );

export const withId = <Row extends { _id: string }>(rows: readonly Row[] | undefined, id: unknown) =>
  rows?.find(({ _id }) => _id === id);

export const fromDate = { as: 'date', name: 'tuNgay', label: translate('tavlo:FromDate'), required: true } as const;
export const toDate = { as: 'date', name: 'denNgay', label: translate('tavlo:ToDate'), from: 'tuNgay' } as const;

/** Of studies. */
export const startDate = { as: 'date', name: 'thoiGianBatDau', label: translate('tavlo:Time_start') } as const;
export const endDate = {
  as: 'date',
  name: 'thoiGianKetThuc',
  label: translate('tavlo:Time_end'),
  from: 'thoiGianBatDau',
} as const;

const attachment = { as: 'file', label: translate('hoSoNhanSu:fileDinhKem') } as const;
/** Some kinds of records have their file in `fileDinhKem`, others in `urlFileUpload`. */
export const fileDinhKem = { ...attachment, name: 'fileDinhKem' } as const;
export const urlFileUpload = { ...attachment, name: 'urlFileUpload' } as const;

/** The account id of whoever is signed in, which some kinds of records keep as well. */
export const ownSsoId = () => getState('app').account?.ssoId ?? '';
