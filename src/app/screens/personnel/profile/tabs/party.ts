/*
 * Describes a tab with four headed groups of text and date fields. Without `details`, `detailOf`
 * makes the rows of the view from these same fields, so a field added here appears in both modes,
 * and its place in the list decides under which heading.
 */
import { translate } from '@/core/i18n/translate';

import { profileTab } from '../profileTab';

/** Party, youth union, army and militia. */
export const party = profileTab({
  title: translate('tavlo:Party_and_Youth_Union_Information'),
  followsHistory: true,

  // `from` names the date field that begins the period, such as `ngayNhapNgu` for `ngayXuatNgu`,
  // so renaming a field means changing its `from` as well. The card number is a text field with a
  // number keypad: '0012' is shown as '0012', whereas a number field would pass through
  // `numberText`.
  fields: () => [
    { as: 'heading', label: translate('hoSoNhanSu:dang') },
    { as: 'text', name: 'soTheDang', label: translate('hoSoNhanSu:soTheDang'), keyboardType: 'number-pad' },
    { as: 'text', name: 'noiVaoDang', label: translate('hoSoNhanSu:noiVaoDang') },
    { as: 'date', name: 'ngayVaoDangDuBi', label: translate('hoSoNhanSu:ngayVaoDangDuBi') },
    { as: 'date', name: 'ngayChinhThuc', label: translate('hoSoNhanSu:ngayChinhThuc') },

    { as: 'heading', label: translate('hoSoNhanSu:doan') },
    { as: 'text', name: 'noiVaoDoan', label: translate('hoSoNhanSu:noiVaoDoan') },
    { as: 'date', name: 'ngayVaoDoan', label: translate('hoSoNhanSu:ngayVaoDoan') },

    { as: 'heading', label: translate('hoSoNhanSu:quanDoi') },
    { as: 'date', name: 'ngayNhapNgu', label: translate('hoSoNhanSu:ngayNhapNgu') },
    { as: 'date', name: 'ngayXuatNgu', label: translate('hoSoNhanSu:ngayXuatNgu'), from: 'ngayNhapNgu' },
    { as: 'text', name: 'donViQuanDoi', label: translate('hoSoNhanSu:donViQuanDoi') },
    { as: 'text', name: 'chucVuQuanDoi', label: translate('hoSoNhanSu:chucVuQuanDoi') },

    { as: 'heading', label: translate('hoSoNhanSu:nghiaVu') },
    { as: 'date', name: 'ngayKetNapDanQuanTuVe', label: translate('hoSoNhanSu:ngayKetNapDanQuanTuVe') },
    {
      as: 'date',
      name: 'ngayHoanThanhNghiaVu',
      label: translate('hoSoNhanSu:ngayHoanThanhNghiaVu'),
      from: 'ngayKetNapDanQuanTuVe',
    },
    { as: 'text', name: 'chucDanhDanQuanTuVe', label: translate('hoSoNhanSu:chucDanhDanQuanTuVe') },
    { as: 'text', name: 'soQuyetDinhHoanThanh', label: translate('hoSoNhanSu:soQuyetDinhHoanThanh') },
    { as: 'text', name: 'nguoiKyQuyetDinh', label: translate('hoSoNhanSu:nguoiKyQuyetDinh') },
  ],
});
