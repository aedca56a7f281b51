/*
 * Turns an account into the rows of the account page, one inner array for each card.
 */
import type { LabelRow } from '@/common/components/rows/LabelRows';
import { translate, type TextName } from '@/core/i18n/translate';
import { displayName } from '@/core/store/displayName';
import type { Account } from '@/core/store/types';
import { formatDate } from '@/core/utils/dateText';

/** What the account page tells, card by card. Students and staff keep some of it under different names. */
export function accountInfo(account: Account | null): LabelRow[][] {
  // Without an account the same rows come out, nearly all without a value.
  const person = account ?? {};
  // The first value that is neither empty nor missing wins: with sdtCaNhan null and soDienThoai
  // '0123', the row shows '0123'.
  const row = (key: TextName, ...values: (string | null | undefined)[]): LabelRow => ({
    label: translate(`tavlo:${key}`),
    value: values.find(Boolean),
  });
  const { soNhaTenDuongThuongTru, xaPhuongThuongTru, quanHuyenThuongTru, tinhTpThuongTru } = person;
  // Missing parts leave no stray dash: 'A', null, 'C', 'D' become 'A - C - D'. With no part at all
  // the text is empty, so the row gets no value and stays on one line.
  const address = [soNhaTenDuongThuongTru, xaPhuongThuongTru, quanHuyenThuongTru, tinhTpThuongTru]
    .filter(Boolean)
    .join(' - ');

  return [
    [row('Student_code', person.ma)],
    [row('Fullname', displayName(account))],
    [
      row('Gender', person.gioiTinh),
      row('Phone_number', person.sdtCaNhan, person.soDienThoai),
      row('Email', person.email),
      row('Citizen_identification_card', person.cccdCMND, person.cccd),
      row('Date_of_birth', formatDate(person.ngaySinh)),
      { ...row('Present_address', address), multiLine: address !== '' },
    ],
  ];
}
