/*
 * Runs the whole screen against a test gateway whose answers can be broken or held back, to check
 * what becomes of a request when the making of it is disturbed. One test loses the answer to the
 * creation, the other leaves the screen before the periods have arrived.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { app, currentScreen, renderScreen } from '@/testing/renderScreen';

import KhaiBaoQuyTrinh from './KhaiBaoQuyTrinh';

it('shows a request among the others that was made without an answer', async () => {
  // Counts the cards in the history by the line with the step, which each card shows once.
  const requests = () => screen.queryAllByText(/^Bước/).length;
  await renderScreen(KhaiBaoQuyTrinh, { as: 'sv002' });
  fireEvent.press(await screen.findByText('Lịch sử dịch vụ'));
  await waitFor(() => expect(requests()).toBeGreaterThan(0));
  const before = requests();

  fireEvent.press(screen.getByText('Biểu mẫu'));
  // The fault holds for one call, so the list that is loaded afterwards gets a proper answer.
  await app.gateway.fault({ path: '*/user/create/*', broken: 'proxy', times: 1 });
  fireEvent.press(screen.getByText('Giấy xác nhận sinh viên'));
  await screen.findByText('Chưa nhận được trả lời. Hãy kiểm tra trước khi gửi lại.');
  fireEvent.press(screen.getByText('Lịch sử dịch vụ'));
  await waitFor(() => expect(requests()).toBe(before + 1));
});

it('makes no request for somebody who has left: a parent may act for another child by then', async () => {
  const PERIODS = '/dot-quy-trinh-dong/all/my/';
  await renderScreen(KhaiBaoQuyTrinh, { as: 'sv002' });
  await app.gateway.fault({ path: `*${PERIODS}*`, isHeld: true, body: { data: [{ _id: 'p1' }] } });
  fireEvent.press(await screen.findByText(/^Nghỉ học tạm thời/));
  // The call for the periods has to be on its way before the screen is left, or the test would
  // pass without ever reaching the check after the `await`.
  await waitFor(async () => expect(await app.gateway.requests(PERIODS)).toHaveLength(1));
  fireEvent.press(screen.getByLabelText('Quay lại'));
  fireEvent.press(await screen.findByText('Đồng ý'));
  await waitFor(() => expect(currentScreen()[0]).toBe('TABMAIN'));
  await app.gateway.release();
  // There is nothing to wait for when no call is expected, so a fixed pause gives a wrong one the
  // time to show up.
  await new Promise((resolve) => setTimeout(resolve, 300));
  expect(await app.gateway.requests('/user/create/')).toEqual([]);
});
