import { spawnSync } from 'node:child_process';

/** A process keeps the time zone it started with, so each zone takes one of its own. */
function pickIn(zone: string) {
  const code = `
    const { fromInputText, toInputText } = require('./src/app/platform/localDateText.ts');
    const start = new Date(2024, 2, 5, 0, 30);
    const pick = (text, mode) => fromInputText(text, mode, start).toString().slice(0, 21);
    console.log(JSON.stringify([
      toInputText(start, 'datetime'),
      pick('2024-03-06', 'date'),
      pick('23:59', 'time'),
      pick('2024-12-31T23:59', 'datetime'),
    ]));`;
  const run = spawnSync(process.execPath, ['--import', 'tsx', '-e', code], {
    env: { ...process.env, TZ: zone },
    encoding: 'utf8',
  });
  return JSON.parse(run.stdout || run.stderr) as string[];
}

test.each(['Asia/Ho_Chi_Minh', 'America/Lima'])('keeps the day near midnight in %s', (zone) => {
  expect(pickIn(zone)).toEqual([
    '2024-03-05T00:30',
    'Wed Mar 06 2024 00:30',
    'Tue Mar 05 2024 23:59',
    'Tue Dec 31 2024 23:59',
  ]);
});
