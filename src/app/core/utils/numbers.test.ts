import {
  decimalText,
  formatVND,
  knownVND,
  readDecimal,
  readQuantity,
  roundNumberWith2DigitsAfterComma,
  typedAmount,
  withThousands,
} from './numbers';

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

it('cuts only decimals that are longer than two digits', () => {
  const rounded = [1.234, '3.14159', 2.675, 1.2, 7].map(roundNumberWith2DigitsAfterComma);
  expect(rounded).toEqual(['1.23', '3.14', '2.68', 1.2, 7]);
});

it.each([
  ['350.000', '350000', '350.000'],
  ['3.500.000.000 đ', '3500000000', '3.500.000.000'],
  ['1,500,000', '1500000', '1.500.000'],
  ['12.500,75', '12500.75', '12.500,75'],
  // While somebody is still typing digits, or deleting them.
  ['350.0001', '3500001', '3.500.001'],
  ['350.00', '35000', '35.000'],
  ['350,', '350.', '350,'],
])('reads the typed amount %s as %s and shows %s', (typed, amount, shown) => {
  expect(typedAmount(typed)).toBe(amount);
  expect(withThousands(amount)).toBe(shown);
});

it.each([
  ['1.200', 1200],
  ['85.125', 85125],
  ['1.200.000,5', 1200000.5],
  ['0.500', 0.5],
  ['1.5', 1.5],
  ['85,125', 85.125],
  ['12,', 12],
  ['1.2.3', NaN],
  ['1,200.5', NaN],
])('reads the quantity %s as %d', (typed, number) => {
  expect(readQuantity(typed)).toBe(number);
});

it.each([
  ['66.667', 66.667, '66,667'],
  ['1.125', 1.125, '1,125'],
  ['350.000', 350000, '350.000'],
  ['1.500.000', 1500000, '1.500.000'],
  ['1.125,5', 1125.5, '1.125,5'],
  ['1125', 1125, '1125'],
  ['-2,34', -2.34, '-2,34'],
])('reads %s as %d where there may be decimals, and shows %s', (typed, number, shown) => {
  expect(readDecimal(typed)).toBe(number);
  expect(decimalText(number)).toBe(shown);
  expect(readDecimal(shown)).toBe(number);
});
