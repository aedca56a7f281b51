/*
 * Checks how the end of a period follows its start when either is picked. The picker is replaced
 * by one that draws nothing, and a pick is made by calling the `onConfirm` it was given. Each row
 * of the table goes through stored times, picks in order and the period expected at the end; two
 * further tests cover a stored event and the message for a wrong order.
 */
import { act, render, screen } from '@testing-library/react-native';

import { formatDate } from '@/core/utils/dateText';
import { DateTimePicker } from '@/platform/DateTimePicker';
import { WithModals } from '@/testing/WithModals';

import { FormState } from './formState';
import { type Period, PeriodFields } from './PeriodFields';

jest.mock('@/platform/DateTimePicker', () => ({ DateTimePicker: jest.fn(() => null) }));

/**
 * Takes a day and a time of one month: '25 09:10' becomes '2026-12-25T09:10'.
 */
const on = (time: string) => `2026-12-${time.replace(' ', 'T')}`;
/**
 * Places of the two pickers in the order they are drawn, which must stay start before end.
 */
const [START, END] = [0, 1];

// Each row has a name, the times held at first, the picks and the times expected. A picked end
// stays unless the start moves to an earlier day by at least the whole length. From 25 08:00 to 26
// 17:00 are 33 hours: a start of 24 07:00 is 25 hours earlier, so the end stays. From 25 09:00 to
// 11:00 are two hours: a start a week earlier takes the end along, to 18 10:00.
it.each<[string, string[], [field: number, time: string][], string[]]>([
  ['a new event on another day', ['25 09:10', '25 09:40'], [[START, '28 14:00']], ['28 14:00', '28 14:30']],
  ['one that is brought forward', ['25 09:00', '25 11:00'], [[START, '18 08:00']], ['18 08:00', '18 10:00']],
  [
    'one whose end was picked first',
    ['25 09:10', '25 09:40'],
    [
      [END, '28 16:00'],
      [START, '28 14:00'],
    ],
    ['28 14:00', '28 16:00'],
  ],
  [
    'one that moves on afterwards',
    ['25 09:10', '25 09:40'],
    [
      [END, '25 11:10'],
      [START, '26 09:10'],
    ],
    ['26 09:10', '26 11:10'],
  ],
  [
    'one past midnight, whose end was picked first',
    ['24 13:11', '24 13:41'],
    [
      [END, '25 02:00'],
      [START, '24 22:00'],
    ],
    ['24 22:00', '25 02:00'],
  ],
  [
    'one of three days, whose start is corrected',
    ['25 08:00', '25 08:30'],
    [
      [END, '27 17:00'],
      [START, '25 07:00'],
    ],
    ['25 07:00', '27 17:00'],
  ],
  [
    'one of two days, whose start is corrected to the day before',
    ['25 08:00', '25 08:30'],
    [
      [END, '26 17:00'],
      [START, '24 07:00'],
    ],
    ['24 07:00', '26 17:00'],
  ],
  [
    'one that is brought forward after its end was picked',
    ['25 09:00', '25 09:30'],
    [
      [END, '25 11:00'],
      [START, '18 08:00'],
    ],
    ['18 08:00', '18 10:00'],
  ],
  [
    'one of an earlier day, whose end was picked first',
    ['25 09:10', '25 09:40'],
    [
      [END, '19 02:00'],
      [START, '18 22:00'],
    ],
    ['18 22:00', '19 02:00'],
  ],
  [
    'one of three days, whose start was wrong for a moment',
    ['25 08:00', '25 08:30'],
    [
      [END, '27 17:00'],
      [START, '28 08:00'],
      [START, '25 08:00'],
    ],
    ['25 08:00', '27 17:00'],
  ],
  [
    'one of two days, whose start was a day too late for a moment',
    ['25 08:00', '25 08:30'],
    [
      [END, '26 17:00'],
      [START, '26 08:00'],
      [START, '25 08:00'],
    ],
    ['25 08:00', '26 17:00'],
  ],
  [
    'one of three days, which is brought forward by a week, and then by a day less',
    ['25 08:00', '25 08:30'],
    [
      [END, '27 17:00'],
      [START, '18 08:00'],
      [START, '19 08:00'],
    ],
    ['19 08:00', '21 17:00'],
  ],
  [
    'one of three days, which moves on twice',
    ['25 08:00', '25 08:30'],
    [
      [END, '27 17:00'],
      [START, '29 08:00'],
      [START, '28 08:00'],
    ],
    ['28 08:00', '30 17:00'],
  ],
  [
    'one that moves on, and whose new start is corrected',
    ['25 08:00', '25 08:30'],
    [
      [END, '25 17:00'],
      [START, '26 08:00'],
      [START, '26 07:30'],
    ],
    ['26 07:30', '26 17:00'],
  ],
  [
    'one that is brought forward, and whose new start is corrected',
    ['25 08:00', '25 08:30'],
    [
      [END, '25 17:00'],
      [START, '24 08:00'],
      [START, '24 07:30'],
    ],
    ['24 07:30', '24 17:00'],
  ],
  ['the same time picked again', ['25 09:00:30', '25 10:00:30'], [[START, '25 09:00']], ['25 09:00:30', '25 10:00:30']],
  ['an end as the start', ['25 09:00:30', '25 10:00:30'], [[END, '25 09:00']], ['25 09:00:30', '25 09:00:30']],
])('lets the end follow the start: %s', (_, [start = '', end = ''], picks, period) => {
  const form = new FormState<Period>({ thoiGianBatDau: on(start), thoiGianKetThuc: on(end) });
  render(<PeriodFields form={form} startLabel="Bắt đầu" endLabel="Kết thúc" />, { wrapper: WithModals });
  for (const [field, time] of picks) {
    // Looked up again for each pick, so that the handler is the one of the latest render.
    const { onConfirm } = screen.UNSAFE_getAllByType(DateTimePicker)[field]!.props;
    act(() => void onConfirm(new Date(on(time))));
  }
  const held = [form.get('thoiGianBatDau'), form.get('thoiGianKetThuc')];
  // The form may hold a text or a `Date`, so both sides are written out the same way. The seconds
  // are kept because the last two rows depend on them: a pick within the same minute must leave
  // 09:00:30 as it is.
  const written = (time: string) => formatDate(on(time), 'DD HH:mm:ss');
  expect(held.map((time) => formatDate(time, 'DD HH:mm:ss'))).toEqual(period.map(written));
  // The result also has to pass the form's own rules. An end of 09:00:00 would fail against a
  // start of 09:00:30, which is why it takes over the start.
  expect(form.check()).toBe(true);
});

