/*
 * Checks that a make-up keeps the length of the session held: periods 7 to 9 span 2, so it starts
 * by 17 - 2 = 15.
 */
import { makeUpPeriods } from './makeUpPeriods';

it.each([
  { held: [7, 9], latestStart: 15, start: 1, end: 3 },
  { held: [4, 4], latestStart: 17, start: 17, end: 17 },
])('a make-up of periods $held takes as many, within the day', ({ held, latestStart, start, end }) => {
  const periods = makeUpPeriods({ tietBatDau: held[0], tietKetThuc: held[1] })!;
  expect(periods.latestStart).toBe(latestStart);
  expect(periods.endOf(start)).toBe(end);
});
