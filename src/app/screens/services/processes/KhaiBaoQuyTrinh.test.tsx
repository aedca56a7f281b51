import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { app, renderScreen } from '@/testing/renderScreen';

import KhaiBaoQuyTrinh from './KhaiBaoQuyTrinh';

it('shows a request among the others that was made without an answer', async () => {
  const requests = () => screen.queryAllByText(/^Bước/).length;
  await renderScreen(KhaiBaoQuyTrinh, { as: 'sv002' });
  fireEvent.press(await screen.findByText('Lịch sử dịch vụ'));
  await waitFor(() => expect(requests()).toBeGreaterThan(0));
  const before = requests();

  fireEvent.press(screen.getByText('Biểu mẫu'));
  await app.gateway.fault({ path: '*/user/create/*', broken: 'proxy', times: 1 });
  fireEvent.press(screen.getByText('Giấy xác nhận sinh viên'));
  await screen.findByText('Chưa nhận được trả lời. Hãy kiểm tra trước khi gửi lại.');
  fireEvent.press(screen.getByText('Lịch sử dịch vụ'));
  await waitFor(() => expect(requests()).toBe(before + 1));
});
