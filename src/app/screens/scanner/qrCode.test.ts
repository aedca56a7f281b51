/*
 * Checks which texts `readQrCode` understands and what it keeps of them.
 */
import { readQrCode } from './qrCode';

// A numeric id becomes text, 17 turning into "17", and a nested object in place of a text is
// dropped while its neighbours stay.
it.each([
  ['TAVLO_THU_VIEN', { kind: 'TAVLO_THU_VIEN' }],
  ['a|b|TKB|Nhóm 1/2|123456|c', { kind: 'TKB', lesson: { maNhomQr: 'Nhóm 1/2', otp: '123456' } }],
  ['a|b|CHECK_IN|{"maDiemDanh":"DD1"}', { kind: 'CHECK_IN', maDiemDanh: 'DD1' }],
  ['a|b|CHECK_IN|{"maDiemDanh":17}', { kind: 'CHECK_IN', maDiemDanh: '17' }],
  [
    'a|b|THAM_GIA|{"maSuKien":"SK1","suKien":{"tenSuKien":"Hội chợ","diaDiem":{"$ne":1}}}',
    { kind: 'THAM_GIA', event: { maSuKien: 'SK1', suKien: { tenSuKien: 'Hội chợ' } } },
  ],
])('reads %s', (text, code) => expect(readQrCode(text)).toEqual(code));

// The gate's code counts as the whole text, not as a field. The others fail for an unknown kind, a
// missing part, broken JSON or an id that isn't a text or number.
it.each([
  'https://vuxa.example/',
  'a|b|TAVLO_THU_VIEN',
  'a|b|CHECK_OUT|{"maDiemDanh":"DD1"}',
  'a|b|KIEM_KE|TS1',
  'a|b|TKB|Nhóm 1',
  'a|b|CHECK_IN|{"maDiemDanh"',
  'a|b|CHECK_IN|null',
  'a|b|THAM_GIA|{}',
  'a|b|THAM_GIA|{"maSuKien":{"$ne":1}}',
])('can do nothing with %s', (text) => expect(readQrCode(text)).toBeUndefined());
