import type { TimekeepingHalfDay } from '@/network/records/staff';

import { halfDayMarks } from './halfDayMarks';
import { weekOf } from './periods';

it('marks a day with its morning first, and keeps the place of a state that it doesn’t know', () => {
  const ngayCong = '2026-12-21T00:00:00.000Z';
  const halfDays = [
    { ngayCong, buoi: 'Chiều', trangThaiChamCong: 'Nghỉ phép' },
    { ngayCong, buoi: 'Sáng', trangThaiChamCong: 'Đi muộn' },
    { ngayCong: '2026-12-22T00:00:00.000Z', buoi: 'Chiều', trangThaiChamCong: 'Ngưng việc' },
  ] as TimekeepingHalfDay[];
  expect(halfDayMarks(halfDays)).toEqual({ '2026-12-21': ['transparent', '#F1C40F'], '2026-12-22': ['red'] });
});

it.each([
  ['a Sunday belongs to the Monday before it', '2026-12-27', { thang: 12, nam: 2026, tuan: 52 }],
  [
    'the week of 1 January is the first, yet stays with the month of its Monday',
    '2027-01-02',
    { thang: 12, nam: 2026, tuan: 1 },
  ],
  ['the next one', '2027-01-04', { thang: 1, nam: 2027, tuan: 2 }],
])('%s', (_, day, week) => expect(weekOf(day)).toEqual(week));
