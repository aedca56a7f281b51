/*
 * Follows one muting to its end by time and another to its end by unmute; the fake timers also
 * move Date.now, which isMuted reads.
 */
import { push } from '@/platform/push';

import { isMuted, mute, unmute } from './muting';

jest.mock('@/platform/push', () => ({ push: { setDelivery: jest.fn() } }));
const delivery = () => jest.mocked(push.setDelivery).mock.lastCall?.[0];

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('keeps notifications away until the time is over, or until they are wanted again', () => {
  expect(isMuted()).toBe(false);
  mute(30);
  expect([isMuted(), delivery()]).toEqual([true, false]);
  jest.advanceTimersByTime(30 * 60_000);
  // isMuted must come first: its call is what turns delivery back on.
  expect([isMuted(), delivery()]).toEqual([false, true]);

  mute(30);
  unmute();
  expect([isMuted(), delivery()]).toEqual([false, true]);
});
