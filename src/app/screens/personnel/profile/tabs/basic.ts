/*
 * Describes the tab for places of birth, origin and residence and for personal background. The
 * view reads names that the record already holds, while the form edits ids through catalogues.
 * Both run through the same `places`, which keeps their order and headings alike.
 */
import { translate } from '@/core/i18n/translate';
import { getDanToc, getQuocGia, getTinhTrangHonNhan, getTonGiao } from '@/network/calls/personnelCatalogues';

import { choicesIn, namesOf } from '../../records/parts';
import { type Profile, profileTab } from '../profileTab';

/**
 * Each name is a prefix of record keys: `noiSinh` leads to `noiSinhThanhPhoTen`, `noiSinhQuanTen`
 * and `noiSinhXaTen`. `as const` keeps the names literal, so that TypeScript can check the
 * composed keys.
 */
const places = [
  { name: 'noiSinh', label: translate('hoSoNhanSu:noiSinh') },
  { name: 'queQuan', label: translate('hoSoNhanSu:queQuan') },
  { name: 'hoKhau', label: translate('hoSoNhanSu:hoKhau'), withStreet: true },
  { name: 'noiO', label: translate('hoSoNhanSu:noiOHienNay'), withStreet: true },
] as const;

const background = translate('hoSoNhanSu:thanhPhanBanThan');

/**
 * Takes only the two places marked `withStreet`; `hoKhau` reads `hoKhauSoNha`.
 */
const street = (record: Profile, place: 'hoKhau' | 'noiO') => ({
  label: translate('hoSoNhanSu:diaChiCuThe'),
  value: record[`${place}SoNha`],
});

export const basic = profileTab({
  title: translate('tavlo:Basic_Information'),
  followsHistory: true,

  // For a place without `withStreet` the last entry is false, which `sectionsOf` skips. Names are
  // shown here because rows derived from the select fields would show bare ids.
  details: (record) => [
    ...places.flatMap((place) => [
      { label: place.label, isHeading: true },
      { label: translate('hoSoNhanSu:tinh'), value: record[`${place.name}ThanhPhoTen`] },
      { label: translate('hoSoNhanSu:quan'), value: record[`${place.name}QuanTen`] },
      { label: translate('hoSoNhanSu:phuong'), value: record[`${place.name}XaTen`] },
      'withStreet' in place && street(record, place.name),
    ]),
    { label: background, isHeading: true },
    { label: translate('hoSoNhanSu:quocTichId'), value: record.tenQuocTich },
    { label: translate('hoSoNhanSu:tonGiaoId'), value: record.tenDanToc },
    { label: translate('hoSoNhanSu:maTonGiao'), value: record.tenTonGiao },
    { label: translate('hoSoNhanSu:tinhTrangHonNhanId'), value: record.tinhTrangHonNhan?.ten },
  ],

  lists: {
    countries: getQuocGia,
    ethnicGroups: getDanToc,
    religions: getTonGiao,
    maritalStatuses: getTinhTrangHonNhan,
  },
  // The label is split off to become the heading, and the rest, `name` and perhaps `withStreet`,
  // goes to the address field unchanged. A new place therefore needs only an entry in `places`,
  // provided that the record has the keys with its prefix.
  fields: ({ lists }) => [
    ...places.flatMap(({ label, ...place }) => [
      { as: 'heading' as const, label },
      { as: 'address' as const, ...place },
    ]),
    { as: 'heading', label: background },
    {
      as: 'select',
      name: 'quocTichId',
      label: translate('hoSoNhanSu:quocTichId'),
      options: choicesIn(lists.countries, 'tenQuocTich', '_id'),
    },
    // The record keeps the ethnic group in `tonGiaoId`, whose name means religion, and the religion in `maTonGiao`.
    {
      as: 'select',
      name: 'tonGiaoId',
      label: translate('hoSoNhanSu:tonGiaoId'),
      options: choicesIn(lists.ethnicGroups, 'tenDanToc', '_id'),
    },
    {
      as: 'select',
      name: 'maTonGiao',
      label: translate('hoSoNhanSu:maTonGiao'),
      options: choicesIn(lists.religions, 'tenTonGiao', '_id'),
    },
    {
      as: 'select',
      name: 'tinhTrangHonNhanId',
      label: translate('hoSoNhanSu:tinhTrangHonNhanId'),
      options: namesOf(lists.maritalStatuses),
    },
  ],
});
