// Fields that stand in two tabs. The form has one rule for each name, so both must say the same.
import { translate } from '@/core/i18n/translate';

export const soSoBHXH = {
  as: 'text',
  name: 'soSoBHXH',
  label: translate('hoSoNhanSu:soSoBHXH'),
  required: true,
} as const;

export const ngayTuyenDung = {
  as: 'date',
  name: 'ngayTuyenDung',
  label: translate('hoSoNhanSu:ngayTuyenDung'),
} as const;
