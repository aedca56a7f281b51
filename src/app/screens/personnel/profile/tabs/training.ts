/*
 * Describes one tab of the personnel profile, with a select, a text field and the keys of nine
 * tables, and hands it to `profileTab`.
 */
import { textOptions } from '@/core/constants/options';
import { translate } from '@/core/i18n/translate';

import { profileTab } from '../profileTab';

export const training = profileTab({
  title: translate('tavlo:Training_and_Development'),
  followsHistory: true,

  // A function, so the labels and options are built when it is called and not while the module
  // loads.
  fields: () => [
    {
      as: 'select',
      name: 'trinhDoGiaoDucPhoThongId',
      label: translate('hoSoNhanSu:trinhDoGiaoDucPhoThongId'),
      options: textOptions(['12/12', '10/12', '9/12', '8/12', '10/10', '9/10', '7/10']),
    },
    { as: 'text', name: 'soTruongCongTac', label: translate('hoSoNhanSu:soTruongCongTac') },
  ],
  tables: [
    'HOCHAMTABLE',
    'TRINHDODAOTAOTABLE',
    'LYLUANCHINHTRITABLE',
    'QUANLYHANHCHINHTABLE',
    'QUANLYNHANUOCTABLE',
    'NGOAINGUTABLE',
    'TINHOCTABLE',
    'QUOCPHONGANNINHTABLE',
    'QUATRINHDTBDTABLE',
  ],
});
