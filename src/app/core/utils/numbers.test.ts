/*
 * Pins how texts with dots and commas become numbers, and how numbers become Vietnamese text. One
 * text can give different numbers, so the reading and writing tables name the kind.
 */
import { EKieuDuLieu } from '../constants/formFields';
import { formatVND, knownVND, numberText, readNumber, roundNumberWith2DigitsAfterComma, sum } from './numbers';

const { NUMBER, DECIMAL } = EKieuDuLieu;

// -0.4 rounds to negative zero, which String writes without a sign; 1999.5 is rounded before its
// dot goes in.
it.each([
  [1234567, '1.234.567 VNĐ'],
  [999, '999 VNĐ'],
  [0, '0 VNĐ'],
  [-1500.5, '-1.501 VNĐ'],
  [-0.4, '0 VNĐ'],
  [1999.5, '2.000 VNĐ'],
])('writes %d as money', (amount, text) => {
  expect(formatVND(amount)).toBe(text);
});

it.each([
  ['1.500.000', '1.500.000 VNĐ'],
  ['khoảng 2 triệu', 'khoảng 2 triệu'],
  [0, undefined],
  [NaN, undefined],
  [null, undefined],
])('shows the stored amount %s as %s', (stored, text) => {
  expect(knownVND(stored)).toBe(text);
});

// 2.675 * 100 gives 267.49999999999994, which Math.round alone would take to 267. sum first cuts
// it to 14 digits, 267.5, and that rounds to 268.
it('cuts only decimals that are longer than two digits', () => {
  const rounded = [1.234, '3.14159', 2.675, 1.2, 7].map(roundNumberWith2DigitsAfterComma);
  expect(rounded).toEqual(['1.23', '3.14', '2.68', 1.2, 7]);
});

it('counts amounts that are stored as texts', () => {
  expect(sum(['12566000', 0.1, '1.200.000', 0.2] as number[])).toBe(13766000.3);
});

// What a whole number, a decimal, an amount and a count make of the same text.
it.each([
  ['1.200', 1200, 1200, 1200, 1200],
  ['66.667', 66667, 66.667, 66667, 66667],
  ['1,500', 1500, 1.5, 1500, 1.5],
  ['1,000,000', 1e6, 1e6, 1e6, 1e6],
  ['1.200.000,5', 1200000.5, 1200000.5, 1200000.5, 1200000.5],
  ['0.500', 0.5, 0.5, 0.5, 0.5],
  ['12, ', 12, 12, 12, 12],
  ['1,000,000 VND ', 1e6, 1e6, 1e6, 1e6],
  ['350.000 đ ', 350000, 350000, 350000, 350000],
  ['-2,34', -2.34, -2.34, -2.34, -2.34],
  ['1 200', 1200, 1200, 1200, 1200],
  ['2, 3', NaN, NaN, NaN, NaN],
  ['1.2.3', NaN, NaN, NaN, NaN],
  ['1e3', NaN, NaN, NaN, NaN],
  ['5 triệu', NaN, NaN, NaN, NaN],
  ['', NaN, NaN, NaN, NaN],
])('reads "%s" as the kind of number tells', (written, ...numbers) => {
  // The order here must match the four columns of numbers in the table.
  const kinds = [NUMBER, DECIMAL, 'amount', 'count'] as const;
  expect(kinds.map((kind) => readNumber(written, kind))).toEqual(numbers);
});

// As a decimal, 1125 with its thousands parted would read back as 1.125, so it gets no dot;
// 350.000 ends in a nought and reads back as 350000.
it.each([
  [2026, NUMBER, '2026'],
  ['0912345678', NUMBER, '0912345678'],
  [350000, DECIMAL, '350.000'],
  [1125, DECIMAL, '1125'],
  [1125.5, DECIMAL, '1.125,5'],
  ['66.667', DECIMAL, '66,667'],
  ['1500000', 'amount', '1.500.000'],
  [1125, 'count', '1.125'],
  ['khoảng 20', 'count', 'khoảng 20'],
] as const)('writes %s as %s: %s', (stored, kind, text) => {
  expect(numberText(stored, kind)).toBe(text);
});
