/*
 * Describes the tab on how and where somebody was recruited. A recruiting unit is either one of
 * the catalogue, held by id, or free text for a place outside it. The view takes whichever the
 * record has, while the form switches between two pairs of fields by a mark that is worked out
 * when the form starts.
 */
import { translate } from '@/core/i18n/translate';
import { withCode } from '@/core/utils/text';
import { dotTuyenDung, hinhThucTuyenDung } from '@/network/calls/personnelCatalogues';
import { donViNhanSu, donViViTri } from '@/network/calls/staff';

import { choicesIn, day, namesOf, positionChoices, unitChoices } from '../../records/parts';
import { profileTab } from '../profileTab';
import { ngayTuyenDung } from './sharedFields';

/**
 * Shared by the select and the text field, so the label stays when the mark is switched.
 */
const unitLabel = translate('hoSoNhanSu:donViTuyenDungId');
const positionLabel = translate('hoSoNhanSu:donViViTriTuyenDungId');

export const recruitment = profileTab({
  title: translate('tavlo:Recruitment_Employment_History'),
  followsHistory: true,

  // A catalogue unit is shown with its code, and only without its name does the free text count.
  // The round is joined with its year only if it has a name. `ngayTuyenDung` stands as the first
  // day of work and `ngayBatDauLamViecTaiTruong` as the start of insurance, as in the form.
  details: (record) => [
    { label: translate('hoSoNhanSu:ngayBatDauLamViecTaiTruong'), value: day(record.ngayTuyenDung) },
    { label: translate('hoSoNhanSu:ngayBatDauTinhBHXH'), value: day(record.ngayBatDauLamViecTaiTruong) },
    {
      label: unitLabel,
      value: record.donViTuyenDung?.ten
        ? withCode(record.donViTuyenDung.ten, record.donViTuyenDung.maDonVi)
        : record.tenDonViTuyenDung,
    },
    { label: positionLabel, value: record.donViViTriTuyenDung?.tenChucVu || record.tenDonViViTriTuyenDung },
    { label: translate('hoSoNhanSu:hinhThucTuyenDungId'), value: record.hinhThucTuyenDung?.ten },
    {
      label: translate('hoSoNhanSu:dotTuyenDungId'),
      value:
        record.dotTuyenDung?.tenDotTuyenDung && withCode(record.dotTuyenDung.tenDotTuyenDung, record.dotTuyenDung.nam),
    },
    { label: translate('hoSoNhanSu:soBaoDanh'), value: record.soBaoDanh },
    { label: translate('hoSoNhanSu:ngayVaoNganh'), value: day(record.ngayVaoNganh) },
  ],

  lists: { units: donViNhanSu, forms: hinhThucTuyenDung, rounds: dotTuyenDung },
  narrowed: {
    // The positions on offer depend on the unit that is chosen in the form.
    by: ({ values }) => values.donViTuyenDungId,
    load: (donViId) => donViViTri({ condition: { donViId } }),
  },
  // An id gives true, a free name without an id gives false, and a record with neither starts as
  // true, with the catalogue fields.
  start: (record) => ({ tuyenDungTrongHocVien: !!record?.donViTuyenDungId || !record?.tenDonViTuyenDung }),
  // Exactly one pair of unit and position is listed at a time; the other two entries are false.
  // `of` ties the position to its unit. The mark serves the form alone, hence `sends: 'never'`.
  fields: ({ values, lists, narrowed }) => [
    { as: 'heading', label: translate('hoSoNhanSu:ttTuyenDung') },
    ngayTuyenDung,
    { as: 'date', name: 'ngayBatDauLamViecTaiTruong', label: translate('hoSoNhanSu:ngayBatDauTinhBHXH') },
    {
      as: 'mark',
      name: 'tuyenDungTrongHocVien',
      label: translate('hoSoNhanSu:donViTuyenDungHocVien'),
      sends: 'never',
    },
    !!values.tuyenDungTrongHocVien && {
      as: 'select',
      name: 'donViTuyenDungId',
      label: unitLabel,
      options: unitChoices(lists.units),
    },
    !!values.tuyenDungTrongHocVien && {
      as: 'select',
      name: 'donViViTriTuyenDungId',
      label: positionLabel,
      of: ['donViTuyenDungId'],
      options: positionChoices(narrowed, values.donViTuyenDungId),
    },
    !values.tuyenDungTrongHocVien && { as: 'text', name: 'tenDonViTuyenDung', label: unitLabel },
    !values.tuyenDungTrongHocVien && { as: 'text', name: 'tenDonViViTriTuyenDung', label: positionLabel },
    {
      as: 'select',
      name: 'hinhThucTuyenDungId',
      label: translate('hoSoNhanSu:hinhThucTuyenDungId'),
      options: namesOf(lists.forms),
    },
    {
      as: 'select',
      name: 'dotTuyenDungId',
      label: translate('hoSoNhanSu:dotTuyenDungId'),
      options: choicesIn(lists.rounds, ({ tenDotTuyenDung, nam }) => withCode(tenDotTuyenDung, nam), '_id'),
    },
    { as: 'text', name: 'soBaoDanh', label: translate('hoSoNhanSu:soBaoDanh') },
    { as: 'date', name: 'ngayVaoNganh', label: translate('hoSoNhanSu:ngayVaoNganh') },
  ],
  tables: ['VITRICHUCDANHTABLE', 'VITRIQUYHOACHTABLE', 'QUATRINHCONGTACTABLE'],
});
