/*
 * Describes the language records of a person's history to `recordKind`: columns, detail rows and
 * form fields. What all qualifications share comes from `./qualifications`, with the language and
 * its level put in between. The choices of level depend on the chosen language: its id is turned
 * into a name through the loaded list, and that name is the condition for loading the levels.
 */
import { translate } from '@/core/i18n/translate';
import { getDSKhungNLNgoaiNgu, getDSNgoaiNgu, getHinhThucDaoTao } from '@/network/calls/personnelCatalogues';
import { languages } from '@/network/calls/personnelHistory';

import { choicesIn, withId } from '../parts';
import { recordKind } from '../recordKind';
import { certificateFields, qualificationDetails, studyFields } from './qualifications';

const languageTitle = translate('hoSoNhanSu:ngoaiNgu');
const levelTitle = translate('hoSoNhanSu:khungNangLucNgoaiNgu');

export const language = recordKind({
  title: languageTitle,
  calls: languages,

  columns: [
    { title: translate('hoSoNhanSu:hinhThucDaoTao'), width: 123, cell: ({ hinhThucDaoTao }) => hinhThucDaoTao?.ten },
    { title: languageTitle, width: 120, cell: ({ ngoaiNgu }) => ngoaiNgu?.tenNgonNgu },
    { title: levelTitle, width: 100, cell: ({ khungNangLucNgoaiNgu }) => khungNangLucNgoaiNgu?.khungNangLuc },
  ],
  details: (record) =>
    qualificationDetails(record, [
      { label: languageTitle, value: record.ngoaiNgu?.tenNgonNgu },
      { label: levelTitle, value: record.khungNangLucNgoaiNgu?.khungNangLuc },
    ]),

  lists: { modes: getHinhThucDaoTao, languages: getDSNgoaiNgu },
  narrowed: {
    // The levels are loaded by the language's name, not its id, so there is nothing to load by
    // until the list holds the chosen id.
    by: ({ values, lists }) => withId(lists.languages, values.ngoaiNguId)?.tenNgonNgu,
    load: (tenNgonNgu) => getDSKhungNLNgoaiNgu({ condition: { tenNgonNgu } }),
  },
  fields: ({ values, lists, narrowed }) => [
    ...studyFields(lists.modes),
    {
      as: 'select',
      name: 'ngoaiNguId',
      label: languageTitle,
      options: choicesIn(lists.languages, 'tenNgonNgu', '_id'),
      required: true,
    },
    {
      as: 'select',
      name: 'khungNangLucNgoaiNguId',
      label: levelTitle,
      of: ['ngoaiNguId'],
      options: lists.languages && choicesIn(narrowed, 'khungNangLuc', '_id'),
      isDisabled: !values.ngoaiNguId,
      sends: 'null',
    },
    ...certificateFields,
  ],
  follows: { ngoaiNgu: ['ngoaiNguId'] },
  // The select sets only the id, but the column and the details read the name from the whole
  // object.
  also: ({ values, lists }) => ({ ngoaiNgu: withId(lists.languages, values.ngoaiNguId) }),
});
