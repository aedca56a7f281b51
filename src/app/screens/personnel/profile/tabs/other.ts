/*
 * Describes a tab whose view is derived from its form fields, as it has no `details` of its own.
 * It doesn't follow the history, so it keeps showing the record in force while an older version is
 * chosen.
 */
import { textOptions } from '@/core/constants/options';
import { EKieuDuLieu } from '@/core/constants/formFields';
import { translate } from '@/core/i18n/translate';

import { profileTab } from '../profileTab';
import { soSoBHXH } from './sharedFields';

/** Health, bank account, insurance and tax. */
export const other = profileTab({
  title: translate('tavlo:Other_Information'),
  // A height or weight of 0 stands for what was never measured.
  start: (record) => ({ chieuCao: record?.chieuCao || undefined, canNang: record?.canNang || undefined }),
  // Each heading opens a new card in the view. `kind` also sets how `numberText` writes the height
  // and weight there. `soSoBHXH` stands in the general tab too, which does follow the history, so
  // the two tabs can show different values.
  fields: () => [
    { as: 'heading', label: translate('hoSoNhanSu:sucKhoe') },
    { as: 'number', name: 'chieuCao', label: translate('hoSoNhanSu:chieuCao'), kind: EKieuDuLieu.DECIMAL },
    { as: 'number', name: 'canNang', label: translate('hoSoNhanSu:canNang'), kind: EKieuDuLieu.DECIMAL },
    {
      as: 'select',
      name: 'nhomMau',
      label: translate('hoSoNhanSu:nhomMau'),
      options: textOptions(['A', 'B', 'O', 'AB']),
    },
    { as: 'text', name: 'tinhTrangSucKhoe', label: translate('hoSoNhanSu:tinhTrangSucKhoe') },

    { as: 'heading', label: translate('hoSoNhanSu:tkNganHang') },
    { as: 'text', name: 'tenNganHang', label: translate('hoSoNhanSu:tenNganHang') },
    { as: 'text', name: 'chiNhanh', label: translate('hoSoNhanSu:chiNhanh') },
    { as: 'text', name: 'soTaiKhoan', label: translate('hoSoNhanSu:soTaiKhoan') },

    { as: 'heading', label: translate('hoSoNhanSu:bhxh') },
    soSoBHXH,
    { as: 'text', name: 'maSoThue', label: translate('hoSoNhanSu:maSoThue') },
  ],
  tables: ['DOITUONGCHINHSACHTABLE'],
});
