/*
 * Renders useCalendar with loaders that resolve to handmade entries, and reads the sections and
 * flags that come out. The calendar starts closed, so the range is a week. Dates are counted from
 * today or from this week's Monday, which lets the tests run on any date.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import dayjs from 'dayjs';

import { addDays, mondayOf, today } from '@/core/utils/days';

import { timed } from './loadCalendar';
import { useCalendar } from './useCalendar';

it('keeps to its week: what began before stands under Monday, what follows is left for later', async () => {
  const monday = mondayOf(today());
  // Begins at 8:00, `days` after Monday. An end, where given, lies on that Monday whatever the
  // start.
  const entry = (days: number, end?: string) => ({
    loaiSuKien: 'Chung',
    thoiGianBatDau: `${addDays(monday, days)}T08:00:00`,
    thoiGianKetThuc: end && `${monday}T${end}`,
  });
  // In order: from Friday until a minute past Monday's midnight, so it still reaches into the
  // week; Monday; Sunday, the last day; the next Monday, too late; and from Sunday until exactly
  // midnight, which is over before the week begins.
  const entries = [entry(-3, '00:01'), entry(0), entry(6), entry(7), entry(-1, '00:00')];
  const { result } = renderHook(() => useCalendar(async () => ({ entries })));
  await waitFor(() => expect(result.current.sections).toHaveLength(2));
  expect(result.current.sections).toEqual([
    { title: monday, data: [entries[0], entries[1]] },
    { title: addDays(monday, 6), data: [entries[2]] },
  ]);
});

it.each([
  ['a day', 'YYYY-MM-DD'],
  ['its midnight', undefined],
])('keeps what has no hours until the end of its last day, stored as %s', async (_, format) => {
  const monday = mondayOf(today());
  // `timed` copies the two days into the start and end. An end equal to `denNgay`, with midnight
  // at both sides, is how the hook knows an entry without hours.
  const entry = (last: string) =>
    timed({ loaiSuKien: 'Chung', tuNgay: addDays(monday, -3), denNgay: dayjs(last).format(format) });
  // Ends at midnight as well, but its start at 20:00 shows that it has hours, so it gets no extra
  // day.
  const evening = timed({ loaiSuKien: 'Chung', tuNgay: `${addDays(monday, -1)}T20:00`, denNgay: `${monday}T00:00` });
  // The first lasts through Sunday: its midnight plus one day is Monday 0:00, which is over. The
  // second lasts until Tuesday 0:00 and stands under Monday.
  const entries = [entry(addDays(monday, -1)), entry(monday), evening];
  const { result } = renderHook(() => useCalendar(async () => ({ entries })));
  await waitFor(() => expect(result.current.sections).toEqual([{ title: monday, data: [entries[1]] }]));
});

it('asks for the early hours of its first day, too', async () => {
  const load = jest.fn(async () => ({ entries: [] }));
  renderHook(() => useCalendar(load));
  // Local midnight is the earlier bound in a zone ahead of UTC: at UTC+7 it is 17:00Z of the day
  // before, seven hours before the range itself starts.
  const start = new Date(`${mondayOf(today())}T00:00`).toISOString();
  await waitFor(() => expect(load).toHaveBeenCalledWith(expect.objectContaining({ start })));
});

it('puts overtime on the day that it counts for', async () => {
  // Counts for Monday but begins on Tuesday at 0:30. For this kind `tuNgay` goes before the start.
  const [tuNgay, thoiGianBatDau] = [0, 1].map((days) => `${addDays(mondayOf(today()), days)}T00:30:00`);
  const entries = [{ loaiSuKien: 'Lịch làm thêm', tuNgay, thoiGianBatDau }];
  const { result } = renderHook(() => useCalendar(async () => ({ entries })));
  await waitFor(() => expect(result.current.sections).toMatchObject([{ title: mondayOf(today()) }]));
});

it('lists an entry without a day under today only', async () => {
  const { result } = renderHook(() => useCalendar(async () => ({ entries: [{ loaiSuKien: 'Chung' }] })));
  await waitFor(() => expect(result.current.sections).toMatchObject([{ title: today() }]));
  // The loader returns the same entry for the next week. Today lies before that week, and an entry
  // without a day isn't carried over to its Monday.
  act(() => result.current.setDay(addDays(today(), 7)));
  await waitFor(() => expect(result.current.isLoading).toBe(false));
  expect(result.current.sections).toEqual([]);
});

it('waits for the entries of another filter in place of showing the old ones', async () => {
  const entries = [{ loaiSuKien: 'Chung', thoiGianBatDau: `${today()}T08:00:00` }];
  // Holds the resolver of the latest request, so the test decides when the answer arrives.
  let answer = () => {};
  const { result, rerender } = renderHook(
    (filter: string) => useCalendar(() => new Promise((resolve) => (answer = () => resolve({ entries }))), filter),
    { initialProps: 'Lịch chung' },
  );
  await act(async () => answer());
  expect(result.current.isWaiting).toBe(false);
  // The old entries are still held and today still has its dot, so the differing filter alone
  // makes the hook wait.
  rerender('Lịch đơn vị');
  expect(result.current.isWaiting).toBe(true);
  await act(async () => answer());
  expect(result.current.isWaiting).toBe(false);
});
