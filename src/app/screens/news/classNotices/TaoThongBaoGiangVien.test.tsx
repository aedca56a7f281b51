/*
 * Takes the form for a new class notice through a blank title, a failed upload and a success on
 * one rendered screen, so each stage builds on what the one before left in the fields. What
 * reached the server is read from the gateway's record of requests, and `refreshData` must have
 * been called once, after the success.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { pickDocuments } from '@/platform/documentPicker';
import { app, currentScreen, renderScreen } from '@/testing/renderScreen';

import TaoThongBaoGiangVien from './TaoThongBaoGiangVien';

// With the editor drawn as nothing, `content` is never filled in, which is why the sent notice is
// expected to hold an empty string there.
jest.mock('@/platform/RichTextEditor', () => ({ RichTextEditor: () => null }));
jest.mock('@/platform/documentPicker', () => ({ pickDocuments: jest.fn() }));
jest.mock('@/platform/formFile', () => ({
  appendFile: async (form: FormData, field: string, { name }: { name: string }) => form.append(field, new Blob(), name),
}));

const PATH = '/qldt/lop-hanh-chinh/c1/notification';
const sent = async () => (await app.gateway.requests(PATH)).map(({ body }) => body);
const write = (title: string) => fireEvent.changeText(screen.getByPlaceholderText('Nhập tiêu đề'), title);
const send = () => fireEvent.press(screen.getByText('Gửi thông báo'));

it('sends nothing without a title or after a failed upload, then the notice with all of its files', async () => {
  const refreshData = jest.fn();
  await renderScreen(TaoThongBaoGiangVien, {
    as: 'gv001',
    params: { loaiLop: 'LOP_HANH_CHINH', itemLopHC: { _id: 'c1', ten: 'D21CNTT01' }, refreshData },
  });
  screen.getByText('D21CNTT01');
  write('  ');
  send();
  await screen.findByText('Bắt buộc');

  write('Nghỉ học');
  const files = ['lich.pdf', 'de.pdf'].map((name) => ({
    uri: `file:///${name}`,
    name,
    size: 1,
    type: 'application/pdf',
  }));
  jest.mocked(pickDocuments).mockResolvedValueOnce(files);
  fireEvent.press(screen.getByLabelText('Tệp đính kèm Thêm mới'));
  await screen.findByText('lich.pdf');
  // The fault hits a single request, so the second attempt can succeed with the same two files
  // still in the form.
  await app.gateway.fault({ path: '/tavlo/file', status: 500, times: 1 });
  send();
  await screen.findByText('Đã có lỗi xảy ra');
  expect(await sent()).toEqual([]);

  // The button shows another text while it saves; its title coming back means that it can be
  // pressed again.
  await waitFor(() => expect(screen.getByText('Gửi thông báo')).toBeTruthy());
  send();
  await waitFor(() => expect(refreshData).toHaveBeenCalledTimes(1));
  expect(await sent()).toEqual([
    {
      content: '',
      description: '',
      title: 'Nghỉ học',
      taiLieuDinhKem: [expect.stringContaining('lich.pdf'), expect.stringContaining('de.pdf')],
    },
  ]);
  await waitFor(() => expect(currentScreen()[0]).toBe('TABMAIN'));
});
