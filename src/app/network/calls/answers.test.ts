/*
 * Signs in to the test gateway, makes the calls of this folder that the app's code mentions, and
 * expects the gateway to have left none unanswered.
 */
import { readdirSync, readFileSync } from 'node:fs';

import { appWithGateway } from '@/testing/signedInApp';

const app = appWithGateway();

type Ask = (...values: string[]) => unknown;

/**
 * Takes `a.ts` and `a.tsx` but not `a.test.ts`.
 */
const filesIn = (folder: string) =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' }).filter((name) => /(?<!\.test)\.tsx?$/.test(name));

test('every call that a screen makes has an answer in gateway/features', async () => {
  await app.signIn('gv001');
  const users = filesIn('src/app').filter((name) => !name.startsWith('network'));
  // A call counts as used when its name stands anywhere as a whole word, even in a comment.
  const words = new Set(users.flatMap((name) => readFileSync(`src/app/${name}`, 'utf8').split(/\W+/)));
  for (const name of filesIn(__dirname).filter((file) => file !== 'helpers.ts')) {
    const calls = require(`./${name}`) as Record<string, Ask | Record<string, Ask>>;
    const used = Object.entries(calls).filter(([call]) => words.has(call));
    // An export may be a single call or an object of calls; both end up in one flat list.
    for (const ask of used.flatMap(([, call]) => (typeof call === 'function' ? call : Object.values(call)))) {
      // Only the address counts, and "1" can be an id, a week or a year. The few that want more fail before they ask.
      await Promise.resolve('1')
        .then((one) => ask(one, one, one, one))
        .catch(() => undefined);
    }
  }
  expect(await app.gateway.unanswered()).toEqual([]);
});
