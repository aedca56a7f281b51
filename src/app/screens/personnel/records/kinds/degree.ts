/*
 * Describes degrees: table, details and a form whose selects are filled from three loaded lists.
 * The table and the details read names that are already in the record, such as trinhDoDaoTao.ten,
 * while the form works with ids and codes, such as trinhDoDaoTaoId. Display and form therefore use
 * different keys for the same fact.
 */
import { translate } from '@/core/i18n/translate';
import { formatDate } from '@/core/utils/dateText';
import { getHinhThucDaoTao, getTrinhDoDTNS } from '@/network/calls/personnelCatalogues';
import { degrees } from '@/network/calls/personnelHistory';
import { getNganh } from '@/network/calls/studentLookups';

import { choicesIn, endDate, fileDinhKem, namesOf, startDate } from '../parts';
import { recordKind } from '../recordKind';

export const degree = recordKind({
  title: 'Thông tin trình độ đào tạo',
  calls: degrees,

  columns: [
    { title: translate('hoSoNhanSu:trinhDo'), width: 123, cell: ({ trinhDoDaoTao }) => trinhDoDaoTao?.ten },
    { title: translate('hoSoNhanSu:noiDaoTao'), width: 100, cell: ({ noiDaoTao }) => noiDaoTao },
    { title: translate('tavlo:Majors'), width: 120, cell: ({ nganh }) => nganh },
  ],
  // The major is shown from nganh, a plain text in the record. The form edits maNganh instead, so
  // a change to one key doesn't reach the other here.
  details: (degree) => [
    { label: 'Nước đào tạo', value: degree.nuocDaoTao },
    { label: 'Nơi đào tạo', value: degree.noiDaoTao },
    { label: 'Trình độ', value: degree.trinhDoDaoTao?.ten },
    { label: translate('tavlo:Majors'), value: degree.nganh },
    { label: translate('hoSoNhanSu:tuNgay'), value: formatDate(degree.thoiGianBatDau) },
    { label: translate('hoSoNhanSu:denNgay'), value: formatDate(degree.thoiGianKetThuc) },
    { label: translate('hoSoNhanSu:hinhThucDaoTao'), value: degree.hinhThucDaoTao?.ten },
    { label: translate('hoSoNhanSu:vanBangChungChiShort'), value: degree.vanBangChungChi },
    { label: translate('hoSoNhanSu:namTotNghiep'), value: degree.namTotNghiep },
    { label: translate('hoSoNhanSu:fileDinhKem'), link: degree.fileDinhKem },
  ],

  lists: { levels: getTrinhDoDTNS, majors: getNganh, modes: getHinhThucDaoTao },
  // Level and mode are chosen by names from their lists, the major by the pair ten and ma, so its
  // code is what the form holds. The shared date fields are spread into new objects to make them
  // required; setting that on the originals would make them required in other kinds as well.
  fields: ({ lists }) => [
    { as: 'text', name: 'nuocDaoTao', label: 'Nước đào tạo' },
    { as: 'text', name: 'noiDaoTao', label: 'Cơ sở đào tạo' },
    {
      as: 'select',
      name: 'trinhDoDaoTaoId',
      label: 'Trình độ',
      options: namesOf(lists.levels),
      required: true,
    },
    { as: 'select', name: 'maNganh', label: 'Ngành đào tạo', options: choicesIn(lists.majors, 'ten', 'ma') },
    { ...startDate, required: true },
    { ...endDate, required: true },
    {
      as: 'select',
      name: 'hinhThucDaoTaoId',
      label: 'Hình thức đào tạo',
      options: namesOf(lists.modes),
      required: true,
    },
    { as: 'text', name: 'vanBangChungChi', label: 'Văn bằng được cấp' },
    { as: 'number', kind: 'year', name: 'namTotNghiep', label: 'Năm tốt nghiệp' },
    fileDinhKem,
  ],
});
