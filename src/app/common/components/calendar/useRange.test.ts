/*
 * Follows useRange through turned weeks, late answers, failures and returns to the app. Loaders
 * either hand their resolvers to the test, which then answers in any order, or are mocks under
 * fake timers. A return is played by moving the clock and calling the captured AppState listeners
 * with 'active', so the spy has to be in place before the hook renders.
 */
import { act, renderHook } from '@testing-library/react-native';
import { AppState } from 'react-native';

import { useToday } from '@/core/utils/useClock';
import { rowsOf } from '@/network/calls/answers';
import type { ApiResult } from '@/network/http/types';

import { useRange } from './useRange';

it('shows the newest answer, a known week at once while it is renewed, and keeps it when that fails', async () => {
  // Requests in the order they were sent; the index picks which one to answer.
  const asked: { start: string; answer: (rows: string, missing?: string[]) => Promise<void>; fail: () => void }[] = [];
  const load = ({ start }: { start: string }) =>
    new Promise<{ rows: string; missing?: string[] } | undefined>((resolve) =>
      asked.push({
        start: start.slice(0, 10),
        // Runs inside `act`, so the hook has drawn the answer once this resolves. `fail` doesn't,
        // and its caller wraps it.
        answer: (rows, missing) => act(async () => resolve({ rows, missing })),
        fail: () => resolve(undefined),
      }),
    );
  const { result, rerender } = renderHook((day: string) => useRange({ day }, load), { initialProps: '2026-12-23' });
  const now = () => [result.current.data?.rows, result.current.isLoading];

  rerender('2026-12-30');
  await asked[1]!.answer('tuần sau');
  // The late answer for the week left behind doesn't replace what is shown, but is remembered
  // under its own week.
  await asked[0]!.answer('tuần này, muộn');
  expect(now()).toEqual(['tuần sau', false]);

  rerender('2026-12-28'); // the same week
  rerender('2026-12-21'); // known by its late answer
  expect(now()).toEqual(['tuần này, muộn', false]);
  // 28 December lies in the same week as the 30th and sends nothing. The known week of the 21st is
  // shown at once and asked for again all the same.
  expect(asked.map(({ start }) => start)).toEqual(['2026-12-21', '2026-12-28', '2026-12-21']);
  const before = result.current.data;
  await asked[2]!.answer('tuần này, muộn');
  // An equal answer keeps the old object; a new one would make everything that depends on it draw
  // again.
  expect(result.current.data).toBe(before);

  rerender('2026-12-30');
  await asked[3]!.answer('thiếu lịch thi', ['Lịch thi']);
  expect(now()).toEqual(['thiếu lịch thi', false]);
  rerender('2026-12-21');
  rerender('2026-12-30');
  // An answer that lacks a source is remembered like a full one and shows at once on return.
  expect(now()).toEqual(['thiếu lịch thi', false]);
  await asked.at(-1)!.answer('tuần sau');
  // After a change nothing counts as known. The old rows stay in view, now as `earlier` and with
  // `isLoading` true, until the new answer comes.
  act(() => result.current.renew());
  expect([...now(), result.current.earlier?.rows]).toEqual(['tuần sau', true, 'tuần sau']);
  await asked.at(-1)!.answer('đã đổi');
  expect([...now(), result.current.earlier]).toEqual(['đã đổi', false, undefined]);
  rerender('2026-12-21');
  // The renewal forgot this week too, so the other week's rows stand in while it loads. They date
  // from after the change and aren't `earlier`.
  expect(now()).toEqual(['đã đổi', true]);
  rerender('2026-12-30');
  await act(async () => asked.at(-1)!.fail());
  // This week was remembered again after the renewal, so a failed request neither removes it nor
  // shows as a failure.
  expect([...now(), result.current.hasFailed]).toEqual(['đã đổi', false, false]);
});

it('keeps a known week overnight, also without a connection', async () => {
  jest.useFakeTimers({ now: new Date('2026-12-24T22:00') });
  const listen = jest.spyOn(AppState, 'addEventListener');
  // The first request succeeds and those after it fail, as without a connection.
  const load = jest.fn().mockResolvedValueOnce({ rows: 'tuần này' }).mockResolvedValue(undefined);
  const { result } = renderHook(() => useRange({ day: '2026-12-24' }, load));
  await act(async () => {});
  jest.setSystemTime(new Date('2026-12-25T06:00'));
  await act(async () => listen.mock.calls.forEach(([, listener]) => listener('active')));
  expect(load).toHaveBeenCalledTimes(2);
  expect(result.current).toMatchObject({ data: { rows: 'tuần này' }, hasFailed: false });
});

it('asks once for the week that has begun overnight', async () => {
  // A Sunday evening; the next morning is Monday and belongs to a new week.
  jest.useFakeTimers({ now: new Date('2026-12-27T22:00') });
  const listen = jest.spyOn(AppState, 'addEventListener');
  const load = jest.fn(async ({ start }: { start: string }) => ({ start, missing: [] }));
  renderHook(() => useRange({ day: useToday() }, load));
  await act(async () => {});
  jest.setSystemTime(new Date('2026-12-28T06:00'));
  await act(async () => listen.mock.calls.forEach(([, listener]) => listener('active')));
  // Both the new day and the return to the app are reasons to ask, yet the new week is requested
  // once and the old one not again.
  expect(load.mock.calls.map(([{ start }]) => start.slice(0, 10))).toEqual(['2026-12-21', '2026-12-28']);
});

it('keeps what it knows of a source that fails and renews the others, but nothing from before a change', async () => {
  jest.useFakeTimers({ now: new Date('2026-12-24T08:00') });
  const listen = jest.spyOn(AppState, 'addEventListener');
  // A service that answers with the given rows until its mock is changed.
  const source = (...rows: string[]) =>
    jest.fn(async () => ({ status: true, code: 200, data: { data: rows } }) as ApiResult);
  const [lessons, exams] = [source('P. 101'), source('Thi')];
  const { result, rerender } = renderHook(
    (day: string) => useRange({ day }, () => Promise.all([rowsOf(lessons()), rowsOf(exams())])),
    { initialProps: '2026-12-24' },
  );
  await act(async () => {});

  // Exams fail from here to the end of the test, so any 'Thi' below comes from notes.
  exams.mockResolvedValue({ status: false, code: 500, msg: '' });
  lessons.mockImplementation(source('P. 202'));
  jest.setSystemTime(new Date('2026-12-24T09:00'));
  await act(async () => listen.mock.calls.forEach(([, listener]) => listener('active')));
  expect(result.current.data).toEqual([['P. 202'], ['Thi']]);

  // Notes belong to a week: a visit to another one leaves those of the 24th as they were, and they
  // fill in for the exams again on return.
  await act(async () => rerender('2026-12-31'));
  lessons.mockImplementation(source('P. 303'));
  await act(async () => rerender('2026-12-24'));
  expect(result.current.data).toEqual([['P. 303'], ['Thi']]);

  // Renewing drops the notes along with the answers, so exams from before the change can't pass
  // for current ones.
  await act(async () => result.current.renew());
  expect(result.current.data).toEqual([['P. 303'], undefined]);
});
