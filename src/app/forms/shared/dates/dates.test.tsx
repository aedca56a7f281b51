import { fireEvent, render, screen } from '@testing-library/react-native';

import { getYearList } from './monthValues';
import { WheelField } from './WheelField';

jest.useFakeTimers({ now: new Date('2025-06-15T03:00:00Z') });

it.each([
  [undefined, undefined, 1925, 2025],
  [2000, '2030', 2000, 2030],
  ['2024-01-01', null, 1975, 2025],
  [1_700_000_000_000, 1_800_000_000_000, 1975, 2075],
])('offers the years from %s to %s as %s to %s', (min, max, first, last) => {
  const years = getYearList(min, max);
  expect([years[0], years.at(-1), years.length]).toEqual([first, last, last - first + 1]);
});

it('stays empty until a month is agreed to, and starts from the value at each opening', () => {
  const onChange = jest.fn();
  render(<WheelField type="month" label="Từ" onChange={onChange} />);
  const open = () => fireEvent.press(screen.getByLabelText(/^Từ/));
  open();
  fireEvent.press(screen.getByText('Tháng 3'));
  fireEvent.press(screen.getByText('Huỷ'));
  open();
  expect(onChange).not.toHaveBeenCalled();
  const press = (key: string) => fireEvent(screen.getByLabelText('Năm'), 'keyDown', { key, preventDefault() {} });
  for (const key of ['ArrowUp', 'ArrowUp', 'ArrowUp', 'ArrowDown']) press(key);
  fireEvent.press(screen.getByText('Đồng ý'));
  expect(onChange.mock.calls).toEqual([['2023-06-01T07:00:00.000Z']]);
});

it('keeps a stored date when nobody turned the wheels, also outside the bounds', () => {
  const onChange = jest.fn();
  render(<WheelField type="month" label="Đến" value="2028-06-15" onChange={onChange} />);
  fireEvent.press(screen.getByLabelText(/^Đến/));
  fireEvent.press(screen.getByText('Đồng ý'));
  expect(onChange).not.toHaveBeenCalled();
});
