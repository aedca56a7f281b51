/*
 * Checks how dates in the forms that records use become text, and that months and years survive a
 * change of time zone. The zone test runs in a child process, which is given its zone at the
 * start.
 */
import { spawnSync } from 'node:child_process';

import { DATE_TIME, formatDate, TIME } from './dateText';

it.each([
  ['2024-03-05', undefined, '05/03/2024'],
  [new Date(2024, 2, 5, 7, 30), DATE_TIME, '07:30 05/03/2024'],
  [new Date(2024, 2, 5, 17, 5), TIME, '17:05'],
  ['05/03/1996', undefined, '05/03/1996'],
  ['25/12/1999', undefined, '25/12/1999'],
  [undefined, undefined, undefined],
  [null, undefined, undefined],
  ['', undefined, undefined],
  ['sớm', undefined, undefined],
])('writes %s as %s: %s', (value, format, text) => {
  expect(formatDate(value, format)).toBe(text);
});

// 07:00 UTC on 1 January is 23:00 on 31 December in Los Angeles. Formats of a month or year drop
// that hour before reading, so they still say 2027, while HH:mm keeps the true moment.
it('keeps a chosen month and year in America, and moments by its clock', () => {
  const code = `
    const { formatDate } = require('./src/app/core/utils/dateText.ts');
    const texts = ['MM/YYYY', 'YYYY', 'HH:mm'].map((format) => formatDate('2027-01-01T07:00:00.000Z', format));
    console.log(texts.join());`;
  const { stdout } = spawnSync(process.execPath, ['--import', 'tsx', '-e', code], {
    env: { ...process.env, TZ: 'America/Los_Angeles' },
    encoding: 'utf8',
  });
  expect(stdout.trim()).toBe('01/2027,2027,23:00');
});
