/*
 * Renders `Table` with made-up members and checks what is drawn, what a press hands over, what
 * screen readers get and how the sideways scroll reacts to sizes. The test renderer does no
 * layout, so the tests on scrolling send layout, content size and scroll events themselves.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';

import { Badge } from '@/platform/kit/Badge';

import { EdgeShade } from '../screen/EdgeShade';
import { type Column, Table } from './Table';

type Member = { name: string; points?: number };

/**
 * Points alternate between 0 and 1, starting with 0, so the first member also covers a zero that
 * must not count as missing.
 */
const members = Array.from({ length: 400 }, (_, i): Member => ({ name: `Sinh viên ${i + 1}`, points: i % 2 }));
const columns: Column<Member>[] = [
  { title: 'Họ và tên', width: 175, cell: ({ name }) => name },
  { title: 'Điểm cộng', width: 120, cell: ({ points }) => points },
];

it('draws of 400 rows only those in view, also while they are searched', () => {
  const open = jest.fn();
  const cell = jest.fn(({ name }: Member) => name);
  // Counting calls of `cell` shows how many rows were rendered, over both renders together.
  const counted = [{ title: 'Họ và tên', width: 175, cell }];
  const found = (typed: string) => (
    <Table fillsScreen columns={counted} rows={members.filter(({ name }) => name.includes(typed))} onPress={open} />
  );
  render(found(''));
  screen.rerender(found('39'));
  expect(cell.mock.calls.length).toBeLessThan(60);

  fireEvent.press(screen.getByText('Sinh viên 390'));
  // The index is the place among the found rows: 39, 139, 239 and 339 come first, so number 390
  // has index 4 while it is `members[389]`.
  expect(open).toHaveBeenCalledWith(members[389], 4);

  screen.rerender(found('không có ai'));
  screen.getByText('Không có dữ liệu');
});

it('tells a missing value from zero, and draws anything else as it is', () => {
  const state = { title: 'Trạng thái', width: 100, cell: () => <Badge>Đã duyệt</Badge> };
  render(<Table isNumbered={false} columns={[...columns, state]} rows={[{ name: 'An', points: 0 }, { name: '' }]} />);
  screen.getByText('0');
  // One for the empty name and one for the absent points of the second row.
  expect(screen.getAllByText('--')).toHaveLength(2);
  expect(screen.getAllByText('Đã duyệt')).toHaveLength(2);
  expect(screen.queryByText('STT')).toBeNull();
});

it('reads each cell with its title on phones, a plain row at one stop', () => {
  const state = { title: 'Trạng thái', width: 100, cell: () => <Badge>Đã duyệt</Badge> };
  const open = jest.fn();
  const { rerender } = render(<Table columns={columns} rows={members.slice(0, 1)} onPress={open} />);
  fireEvent.press(screen.getByRole('button', { name: 'STT: 1, Họ và tên: Sinh viên 1, Điểm cộng: 0' }));
  expect(open).toHaveBeenCalledTimes(1);

  // The badge is no text, so the row can't be read as one sentence and each text cell gets a label
  // of its own.
  rerender(<Table columns={[...columns, state]} rows={members.slice(0, 1)} />);
  screen.getByLabelText('Điểm cộng: 0');
});

it('leaves a swipe to the tabs around it when there is nothing to scroll', () => {
  render(<Table columns={columns} rows={members.slice(0, 2)} />);
  const scroll = screen.UNSAFE_getByType(ScrollView);
  const canScrollIn = (width: number) => {
    fireEvent(scroll, 'layout', { nativeEvent: { layout: { width } } });
    return screen.UNSAFE_getByType(ScrollView).props.scrollEnabled as boolean;
  };
  // 338 is the sum of the columns: 43 for the numbers, 175 and 120. It is wider than 311 but fits
  // into 343, where scrolling is turned off.
  fireEvent(scroll, 'contentSizeChange', 338, 100);
  expect([311, 343].map(canScrollIn)).toEqual([true, false]);
});

it('shades its right edge as long as more columns follow', () => {
  render(<Table columns={columns} rows={members.slice(0, 2)} />);
  const scroll = screen.UNSAFE_getByType(ScrollView);
  fireEvent(scroll, 'layout', { nativeEvent: { layout: { width: 300 } } });
  fireEvent(scroll, 'contentSizeChange', 338, 100);
  const shadedAt = (x: number) => {
    fireEvent.scroll(scroll, { nativeEvent: { contentOffset: { x, y: 0 } } });
    return screen.UNSAFE_queryAllByType(EdgeShade).length > 0;
  };
  // With 300 in view, 38 remain at x 0 and 18 at x 20. At x 38 the end is reached and the shade
  // goes.
  expect([0, 20, 38].map(shadedAt)).toEqual([true, true, false]);
});
