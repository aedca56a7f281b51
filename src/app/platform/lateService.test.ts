import { lateService } from './lateService';

test('loads the client once, at the first use, and keeps the order of calls', async () => {
  const load = jest.fn(async () => [] as string[]);
  const withClient = lateService(load);
  expect(load).not.toHaveBeenCalled();
  await Promise.all(['first', 'second'].map((word) => withClient((client) => client.push(word))));
  expect(await withClient((client) => client)).toEqual(['first', 'second']);
  expect(load).toHaveBeenCalledTimes(1);
});

const refuse = (): number => {
  throw new Error('refused');
};

test.each([
  ['is switched off', () => undefined, () => 1],
  ['does not load', () => Promise.reject(new Error('offline')), () => 1],
  ['fails', () => Promise.resolve(1), refuse],
])('answers nothing and does no harm when the service %s', async (_, load, action) => {
  await expect(lateService<number>(load)(action)).resolves.toBeUndefined();
});
