/*
 * Plays the home page's opening on four days with fake timers and checks when the birthday
 * greeting appears. The stored years carry over from one opening to the next, so the order of the
 * days matters.
 */
import { act, renderHook } from '@testing-library/react-native';

import { KEY_STORAGE } from '@/core/storage/keys';
import { load, save } from '@/core/storage/storage';

import { useBirthday } from './useBirthday';

const born = { ngaySinh: '2004-05-06T03:00:00.000Z' };

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** Opens the home page on a day; the account's refresh ends a second later. */
function greetedOn(day: string) {
  jest.setSystemTime(new Date(`${day}T12:00:00`));
  const page = renderHook((loading: boolean) => useBirthday(born, loading), { initialProps: true });
  act(() => jest.advanceTimersByTime(1000));
  // Still loading at this point, so a greeting seen now would be too early and spoils the result.
  const early = page.result.current.isOpen;
  page.rerender(false);
  // Exactly the delay after which the hook opens the greeting.
  act(() => jest.advanceTimersByTime(500));
  const { isOpen } = page.result.current;
  page.unmount();
  return !early && isOpen;
}

it('congratulates once a year, on the birthday, when the account has been refreshed', () => {
  save(KEY_STORAGE.BIRTH_DAY, null);
  const days = ['2025-05-05', '2025-05-06', '2025-05-06', '2026-05-06'];
  // The second 6 May 2025 gives false because 2025 is already stored; 2026 is a new year and
  // greets again.
  expect(days.map(greetedOn)).toEqual([false, true, false, true]);
  expect(load(KEY_STORAGE.BIRTH_DAY)).toEqual([2025, 2026]);
});
