/*
 * Checks the texts and dates behind the browser's date inputs. The conversions run in child
 * processes, one for each time zone; bounds and written texts are checked in this process.
 */
import { spawnSync } from 'node:child_process';

import { boundsOf, isPickable, writtenText } from './localDateText';

/** A process keeps the time zone it started with, so each zone takes one of its own. */
function pickIn(zone: string) {
  // Half past midnight on 5 March: a detour through UTC would move the day in some zones.
  const code = `
    const { fromInputText, toInputText } = require('./src/app/platform/localDateText.ts');
    const start = new Date(2024, 2, 5, 0, 30);
    const pick = (text, mode) => fromInputText(text, mode, start).toString().slice(0, 21);
    const day = fromInputText('2024-03-06', 'date', start);
    console.log(JSON.stringify([
      toInputText(start, 'datetime'),
      toInputText(day, 'date'),
      day.toLocaleDateString('sv', { timeZone: 'Asia/Ho_Chi_Minh' }),
      pick('23:59', 'time'),
      pick('2024-12-31T23:59', 'datetime'),
    ]));`;
  // The `require` path above is relative, so the child must start in the project's root.
  const run = spawnSync(process.execPath, ['--import', 'tsx', '-e', code], {
    env: { ...process.env, TZ: zone },
    encoding: 'utf8',
  });
  // A child that fails prints no result; parsing its error text then throws and fails the test.
  return JSON.parse(run.stdout || run.stderr) as string[];
}

const zones = ['Asia/Ho_Chi_Minh', 'America/Los_Angeles', 'Pacific/Auckland'];

test.each(zones)('keeps the day near midnight in %s, also for the university', (zone) => {
  expect(pickIn(zone)).toEqual([
    '2024-03-05T00:30',
    '2024-03-06',
    '2024-03-06',
    'Tue Mar 05 2024 23:59',
    'Tue Dec 31 2024 23:59',
  ]);
});

test.each([
  ['2026-12-23', true],
  ['0202-12-23', false],
  ['20266-12-23', false],
  ['', false],
])('takes the day %s from the browser: %s', (text, isTaken) => {
  // `0202-12-23` sorts before `1900-01-01`; `20266-12-23` has eleven characters instead of ten.
  expect(isPickable(text, boundsOf('date'))).toBe(isTaken);
});

test('takes nothing outside the bounds, and writes days as the app does', () => {
  const bounds = boundsOf('datetime', new Date(2026, 11, 23, 8), new Date(2026, 11, 24, 8));
  // Plain text comparison suffices, as every part is padded and the largest comes first.
  expect(['2026-12-23T07:59', '2026-12-23T08:00', '2026-12-24T08:01'].map((text) => isPickable(text, bounds))).toEqual([
    false,
    true,
    false,
  ]);
  expect(writtenText('2026-12-03T08:05')).toBe('08:05 03/12/2026');
});
