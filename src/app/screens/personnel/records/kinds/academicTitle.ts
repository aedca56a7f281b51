/*
 * Describes academic titles for the personnel records: the calls that serve them, the table's
 * columns, the lines of the detail view and the fields of the form. It has no lists to load, since
 * its one select offers two fixed titles. The three views read the same record keys, so a renamed
 * key has to change in each view that uses it.
 */
import { textOptions } from '@/core/constants/options';
import { translate } from '@/core/i18n/translate';
import { academicTitles } from '@/network/calls/personnelHistory';

import { recordKind } from '../recordKind';
import { day, fileDinhKem } from '../parts';

export const academicTitle = recordKind({
  title: translate('hoSoNhanSu:hocHam'),
  calls: academicTitles,

  columns: [
    { title: translate('hoSoNhanSu:danhHieu'), width: 123, cell: ({ danhHieu }) => danhHieu },
    { title: translate('hoSoNhanSu:loaiQuyetDinh'), width: 120, cell: ({ loaiQuyetDinh }) => loaiQuyetDinh },
    { title: translate('hoSoNhanSu:ngayCoHieuLuc'), width: 100, cell: ({ ngayCoHieuLuc }) => day(ngayCoHieuLuc) },
  ],
  // The attachment is given as a link, the other lines as values. Both dates pass through day
  // first.
  details: (title) => [
    { label: translate('hoSoNhanSu:danhHieu'), value: title.danhHieu },
    { label: translate('hoSoNhanSu:nam'), value: title.nam },
    { label: translate('tavlo:Decision_number'), value: title.soQĐ },
    { label: translate('tavlo:Type_of_decision'), value: title.loaiQuyetDinh },
    { label: translate('tavlo:Decision_date'), value: day(title.ngayQĐ) },
    { label: translate('hoSoNhanSu:ngayCoHieuLuc'), value: day(title.ngayCoHieuLuc) },
    { label: translate('hoSoNhanSu:noiDung'), value: title.noiDung },
    { label: translate('hoSoNhanSu:fileDinhKem'), link: title.fileDinhKem },
  ],

  // The names are the record's own keys and include the letter Đ, as in soQĐ and ngayQĐ; other
  // kinds spell these soQuyetDinh and ngayQuyetDinh, so they can't be copied across.
  fields: () => [
    {
      as: 'select',
      name: 'danhHieu',
      label: 'Danh hiệu',
      options: textOptions(['Giáo sư', 'Phó giáo sư']),
      required: true,
    },
    { as: 'number', kind: 'year', name: 'nam', label: 'Năm đạt được' },
    { as: 'text', name: 'soQĐ', label: 'Số quyết định' },
    { as: 'text', name: 'loaiQuyetDinh', label: translate('tavlo:Type_of_decision') },
    { as: 'date', name: 'ngayQĐ', label: translate('tavlo:Decision_date'), sends: 'null' },
    { as: 'date', name: 'ngayCoHieuLuc', label: translate('hoSoNhanSu:ngayCoHieuLuc'), sends: 'null' },
    fileDinhKem,
    { as: 'area', name: 'noiDung', label: translate('tavlo:Content') },
  ],
});
