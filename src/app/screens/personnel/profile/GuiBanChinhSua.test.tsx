import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { pickDocuments } from '@/platform/documentPicker';
import { app, currentScreen, renderScreen } from '@/testing/renderScreen';

import GuiBanChinhSua from './GuiBanChinhSua';

jest.mock('@/platform/documentPicker', () => ({ pickDocuments: jest.fn() }));
jest.mock('@/platform/formFile', () => ({
  appendFile: async (form: FormData, field: string) => form.append(field, new Blob(['%PDF']), 'signed.pdf'),
}));

it('hands a proposal in only with its signed document, and goes back with the reason when it is refused', async () => {
  jest.mocked(pickDocuments).mockResolvedValue([{ uri: 'file:///a', name: 'a.pdf', type: 'application/pdf', size: 4 }]);
  const onSent = jest.fn();
  await app.gateway.fault({ path: '/tavlo/file', status: 500, times: 1 });
  await renderScreen(GuiBanChinhSua, { as: 'gv001', params: { proposalId: 'gone', onSent } });
  const send = () => fireEvent.press(screen.getByText('Gửi'));

  send();
  await screen.findByText('Bắt buộc');
  fireEvent.press(screen.getByLabelText('Thêm mới'));
  await screen.findByText('a.pdf');
  send();
  await screen.findByText('Đã có lỗi xảy ra');
  expect(await app.gateway.requests('/khoa-chinh-sua/')).toEqual([]);

  await waitFor(() => expect(screen.getByText('Gửi')).toBeEnabled());
  send();
  await screen.findByText('Không tìm thấy dữ liệu');
  fireEvent.press(screen.getByText('Đồng ý'));
  await waitFor(() => expect(currentScreen()[0]).toBe('TABMAIN'));
  expect(onSent).not.toHaveBeenCalled();
});
