import { act, renderHook } from '@testing-library/react-native';

import { useRange } from './useRange';

it('asks for each week once, shows the newest answer, asks again for one with gaps, and keeps it when a reload fails', async () => {
  const asked: { start: string; answer: (rows: string, missing?: string[]) => Promise<void>; fail: () => void }[] = [];
  const load = ({ start }: { start: string }) =>
    new Promise<{ rows: string; missing?: string[] } | undefined>((resolve) =>
      asked.push({
        start: start.slice(0, 10),
        answer: (rows, missing) => act(async () => resolve({ rows, missing })),
        fail: () => resolve(undefined),
      }),
    );
  const { result, rerender } = renderHook((day: string) => useRange({ day }, load), { initialProps: '2026-12-23' });
  const now = () => [result.current.data?.rows, result.current.isLoading];

  rerender('2026-12-30');
  await asked[1]!.answer('tuần sau');
  await asked[0]!.answer('tuần này, muộn');
  expect(now()).toEqual(['tuần sau', false]);

  rerender('2026-12-28'); // the same week
  rerender('2026-12-21'); // known by its late answer
  expect(now()).toEqual(['tuần này, muộn', false]);
  expect(asked.map(({ start }) => start)).toEqual(['2026-12-21', '2026-12-28']);

  rerender('2027-01-04');
  await asked[2]!.answer('thiếu lịch thi', ['Lịch thi']);
  rerender('2026-12-30');
  await act(async () => {});
  rerender('2027-01-04');
  expect(asked).toHaveLength(4);

  rerender('2026-12-30');
  await act(async () => {});
  act(() => void result.current.reload());
  expect(now()).toEqual(['tuần sau', false]);
  await act(async () => asked[4]!.fail());
  expect(now()).toEqual(['tuần sau', false]);

  act(() => result.current.renew());
  expect([...now(), result.current.earlier?.rows]).toEqual(['tuần sau', true, 'tuần sau']);
  await asked[5]!.answer('đã đổi');
  expect([...now(), result.current.earlier]).toEqual(['đã đổi', false, undefined]);
  rerender('2026-12-21');
  expect(now()).toEqual(['đã đổi', true]);
});
