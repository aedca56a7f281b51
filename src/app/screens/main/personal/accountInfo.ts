import { translate } from '@/core/i18n/translate';
import { displayName } from '@/core/store/displayName';
import type { Account } from '@/core/store/types';
import { formatDate } from '@/core/utils/dateText';

import type { Info } from './ViewInfo';

const addressFields = ['soNhaTenDuongThuongTru', 'xaPhuongThuongTru', 'quanHuyenThuongTru', 'tinhTpThuongTru'];

/** What the account page tells, card by card. Students and staff keep some of it under different names. */
export function accountInfo(account: Account | null): Info[][] {
  const textOf = (field: string) => (account?.[field] as string | null | undefined) || undefined;
  const row = (key: string, ...values: (string | undefined)[]): Info => ({
    label: translate(`tavlo:${key}`),
    value: values.find(Boolean) ?? '--',
  });
  const address = addressFields.map(textOf).filter(Boolean).join(' - ');

  return [
    [row('Student_code', textOf('ma'))],
    [row('Fullname', displayName(account))],
    [
      row('Gender', textOf('gioiTinh')),
      row('Phone_number', textOf('sdtCaNhan'), textOf('soDienThoai')),
      row('Email', textOf('email')),
      row('Citizen_identification_card', textOf('cccdCMND'), textOf('cccd')),
      row('Date_of_birth', formatDate(textOf('ngaySinh'))),
      { ...row('Present_address', address), multiLine: address !== '' },
    ],
  ];
}
