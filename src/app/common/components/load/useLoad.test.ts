/*
 * Drives `useLoad` through rendered hooks and reads its state after each step. Some tests hold
 * answers open and release them by turn; others let mocks answer at once and flush them with an
 * empty `act`. Where answers pass through `recordOf` and `recordIfAny`, their status codes decide
 * what a silent reload keeps. A first load has to settle before a reload has anything to keep.
 */
import { act, renderHook } from '@testing-library/react-native';

import { recordIfAny, recordOf, rowsOf } from '@/network/calls/answers';
import type { ApiResult } from '@/network/http/types';
import { standInForConnection } from '@/testing/connection';

import { useLoad } from './useLoad';

it('shows the newest answer, and after a failure the last one to the same question', async () => {
  const answers: ((data?: string) => void)[] = [];
  // Leaves every request open. Its place in `answers` is its turn, so a test can answer the second
  // question before the first.
  const ask = (_semester: string) => new Promise<string | undefined>((resolve) => answers.push(resolve));
  const answer = (turn: number, data?: string) => act(async () => answers[turn]?.(data));
  const { result, rerender } = renderHook((semester: string) => useLoad(() => ask(semester), [semester]), {
    initialProps: '20241',
  });
  // Sums the state up as the data and one word for what is going on. `earlier` is read while
  // loading and at no other time.
  const now = () => {
    const { data, earlier, isLoading, isRefreshing, hasFailed } = result.current;
    return [data, isLoading ? ['loading', earlier] : isRefreshing ? 'refreshing' : hasFailed && 'failed'];
  };

  rerender('20242');
  // Turn 0 asked about 20241 and turn 1 about 20242. The older answer comes last and must not
  // replace the newer one.
  await answer(1, 'học kỳ 2');
  await answer(0, 'học kỳ 1, muộn');
  expect(now()).toEqual(['học kỳ 2', false]);

  act(() => void result.current.reload());
  expect(now()).toEqual(['học kỳ 2', 'refreshing']);
  // A reload that fails keeps the data and doesn't even count as failed, since the question is
  // still the same.
  await answer(2, undefined);
  expect(now()).toEqual(['học kỳ 2', false]);

  // Another question moves the old data to `earlier`, where they can be drawn as outdated. They
  // must not come back as `data` when the new question fails.
  rerender('20251');
  expect(now()).toEqual([undefined, ['loading', 'học kỳ 2']]);
  await answer(3, undefined);
  expect(now()).toEqual([undefined, 'failed']);
  // A silent reload doesn't show: the failure stays in place while turn 4 is still unanswered.
  act(() => void result.current.reload({ silent: true }));
  expect(now()).toEqual([undefined, 'failed']);
});

it('works with nothing from before a change, also when the answer after it fails', async () => {
  const load = jest.fn(async (): Promise<string | undefined> => 'cũ');
  const { result } = renderHook(() => useLoad(load, []));
  await act(async () => {});

  // Fails the renewal alone. Unlike a reload, `renew` takes the data out of `data` although the
  // question is the same, and its failure leaves nothing of them.
  load.mockResolvedValueOnce(undefined);
  act(() => result.current.renew());
  expect(result.current).toMatchObject({ data: undefined, earlier: 'cũ', isLoading: true });
  await act(async () => {});
  expect(result.current).toMatchObject({ data: undefined, earlier: undefined, hasFailed: true });
});

it('tells in the gateway’s words why it refused, but not what broke in it', async () => {
  const refused = async (code: number, serverText: string) =>
    ({ status: false, code, msg: '', serverText }) as ApiResult;
  const { result } = renderHook(() => [
    useLoad(() => rowsOf(refused(400, 'Bạn cần đánh giá giảng viên trước khi xem điểm')), []),
    useLoad(() => rowsOf(refused(500, 'Internal server error')), []),
    useLoad(() => recordOf(refused(404, 'Không tìm thấy lớp')), []),
    useLoad(async () => {
      // The 404 has words to show, but `recordIfAny` takes it as "none yet". The load fails by the
      // 500, so the reason must stay undefined and not borrow those words.
      const [, record] = await Promise.all([recordIfAny(refused(404, 'Chưa có điểm')), recordOf(refused(500, ''))]);
      return record;
    }, []),
  ]);
  await act(async () => {});
  expect(result.current.map(({ reason }) => reason)).toEqual([
    'Bạn cần đánh giá giảng viên trước khi xem điểm',
    undefined,
    'Không tìm thấy lớp',
    undefined,
  ]);
});

// Each row has the status that `weights` meets, then what is left of it after a second silent
// reload, then after one that isn't silent.
it.each([
  [500, { diem: 8 }, undefined],
  [429, { diem: 8 }, undefined],
  [404, null, null],
  [403, undefined, undefined],
])('loses no part of a record to a silent reload that meets a %i, and renews the rest', async (code, again, aloud) => {
  const found = (diem: number) => async () => ({ status: true, code: 200, data: { data: { diem } } }) as ApiResult;
  const [grades, weights] = [jest.fn(found(8)), jest.fn(found(8))];
  // There is none yet, and so it stays.
  const wallet = async () => ({ status: false, code: 404, msg: '' }) as ApiResult;
  const load = async () => Promise.all([recordOf(grades()), recordIfAny(weights()), recordIfAny(wallet())]);
  const { result } = renderHook(() => useLoad(load, []));
  await act(async () => {});
  weights.mockResolvedValue({ status: false, code, msg: '' } as ApiResult);
  grades.mockImplementation(found(9));

  await act(() => result.current.reload({ silent: true }));
  // The first refusal in a silent reload is bridged with the old 8 whatever its code, while
  // `grades` already moves on to 9.
  expect(result.current.data).toEqual([{ diem: 9 }, { diem: 8 }, null]);
  await act(() => result.current.reload({ silent: true }));
  // Met a second time, a 404 or 403 is believed and the 8 goes. A 500 or 429 says nothing about
  // the record, so the 8 stays until a reload that isn't silent.
  expect(result.current.data).toEqual([{ diem: 9 }, again, null]);
  await act(() => result.current.reload());
  expect(result.current.data).toEqual([{ diem: 9 }, aloud, null]);
});

