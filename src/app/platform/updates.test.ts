/*
 * Drives sync with expo-updates mocked and collects the statuses that it reports, since sync tells
 * a failure by its last status and doesn't throw. The tests follow the order from check to
 * download, beforeRestart and reload. They also look at what holds the reload back and what must
 * be done before it.
 */
import * as client from 'expo-updates';

import { keepScreenOn } from './keepAwake';
import type { UpdateStatus } from './types';
import { updates } from './updates';

// Without an address sync would report upToDate before it ever checks.
jest.mock('./settings', () => ({ settings: { updateUrl: 'https://updates.test' } }));
jest.mock('expo-updates', () => ({
  addUpdatesStateChangeListener: jest.fn(() => ({ remove: jest.fn() })),
  checkForUpdateAsync: jest.fn(),
  fetchUpdateAsync: jest.fn(),
  reloadAsync: jest.fn(),
}));

const mockAwake = new Set<string>();
jest.mock('expo-keep-awake', () => ({
  activateKeepAwakeAsync: async (tag: string) => mockAwake.add(tag),
  deactivateKeepAwake: async (tag: string) => mockAwake.delete(tag),
}));

const check = jest.mocked(client.checkForUpdateAsync);
const fetchUpdate = jest.mocked(client.fetchUpdateAsync);

const beforeRestart = jest.fn(async () => {});

async function statuses() {
  const seen: UpdateStatus[] = [];
  await updates.sync({ onStatus: (status) => seen.push(status), onProgress: () => {}, beforeRestart });
  return seen;
}

test('installs an update that is there, and leaves the app alone otherwise', async () => {
  check.mockResolvedValueOnce({ isAvailable: false, isRollBackToEmbedded: false } as never);
  expect(await statuses()).toEqual(['checking', 'upToDate']);
  // The later tests count reloads too, so the calls of one test must be cleared before the next.
  expect(client.reloadAsync).not.toHaveBeenCalled();

  check.mockResolvedValueOnce({ isAvailable: true } as never);
  expect(await statuses()).toEqual(['checking', 'downloading', 'installing', 'installed']);
  expect(client.reloadAsync).toHaveBeenCalledTimes(1);
});

test('never runs an update that was refused', async () => {
  check.mockResolvedValueOnce({ isAvailable: true } as never);
  // The failed download jumps to the catch, past beforeRestart and the reload.
  fetchUpdate.mockRejectedValueOnce(new Error('The signature does not match'));
  expect(await statuses()).toEqual(['checking', 'downloading', 'failed']);
  expect(client.reloadAsync).not.toHaveBeenCalled();
});

test('restarts only once nothing holds the app', async () => {
  let letGo = () => {};
  // Stays pending until letGo is called, which keeps sync waiting between download and reload.
  beforeRestart.mockReturnValueOnce(new Promise((resolve) => (letGo = resolve)));
  check.mockResolvedValueOnce({ isAvailable: true } as never);
  const end = statuses();
  // A timer runs after the promise steps already due, which gives sync time to get as far as it
  // can.
  await new Promise((resolve) => setTimeout(resolve, 0));
  expect(client.reloadAsync).not.toHaveBeenCalled();
  letGo();
  await end;
  expect(client.reloadAsync).toHaveBeenCalledTimes(1);
});

test('lets the screen go off that a photo on its way keeps on: nobody could do so after the restart', async () => {
  // This promise never settles, so only sync itself can let the screen off.
  void keepScreenOn(new Promise(() => {}));
  check.mockResolvedValueOnce({ isAvailable: true } as never);
  let kept: string[] | undefined;
  // Copies the tags at the moment of the reload; a look after sync couldn't tell whether they went
  // before it.
  jest.mocked(client.reloadAsync).mockImplementationOnce(async () => void (kept = [...mockAwake]));
  await statuses();
  expect(kept).toEqual([]);
});
