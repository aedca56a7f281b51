/*
 * Checks the exact heading for a Monday with a practice group and for a Sunday without one.
 */
import { sessionTitle } from './sessionTitle';

it.each([
  ['2024-05-06T05:00:00.000Z', [7, 2] as [number, number], 'Thứ 2, ngày 06/05/2024 (Nhóm TH: 2)'],
  ['2024-03-03T05:00:00.000Z', false as const, 'Chủ nhật, ngày 03/03/2024 '],
])('names weekday, date and practice group of %s', (ngay, group, title) => {
  expect(sessionTitle({ ngay, nhom_lop_tin_chi_id: group })).toBe(title);
});
