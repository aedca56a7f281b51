/*
 * Checks how `memberOf` falls back for each field; `toEqual` passes over keys that it leaves
 * undefined.
 */
import { memberOf } from './memberOf';

it('reads a student’s fields nested or flat, the nested ones first', () => {
  const nested = { sinhVien: { ten: 'An', email: '' }, ten: 'Bình', ma: 'B20', email: 'b20@vuxa.example' };
  expect(memberOf(nested)).toEqual({ ten: 'An', ma: 'B20', email: 'b20@vuxa.example' });
  expect(memberOf()).toEqual({});
});
