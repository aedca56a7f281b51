/*
 * Checks the shared hooks by rendering them alone and looking at when their callbacks run, and
 * checks how form messages are put into words. Most tests render again with changed props, because
 * what matters is how a hook carries a value or callback from one drawing to the next.
 */
import { act, renderHook } from '@testing-library/react-native';
import { BackHandler } from '@/platform/backKey';

import { stringifyObjectValidate, useErrorMessageTranslation } from './errorMessage';
import { useAsyncState, useDisableBackHandler, useInterval, useMounted } from './hooks';

it('runs what follows a change once the new value is on screen', () => {
  const drawn: boolean[] = [];
  const { result } = renderHook(() => {
    const state = useAsyncState(false);
    drawn.push(state[0]);
    return state;
  });
  const [, set] = result.current;
  // The callback changes the state again. The hook forgets a callback before running it, or this
  // second change would call it once more.
  const after = jest.fn(() => set(false));
  act(() => set(true, after));
  // The true in the middle shows that the new value was drawn before the callback set it back.
  expect(drawn).toEqual([false, true, false]);
  expect(after).toHaveBeenCalledTimes(1);
});

it('tells of changes of a watched value, not of its first one', () => {
  const onChange = jest.fn();
  const { rerender } = renderHook(({ value }: { value: number }) => useMounted(onChange, [value]), {
    initialProps: { value: 1 },
  });
  // The watched array is a new one at each drawing, so this passes because its values are compared
  // one by one, not the arrays.
  rerender({ value: 1 });
  expect(onChange).not.toHaveBeenCalled();
  rerender({ value: 2 });
  expect(onChange).toHaveBeenCalledTimes(1);
});

it('calls the newest callback at the newest pace', () => {
  jest.useFakeTimers();
  const calls: string[] = [];
  const { rerender } = renderHook(
    ({ name, delay }: { name: string; delay: number | null }) => useInterval(() => calls.push(name), delay),
    { initialProps: { name: 'a', delay: 1000 as number | null } },
  );
  jest.advanceTimersByTime(1000);
  rerender({ name: 'b', delay: 1000 });
  jest.advanceTimersByTime(1000);
  rerender({ name: 'c', delay: 500 });
  jest.advanceTimersByTime(1000);
  rerender({ name: 'd', delay: null });
  jest.advanceTimersByTime(5000);
  // The timer started for "a" keeps its pace and calls "b" after the next drawing. At 500 ms, "c"
  // fits twice into the following second, and "d" never runs because a null delay stops the timer.
  expect(calls).toEqual(['a', 'b', 'c', 'c']);
  jest.useRealTimers();
});

it('takes the back key only while it is enabled', () => {
  const remove = jest.fn();
  const listen = jest.spyOn(BackHandler, 'addEventListener').mockReturnValue({ remove });
  const onBack = jest.fn();
  const { rerender } = renderHook(({ enabled }: { enabled: boolean }) => useDisableBackHandler(enabled, onBack), {
    initialProps: { enabled: false },
  });
  expect(listen).not.toHaveBeenCalled();
  rerender({ enabled: true });
  // Returning true tells React Native that the press has been dealt with, so its default action
  // doesn't follow.
  expect((listen.mock.calls[0]![1] as () => boolean)()).toBe(true);
  expect(onBack).toHaveBeenCalledTimes(1);
  rerender({ enabled: false });
  expect(remove).toHaveBeenCalledTimes(1);
});

// A text that is no message record is looked up as a key and comes back unchanged if there is
// none. "10" is valid JSON but has no keyT, so it is treated as text as well. Where options and
// optionsTx share a name, the translated one wins: min becomes "Bắt buộc" instead of 3.
it.each([
  ['tavlo:Required', 'Bắt buộc'],
  ['Điểm: tối đa 10', 'Điểm: tối đa 10'],
  ['10', '10'],
  [stringifyObjectValidate({ keyT: 'tavlo:Min', options: { min: 3 } }), 'Giá trị tối thiểu là 3'],
  [
    stringifyObjectValidate({ keyT: 'tavlo:Min', options: { min: 3 }, optionsTx: { min: 'tavlo:Required' } }),
    'Giá trị tối thiểu là Bắt buộc',
  ],
  [undefined, undefined],
])('puts the form message %j into words', (message, words) => {
  expect(renderHook(() => useErrorMessageTranslation(message)).result.current).toBe(words);
});