// With `isStored` the held end counts as picked and stays. Without it, the end would move along by
// the same hour, to 27 16:00.
it('leaves the end of a stored event of three days whose start is corrected', () => {
  const form = new FormState<Period>({ thoiGianBatDau: on('25 08:00'), thoiGianKetThuc: on('27 17:00') });
  render(<PeriodFields isStored form={form} startLabel="Bắt đầu" endLabel="Kết thúc" />, { wrapper: WithModals });
  const [start] = screen.UNSAFE_getAllByType(DateTimePicker);
  act(() => void start!.props.onConfirm(new Date(on('25 07:00'))));
  // `toBe` asks for the stored text itself, not for a `Date` of the same moment.
  expect(form.get('thoiGianKetThuc')).toBe(on('27 17:00'));
});

it('says at the end that it lies before the start', () => {
  // One minute is enough to be wrong. Times that are already in the form aren't moved; that
  // happens on a pick.
  const form = new FormState<Period>({ thoiGianBatDau: on('25 09:00'), thoiGianKetThuc: on('25 08:59') });
  render(<PeriodFields form={form} startLabel="Bắt đầu" endLabel="Kết thúc" />, { wrapper: WithModals });
  act(() => void form.check());
  expect(screen.getByText('Thời gian kết thúc phải sau thời gian bắt đầu')).toBeTruthy();
});
