/*
 * Checks that actions taken from the first render still change the newest rows.
 */
import { act, renderHook } from '@testing-library/react-native';

import { useRowList } from './useRowList';

it('changes the rows as they are by then, whatever a row screen was opened with', () => {
  const form = { rows: ['a', 'b'] as unknown };
  const { result, rerender } = renderHook(() => useRowList<string>(form.rows, (rows) => (form.rows = rows)));
  const atOpening = result.current;
  act(() => {
    atOpening.save('c');
    atOpening.save('d');
    atOpening.save('A', 0);
    atOpening.remove(1);
    atOpening.add(['e', 'f']);
  });
  // From a, b: saving gives a, b, c, d; index 0 becomes A; removing index 1 drops b; e and f
  // follow.
  expect(form.rows).toEqual(['A', 'c', 'd', 'e', 'f']);

  // A held value that is no list counts as no rows.
  form.rows = 'không phải danh sách';
  rerender(undefined);
  act(() => atOpening.save('a'));
  expect(form.rows).toEqual(['a']);
});
