import { renderHook, waitFor } from '@testing-library/react-native';

import { addDays, mondayOf, today } from '@/core/utils/days';

import { useCalendar } from './useCalendar';

it('keeps to its week: what began before stands under Monday, what follows is left for later', async () => {
  const monday = mondayOf(today());
  const entry = (days: number) => ({ loaiSuKien: 'Chung', thoiGianBatDau: `${addDays(monday, days)}T08:00:00` });
  const entries = [-3, 0, 6, 7].map(entry);
  const { result } = renderHook(() => useCalendar(async () => ({ entries })));
  await waitFor(() => expect(result.current.sections).toHaveLength(2));
  expect(result.current.sections).toEqual([
    { title: monday, data: [entries[0], entries[1]] },
    { title: addDays(monday, 6), data: [entries[2]] },
  ]);
});
