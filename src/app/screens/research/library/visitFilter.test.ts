/*
 * Checks the visit query over a leap day and a month's end; the expected moments are local dates,
 * so it holds in any time zone.
 */
import { conditionOf } from './visitFilter';

it('asks for whole days by the phone’s clock, and for a part of the day only when one is chosen', () => {
  const createdAt = {
    $lte: new Date(2024, 2, 5, 23, 59, 59, 999).toISOString(),
    $gte: new Date(2024, 1, 29).toISOString(),
  };
  const days = { from: '2024-02-29', to: '2024-03-05' };
  expect(conditionOf(days)).toEqual({ createdAt });
  expect(conditionOf({ ...days, part: 'Sáng' })).toEqual({ buoi: 'Sáng', createdAt });
});
