/*
 * Checks that `lateService` loads its client late and once, and answers undefined when loading or
 * the action fails.
 */
import { lateService } from './lateService';

test('loads the client once, at the first use, and keeps the order of calls', async () => {
  const load = jest.fn(async () => [] as string[]);
  const withClient = lateService(load);
  expect(load).not.toHaveBeenCalled();
  // Both calls start before the client is there, so they share one pending load.
  await Promise.all(['first', 'second'].map((word) => withClient((client) => client.push(word))));
  expect(await withClient((client) => client)).toEqual(['first', 'second']);
  expect(load).toHaveBeenCalledTimes(1);
});

const one = () => Promise.resolve(1);
const refused = () => Promise.reject<number>(new Error('refused'));

test.each([
  { when: 'is switched off', load: () => undefined, action: one },
  { when: 'does not load', load: refused, action: one },
  { when: 'fails', load: one, action: refused },
])('answers nothing and does no harm when the service $when', async ({ load, action }) => {
  // The first two cases never reach `action`; the third one's rejection is caught because the
  // service awaits it.
  await expect(lateService<number>(load)(action)).resolves.toBeUndefined();
});
