/*
 * Checks when the phone's picker takes its starting date and when it passes a confirmed date on.
 * The native picker is replaced by a mock that draws nothing, so the tests read the props it was
 * last given and call its handlers as a finger would. Fake timers decide what day it is and when a
 * wheel counts as at rest.
 */
import { act, render, screen } from '@testing-library/react-native';
import NativePicker from 'react-native-modal-datetime-picker';

import { DateTimePicker } from './DateTimePicker';
import { momentOn } from './localDateText';

jest.mock('react-native-modal-datetime-picker', () => ({ __esModule: true, default: jest.fn(() => null) }));

const day = (date: number) => new Date(2026, 11, date, 8);
const texts = { confirmText: '', cancelText: '', onConfirm: jest.fn(), onCancel: jest.fn() };

it.each([
  ['now, when there is no value', {}, day(23)],
  ['the value', { value: day(20) }, day(20)],
  ['the first moment that may be chosen', { minimumDate: day(28) }, day(28)],
  ['the last moment that may be chosen', { value: day(20), maximumDate: day(10) }, day(10)],
])('opens at %s', async (_, props, start) => {
  // Mounted closed on the 22nd and opened on the 23rd: a start taken at mounting would be a day
  // old, and the first row would fail.
  jest.useFakeTimers({ now: day(22), advanceTimers: true });
  const picker = (isVisible: boolean) => <DateTimePicker {...texts} {...props} mode="date" isVisible={isVisible} />;
  render(picker(false));
  await act(async () => {});
  jest.setSystemTime(day(23));
  screen.rerender(picker(true));
  await act(async () => {});
  const { date, minimumDate } = jest.mocked(NativePicker).mock.lastCall![0] as { date: Date; minimumDate: Date };
  expect(date.toDateString()).toBe(start.toDateString());
  // Where there is none, Android may take 1970 for it.
  expect(minimumDate).toEqual('minimumDate' in props ? props.minimumDate : new Date(1900, 0, 1));
});

// In the first row, letting go counts one turning wheel, agreeing stores the 20th, and the stop
// replaces it by the 25th before onConfirm is called.
it.each([
  ['the date at which a turning wheel stops', ['letGo', 'agree', 'stop'], ['2026-12-25']],
  ['the present date at once when all stand still', ['letGo', 'stop', 'agree'], ['2026-12-25']],
  ['the present date when a wheel comes back to it', ['letGo', 'agree', 'rest'], ['2026-12-20']],
  ['nothing when somebody cancels meanwhile', ['letGo', 'agree', 'close', 'rest'], []],
])('confirms %s', async (_, steps, confirmed) => {
  jest.useFakeTimers({ advanceTimers: true });
  const onConfirm = jest.fn();
  const picker = (isVisible: boolean) => (
    <DateTimePicker {...texts} mode="date" value={day(20)} isVisible={isVisible} onConfirm={onConfirm} />
  );
  render(picker(true));
  await act(async () => {});
  // Looked up at each step, since a render hands the picker new handlers.
  const wheel = () => jest.mocked(NativePicker).mock.lastCall![0] as unknown as Record<string, (date?: Date) => void>;
  let shown = day(20);
  const acts: Record<string, () => void> = {
    letGo: () => wheel().onTouchEnd!(),
    stop: () => wheel().onChange!((shown = day(25))),
    agree: () => wheel().onConfirm!(shown),
    close: () => screen.rerender(picker(false)),
    rest: () => jest.advanceTimersByTime(2000),
  };
  for (const step of steps) act(acts[step]!);
  // The whole list of calls is compared, so a second confirmation would fail as well.
  expect(onConfirm.mock.calls).toEqual(confirmed.map((date) => [momentOn(date)]));
});
