/*
 * Builds four kinds of qualification record, for political theory, public administration, state
 * management and IT, which differ in the field with the level and in the catalogue it is chosen
 * from. `qualification` puts the level between parts that don't depend on it: dates and mode of
 * study above, certificate, place, file and mark below. Those parts are exported so that the
 * language kind can wrap them round its own two fields.
 */
import { translate } from '@/core/i18n/translate';
import { tick } from '@/core/utils/text';
import {
  getDSTrinhDoLyLuan,
  getDSTrinhDoQuanLyHC,
  getDSTrinhDoQuanLyNN,
  getHinhThucDaoTao,
  getListTinHoc,
} from '@/network/calls/personnelCatalogues';
import { itSkills, politicalTheory, publicAdministration, stateManagement } from '@/network/calls/personnelHistory';
import type { Answer } from '@/network/http/types';
import type { NamedRecord } from '@/network/records/common';
import type { ItLevel } from '@/network/records/personnelCatalogues';
import type {
  ItRecord,
  LanguageRecord,
  PoliticalTheoryRecord,
  PublicAdministrationRecord,
  StateManagementRecord,
} from '@/network/records/personnelHistory';

import type { Field } from '../../fields/field';
import { choicesIn, day, endDate, fileDinhKem, namesOf, startDate } from '../parts';
import { type Collection, type Detail, recordKind } from '../recordKind';

/**
 * An intersection, so that `record[level]` is valid for any of the four values of `level`.
 */
type Qualification = PoliticalTheoryRecord & PublicAdministrationRecord & StateManagementRecord & ItRecord;

/**
 * Only names that occur in both types, so that the shared fields fit the form of a language as
 * well as those built here.
 */
type CommonName = keyof Qualification & keyof LanguageRecord;

type Options = {
  title: string;
  calls: Collection<Qualification>;
  /** The record's field with the whole level. The field with the level's id has the same name with "Id" at its end. */
  level: 'trinhDoLyLuanChinhTri' | 'trinhDoQuanLyHanhChinh' | 'trinhDoQuanLyNhaNuoc' | 'tinHoc';
  levelTitle?: string;
  levels: () => Promise<Answer<(NamedRecord & ItLevel)[]> | undefined>;
};

/**
 * `nameOf` and the shared parts are constants declared further down. That works because the
 * callbacks read them only when they run; the kinds themselves are made at the end of the module,
 * after those constants are set. Without a `levelTitle` the level is labelled with the title of
 * the kind.
 */
const qualification = ({ title, calls, level, levelTitle = title, levels }: Options) => {
  const levelOf = (record: Qualification) => nameOf(record[level]);
  return recordKind({
    title,
    calls,

    columns: [
      { title: translate('hoSoNhanSu:hinhThucDaoTao'), width: 123, cell: ({ hinhThucDaoTao }) => hinhThucDaoTao?.ten },
      { title: translate('hoSoNhanSu:trinhDo'), width: 120, cell: levelOf },
      { title: translate('hoSoNhanSu:coSoDaoTao'), width: 100, cell: ({ coSoDaoTao }) => coSoDaoTao },
    ],
    details: (record) => qualificationDetails(record, [{ label: levelTitle, value: levelOf(record) }]),

    lists: { modes: getHinhThucDaoTao, levels },
    // With 'tinHoc' as `level` the select is named `tinHocId`. It gets `nameOf` as a function,
    // because the catalogues don't all keep the name of a level under the same key.
    fields: ({ lists }) => [
      ...studyFields(lists.modes),
      {
        as: 'select',
        name: `${level}Id` as const,
        label: levelTitle,
        options: choicesIn(lists.levels, nameOf, '_id'),
        required: true,
      },
      ...certificateFields,
    ],
  });
};

/**
 * Takes `ten`, else `trinhDoTinHoc`, else an empty text, so a record without a level is fine too.
 * `??` moves on only from null and undefined: an empty `ten` is returned as it is.
 */
const nameOf = (level: Partial<NamedRecord & ItLevel> | undefined) => level?.ten ?? level?.trinhDoTinHoc ?? '';

/** The details of any qualification. `level` are the rows about the level that was reached. */
export const qualificationDetails = (record: Qualification | LanguageRecord, level: Detail[]): Detail[] => [
  { label: translate('hoSoNhanSu:tuNgay'), value: day(record.thoiGianBatDau) },
  { label: translate('hoSoNhanSu:denNgay'), value: day(record.thoiGianKetThuc) },
  { label: translate('hoSoNhanSu:hinhThucDaoTao'), value: record.hinhThucDaoTao?.ten },
  ...level,
  { label: translate('hoSoNhanSu:vanBangChungChi'), value: record.vanBangChungChi },
  { label: translate('hoSoNhanSu:coSoDaoTao'), value: record.coSoDaoTao },
  { label: translate('hoSoNhanSu:apDung'), value: tick(record.apDung) },
  { label: translate('hoSoNhanSu:fileDinhKem'), link: record.fileDinhKem },
];

/** The form's fields above the one with the level. */
export const studyFields = (modes: NamedRecord[] | undefined): Field<CommonName>[] => [
  startDate,
  endDate,
  {
    as: 'select',
    name: 'hinhThucDaoTaoId',
    label: translate('hoSoNhanSu:hinhThucDaoTao'),
    options: namesOf(modes),
    required: true,
  },
];

/** The form's fields below the one with the level. */
export const certificateFields: Field<CommonName>[] = [
  { as: 'text', name: 'vanBangChungChi', label: translate('hoSoNhanSu:vanBangChungChi') },
  { as: 'text', name: 'coSoDaoTao', label: translate('hoSoNhanSu:coSoDaoTao'), required: true },
  fileDinhKem,
  { as: 'mark', name: 'apDung', label: translate('hoSoNhanSu:apDung') },
];

export const politicalTheoryLevel = qualification({
  title: translate('hoSoNhanSu:trinhDoLyLuanChinhTri'),
  calls: politicalTheory,
  level: 'trinhDoLyLuanChinhTri',
  levels: getDSTrinhDoLyLuan,
});

export const publicAdministrationLevel = qualification({
  title: translate('hoSoNhanSu:trinhDoQuanLyHanhChinh'),
  calls: publicAdministration,
  level: 'trinhDoQuanLyHanhChinh',
  levels: getDSTrinhDoQuanLyHC,
});

export const stateManagementLevel = qualification({
  title: translate('hoSoNhanSu:trinhDoQuanLyNhaNuoc'),
  calls: stateManagement,
  level: 'trinhDoQuanLyNhaNuoc',
  levels: getDSTrinhDoQuanLyNN,
});

/**
 * The one kind here that labels the level differently from the whole record; the other three use
 * their title for both.
 */
export const itLevel = qualification({
  title: translate('hoSoNhanSu:tinHoc'),
  calls: itSkills,
  level: 'tinHoc',
  levelTitle: translate('hoSoNhanSu:trinhDoTinHoc'),
  levels: getListTinHoc,
});