it('renews the rest every other time where a silent reload is refused what it can’t do without', async () => {
  const found = (data: string) => async () => ({ status: true, code: 200, data: { data } }) as ApiResult;
  const [grades, student] = [jest.fn(found('0')), jest.fn(found('An'))];
  const load = async () => {
    const [points, name] = await Promise.all([recordOf(grades()), recordOf(student())]);
    // Without a name the whole load gives undefined, which counts as a failure and leaves the
    // shown points as they were.
    return name && points;
  };
  const { result } = renderHook(() => useLoad(load, []));
  await act(async () => {});
  student.mockResolvedValue({ status: false, code: 403, msg: '' });
  const seen = [];
  for (const turn of ['1', '2', '3']) {
    grades.mockImplementation(found(turn));
    // oxlint-disable-next-line no-await-in-loop -- one reload follows the other
    await act(() => result.current.reload({ silent: true }));
    seen.push(result.current.data);
  }
  // Turn 1 bridges the refused name and shows '1'. Turn 2 believes the refusal, so the load fails
  // and '1' stays. Turn 3 bridges again and shows '3'.
  expect(seen).toEqual(['1', '1', '3']);
});

it('takes the next answer after a silent reload that got lost, also where something was never there', async () => {
  const lost = { status: false, code: 0, msg: '' } as ApiResult;
  const none = jest.fn(async () => ({ ...lost, code: 404 }) as ApiResult);
  const record = jest.fn(async () => ({ status: true, code: 200, data: { data: 'cũ' } }) as ApiResult);
  const load = async () => {
    const [found] = await Promise.all([recordOf(record()), recordIfAny(none())]);
    return found;
  };
  const { result } = renderHook(() => useLoad(load, []));
  await act(async () => {});
  // Loses both calls for one reload. After that `none` is back to its 404, which must not keep the
  // new record from being taken.
  for (const call of [none, record]) call.mockResolvedValueOnce(lost);
  await act(() => result.current.reload({ silent: true }));
  record.mockResolvedValue({ status: true, code: 200, data: { data: 'mới' } });
  await act(() => result.current.reload({ silent: true }));
  expect(result.current.data).toBe('mới');
});

it('asks again for what failed when the connection is back, and for nothing else', async () => {
  const tell = standInForConnection();
  const failing = jest.fn(async (): Promise<string | undefined> => undefined);
  const working = jest.fn(async () => 'điểm');
  renderHook(() => [useLoad(failing, []), useLoad(working, [])]);
  await act(async () => {});
  expect(failing).toHaveBeenCalledTimes(1);

  await tell(false);
  failing.mockResolvedValue('lịch');
  await tell(true);
  await tell(false);
  await tell(true);
  // The first call and one retry. That retry succeeded, so the second return of the connection
  // finds nothing to ask again.
  expect(failing).toHaveBeenCalledTimes(2);
  expect(working).toHaveBeenCalledTimes(1);
});

it('fails in development when a dependency is made anew with each drawing', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const load = jest.fn(async () => ({}));
  await expect(async () => {
    // The array holds a new object at each drawing, so every answer leads to a drawing and that to
    // another request. The limit of 100 ends the loop if nothing is thrown.
    renderHook(() => useLoad(load, [{ page: 1 }]));
    while (load.mock.calls.length < 100) await act(async () => {});
  }).rejects.toThrow('made anew');
});

it('asks once its choice is known, and tries the choice again when that has failed', async () => {
  const load = jest.fn(async () => 'điểm');
  const retry = jest.fn(async () => {});
  const choice = (isLoading: boolean, hasFailed = false) => ({ isLoading, hasFailed, reload: retry });
  const { result, rerender } = renderHook(
    ({ semester, after }: { semester?: string; after: ReturnType<typeof choice> }) =>
      useLoad(load, [semester], { after }),
    { initialProps: { after: choice(true) } },
  );
  expect(result.current.isLoading).toBe(true);

  rerender({ after: choice(false, true) });
  expect(result.current).toMatchObject({ isLoading: false, hasFailed: true });
  // While the choice has failed, a reload goes to the choice and not to `load`, which couldn't ask
  // anything useful without a semester.
  await act(() => result.current.reload());
  expect(retry).toHaveBeenCalledTimes(1);
  expect(load).not.toHaveBeenCalled();

  // The semester and the settled choice arrive in one drawing, and that must lead to one request,
  // not one for each.
  await act(async () => rerender({ semester: '20242', after: choice(false) }));
  expect(result.current).toMatchObject({ data: 'điểm', isLoading: false, hasFailed: false });
  expect(load).toHaveBeenCalledTimes(1);
});
