/**
 * Runs the browser's `networkState` on faked globals and reads the last report after each event.
 * An answer with status 401 still counts as reachable, since only a rejected `fetch` means
 * offline.
 */
const reachable = () => Promise.resolve({ status: 401 });
const lost = () => Promise.reject(new TypeError('Failed to fetch'));

it('believes a browser that calls itself offline only when the page’s own server is out of reach, too', async () => {
  const tell = { online: () => {}, offline: () => {} };
  const reports: boolean[] = [];
  const change = async (event: keyof typeof tell, fetch: () => Promise<unknown>) => {
    Object.assign(globalThis, { navigator: { onLine: event === 'online' }, fetch });
    tell[event]();
    await new Promise(setImmediate);
    return reports.at(-1);
  };
  Object.assign(globalThis, {
    addEventListener: (event: keyof typeof tell, listener: () => void) => (tell[event] = listener),
    navigator: { onLine: true },
  });
  // The module adds its listeners while it loads, so the fakes must be in place before.
  const { networkState } = await import('./networkState.web');
  networkState.subscribe((isOnline) => reports.push(isOnline));

  expect(await change('offline', reachable)).toBe(true);
  expect(await change('offline', lost)).toBe(false);

  let giveUp = (_error: Error) => {};
  await change('offline', () => new Promise((_, reject) => (giveUp = reject)));
  expect(await change('online', lost)).toBe(true);
  // This older check ends last with false, but it is no longer the newest, so nothing is reported.
  giveUp(new TypeError('Failed to fetch'));
  await new Promise(setImmediate);
  expect(reports.at(-1)).toBe(true);
});
