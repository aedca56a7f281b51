/*
 * Tests the row screen through what a user does: typing, saving, deleting and leaving. Navigation
 * and the upload are mocked, so each test decides when and how an upload ends and then looks at
 * what reached `getData` or `delItem`. `open` renders the screen and returns its params, whose
 * mocks record those calls.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { EKieuDuLieu } from '@/core/constants/formFields';
import { leaveScreen } from '@/core/navigation/leaveScreen';
import { goBack } from '@/core/navigation/navigation';
import { uploadDocument } from '@/network/calls/files';
import type { FormFieldConfig } from '@/network/records/forms';
import { field } from '@/testing/field';

import { InApp } from '../../shared/testing/InApp';
import type { TableRow } from '../table/params';
import AddTable from './AddTable';

jest.mock('@/core/navigation/leaveScreen', () => ({ leaveScreen: jest.fn() }));
jest.mock('@/core/navigation/navigation', () => ({ goBack: jest.fn() }));
jest.mock('@/network/calls/files', () => ({ uploadDocument: jest.fn() }));
// Work put off by a timer runs only at `runAllTimers`, so the tests can say for certain that
// nothing more is about to happen.
jest.useFakeTimers();

const item: FormFieldConfig = {
  ma: 'hocPhan',
  ten: 'Học phần đang học',
  kieuDuLieu: EKieuDuLieu.TABLE,
  danhSachCot: [
    { ma: 'ten', ten: 'Tên', kieuDuLieu: EKieuDuLieu.TEXT },
    { ma: 'tep', ten: 'Tệp', kieuDuLieu: EKieuDuLieu.FILE },
  ],
};
const row = { ten: 'Giải tích', tep: ['https://files.test/1.pdf', 'https://files.test/2.pdf'] };

function open(dataInit?: TableRow, index?: number) {
  const params = { item, getData: jest.fn(), delItem: jest.fn(), dataInit, index };
  render(<AddTable route={{ params }} />, { wrapper: InApp });
  return params;
}
/**
 * The async `act` also lets promises that have already settled run their follow-up work before the
 * test goes on.
 */
const press = (text: string) => act(async () => fireEvent.press(screen.getByText(text)));

it('keeps the row on the screen until its files are stored, and hands it back once, to its place', async () => {
  // Place 0 is the telling case: it is falsy, yet the row must count as an existing one, which the
  // edit title shows.
  const { getData } = open(row, 0);
  screen.getByText('Chỉnh sửa');
  fireEvent.changeText(screen.getByLabelText(field('Tên')), 'Giải tích 2');

  // An upload that answers undefined stands for one that failed: the row stays on the screen and
  // can be saved again.
  jest.mocked(uploadDocument).mockResolvedValueOnce(undefined);
  await press('Lưu');
  act(() => jest.runAllTimers());
  expect(getData).not.toHaveBeenCalled();
  expect(leaveScreen).not.toHaveBeenCalled();

  // Answers every call, not just one, so a second save that got through would show up as a second
  // `getData` call.
  jest.mocked(uploadDocument).mockImplementation(async (files) => files.map((url) => ({ url: url as string })));
  const save = screen.getByText('Lưu');
  // Both presses happen before the first save can finish.
  await act(async () => {
    fireEvent.press(save);
    fireEvent.press(save);
  });
  act(() => jest.runAllTimers());
  expect(getData.mock.calls).toEqual([[{ ...row, ten: 'Giải tích 2' }, 0]]);
  expect(leaveScreen).toHaveBeenCalledTimes(1);
});

it('adds no row when its screen was left while a file was being uploaded', async () => {
  const { getData } = open(row, 0);
  let store: (files: { url: string }[]) => void = () => {};
  jest.mocked(uploadDocument).mockReturnValueOnce(
    new Promise((resolve) => {
      // Keeps the upload open until the test calls `store`, which it does only after the screen is
      // gone.
      store = resolve;
    }),
  );
  await press('Lưu');
  screen.unmount();
  await act(async () => store([{ url: 'https://files.test/3.pdf' }]));
  expect(getData).not.toHaveBeenCalled();
});

it('deletes the row that it shows, and only that one', () => {
  const { delItem } = open(row, 0);
  const remove = screen.getByText('Xóa');
  fireEvent.press(remove);
  fireEvent.press(remove);
  expect(delItem.mock.calls).toEqual([[0]]);
  expect(goBack).toHaveBeenCalledTimes(1);
});

it('asks for every column of a new row', async () => {
  const { getData } = open();
  screen.getByText('Học phần đang học');
  expect(screen.queryByText('Xóa')).toBeNull();
  await press('Thêm mới');
  // One message for each of the two columns, the file column included.
  expect(screen.getAllByText('Bắt buộc')).toHaveLength(2);
  expect(getData).not.toHaveBeenCalled();
});
