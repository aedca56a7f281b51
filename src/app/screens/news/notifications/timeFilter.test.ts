/*
 * Checks the first and last moment that each time choice asks for, on days where weeks and months
 * are easily miscounted: a Sunday, a Monday, a leap February and the 31st.
 */
import { ARRAY_FILTER } from '@/core/constants/news';

import { createdWithin } from './timeFilter';

// Fake timers are what lets `setSystemTime` choose the day.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it.each([
  ['Thông báo hôm nay', '2024-03-05', '2024-03-05', '2024-03-05'],
  ['Thông báo tuần này', '2024-03-03', '2024-02-26', '2024-03-03'], // a Sunday
  ['Thông báo tuần này', '2024-03-04', '2024-03-04', '2024-03-10'],
  ['Thông báo tháng này', '2024-02-10', '2024-02-01', '2024-02-29'],
  ['Thông báo tháng này', '2025-01-31', '2025-01-01', '2025-01-31'],
])('"%s" on %s reaches from %s to %s', (label, now, first, last) => {
  jest.setSystemTime(new Date(`${now}T12:00`));
  // Times without a zone are read as local, so the expected values hold in whatever zone the tests
  // run.
  const values = [new Date(`${first}T00:00`), new Date(`${last}T23:59`)].map((time) => time.toISOString());
  expect(createdWithin(ARRAY_FILTER.indexOf(label)).filters).toEqual([
    { values, field: 'createdAt', operator: 'between' },
  ]);
});
