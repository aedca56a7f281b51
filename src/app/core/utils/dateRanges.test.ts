/*
 * Checks the periods asked of the gateway, this week's bounds and whether a period is open. The
 * first part depends on the time zone, so it runs in child processes, one for each zone, which
 * print their results as JSON for the test to compare. The second part passes its own moment to
 * isOpenNow and needs neither a child nor a false clock.
 */
import { spawnSync } from 'node:child_process';

import { isOpenNow } from './dateRanges';

/** The functions as a phone in that time zone runs them at that moment. A process keeps the zone it started with. */
function ranges(zone: string, now: string) {
  // A Date made without arguments gets the fixed moment, and one with arguments works as usual.
  // Replacing it after the require is early enough, because the functions look Date up when they
  // are called.
  const code = `
    const { getStartAndEndOfMonth, getFirstDayAndLastDayInWeek } = require('./src/app/core/utils/dateRanges.ts');
    const RealDate = Date;
    globalThis.Date = class extends RealDate { constructor(...a) { super(...(a.length ? a : ['${now}'])); } };
    const { firstDayInWeek, lastDayInWeek } = getFirstDayAndLastDayInWeek();
    console.log(JSON.stringify({
      february: getStartAndEndOfMonth(true, '2024-02-10'),
      fromSunday: getStartAndEndOfMonth(false, '2024-05-19'),
      fromMonday: getStartAndEndOfMonth(false, '2024-05-13'),
      newYear: getStartAndEndOfMonth(false, '2025-01-01'),
      thisWeek: [firstDayInWeek, lastDayInWeek].map((time) => new RealDate(time).toString().slice(0, 21)),
    }));`;
  const run = spawnSync(process.execPath, ['--import', 'tsx', '-e', code], {
    env: { ...process.env, TZ: zone },
    encoding: 'utf8',
  });
  // Without this, a failed child would show up as a JSON error over its missing output, and its
  // own message would be lost.
  if (run.status) throw new Error(run.stderr);
  return JSON.parse(run.stdout) as Record<string, unknown>;
}

/**
 * endsAt is 23:59:59.999 of the zone written in UTC: seven hours earlier for Ho Chi Minh City,
 * five hours later for Lima. In Lima that is already the next UTC day, hence dayBefore is false.
 */
const cases = [
  { zone: 'Asia/Ho_Chi_Minh', dayBefore: true, endsAt: '16:59:59.999' },
  { zone: 'UTC', dayBefore: true, endsAt: '23:59:59.999' },
  { zone: 'America/Lima', dayBefore: false, endsAt: '04:59:59.999' },
];

it.each(cases)('asks for whole months and weeks in $zone', ({ zone, dayBefore, endsAt }) => {
  const until = (day: string, next: string) => `${dayBefore ? day : next}T${endsAt}Z`;
  // Sunday 19 May lies six days after its Monday, so it belongs to the week of the 13th and
  // doesn't start a new one. In the same way, Wednesday 1 January 2025 goes back two days to 30
  // December.
  const week = { start: '2024-05-13T00:00:00.000Z', end: until('2024-05-19', '2024-05-20') };
  expect(ranges(zone, '2024-05-19T12:00:00Z')).toEqual({
    february: { start: '2024-02-01T00:00:00.000Z', end: until('2024-02-29', '2024-03-01') },
    fromSunday: week,
    fromMonday: week,
    newYear: { start: '2024-12-30T00:00:00.000Z', end: until('2025-01-05', '2025-01-06') },
    thisWeek: ['Mon May 13 2024 00:00', 'Sun May 19 2024 23:59'],
  });
});

describe('a period from 08:00 to 10:00', () => {
  const at = (hour: number) => new Date(2026, 11, 23, hour);
  const whole = { thoiGianBatDau: at(8), thoiGianKetThuc: at(10) };
  // Both ends count as open, and a missing end sets no limit on its side.
  it.each([
    ['before it', whole, 7, false],
    ['at its start', whole, 8, true],
    ['at its end', whole, 10, true],
    ['after it', whole, 11, false],
    ['before it, without an end', { thoiGianBatDau: at(8) }, 7, false],
    ['long after, without an end', { thoiGianBatDau: at(8) }, 23, true],
    ['long before, without a start', { thoiGianKetThuc: at(10) }, 0, true],
    ['without either', {}, 23, true],
  ])('%s', (_, period, hour, isOpen) => expect(isOpenNow(period, at(hour))).toBe(isOpen));
});
