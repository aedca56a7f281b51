import { act, renderHook } from '@testing-library/react-native';

import { useLoad } from './useLoad';

it('shows the newest answer, and after a failure the last one to the same question', async () => {
  const answers: ((data?: string) => void)[] = [];
  const answer = (turn: number, data?: string) => act(async () => answers[turn]?.(data));
  const { result, rerender } = renderHook(
    (semester: string) =>
      useLoad(() => new Promise<string | undefined>((resolve) => answers.push(resolve)), [semester]),
    { initialProps: '20241' },
  );
  const now = () => [result.current.data, result.current.isLoading, result.current.hasFailed];

  rerender('20242');
  await answer(1, 'học kỳ 2');
  await answer(0, 'học kỳ 1, muộn');
  expect(now()).toEqual(['học kỳ 2', false, false]);

  act(() => void result.current.reload());
  expect(now()).toEqual(['học kỳ 2', true, false]);
  await answer(2, undefined);
  expect(now()).toEqual(['học kỳ 2', false, true]);

  rerender('20251');
  await answer(3, undefined);
  expect(now()).toEqual([undefined, false, true]);
});
