/*
 * Checks that a late answer to an earlier question can't replace the current total: after the
 * topic goes from "all" to "sport", sport answers 3, then all answers 40, and the total stays 3.
 */
import { act, renderHook } from '@testing-library/react-native';

import { useCountedList } from './useCountedList';

it('counts what was asked for last, whatever is answered last', async () => {
  const answers: Record<string, (total: number) => void> = {};
  const ask = (topic: string) =>
    new Promise<{ total: number; result: [] }>((resolve) => {
      answers[topic] = (total) => resolve({ total, result: [] });
    });
  const { result, rerender } = renderHook(({ topic }: { topic: string }) => useCountedList(() => ask(topic), [topic]), {
    initialProps: { topic: 'all' },
  });
  rerender({ topic: 'sport' });
  await act(async () => answers.sport!(3));
  await act(async () => answers.all!(40));
  expect(result.current.total).toBe(3);
});
