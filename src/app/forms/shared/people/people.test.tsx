/*
 * Runs the staff lookup and its search screen against a mocked network call. The first test covers
 * the three outcomes of `find`, the second the way from typed text through the query to the person
 * who is handed back.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { goBack } from '@/core/navigation/navigation';
import { getDSCanBo } from '@/network/calls/staff';

import SearchTCNSCanBo from '../screens/SearchTCNSCanBo';
import { InApp } from '../testing/InApp';
import { staff } from './people';

// With `goBack` mocked the screen stays after a pick, so a second press is possible.
jest.mock('@/core/navigation/navigation', () => ({ goBack: jest.fn() }));
jest.mock('@/network/calls/staff', () => ({ getDSCanBo: jest.fn() }));

const ask = jest.mocked(getDSCanBo);
/**
 * Wraps the rows as deep as the gateway does; `never` lets partial records pass for full ones.
 */
const answer = (...result: object[]) => ({ status: true, data: { data: { result } } }) as never;
const approved = { trangThaiChinhSua: 'Duyệt - đang áp dụng' };

// The call answers 112 when 12 was asked for, so `find` has to compare by itself. Null means that
// nobody has the code, undefined that the call failed.
it('finds who has exactly the code, and tells nobody from a failure', async () => {
  const person = { maCanBo: '12', ten: 'An' };
  ask.mockResolvedValueOnce(answer({ maCanBo: '112' }, person));
  expect(await staff.find('maCanBo', '12')).toBe(person);
  ask.mockResolvedValueOnce(answer({ maCanBo: '112' }));
  expect(await staff.find('maCanBo', '12')).toBeNull();
  ask.mockResolvedValueOnce({ status: false, code: 500, msg: '' });
  expect(await staff.find('maCanBo', '12')).toBeUndefined();
});

it('searches by the full name and hands back who was pressed, once', async () => {
  const person = { ssoId: 'gv', hoDem: 'Trần Thị', ten: 'Hương', maCanBo: 'GV001' };
  ask.mockResolvedValue(answer(person));
  const getNhanSu = jest.fn();
  render(<SearchTCNSCanBo route={{ params: { getNhanSu } }} />, { wrapper: InApp });
  await act(async () => fireEvent.changeText(screen.getByLabelText('Nhập họ và tên'), 'hương'));
  expect(ask).toHaveBeenLastCalledWith({
    page: 1,
    limit: 20,
    condition: approved,
    filters: [{ field: 'hoTen', values: ['hương'], operator: 'contain' }],
  });

  // The second press comes when the pick is already marked as done, so neither the callback nor
  // `goBack` runs again.
  const row = screen.getByText('Trần Thị Hương');
  fireEvent.press(row);
  fireEvent.press(row);
  expect(getNhanSu.mock.calls).toEqual([[person]]);
  expect(goBack).toHaveBeenCalledTimes(1);
});
