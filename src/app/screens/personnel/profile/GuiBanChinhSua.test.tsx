/*
 * Drives the screen that hands a proposal in, against a gateway whose faults make an upload fail,
 * an answer get lost or a request wait. The cases follow one send through its possible ends:
 * refused, successful, unanswered, or answered after the user has left. They check what is told,
 * which screen is in front and whether onSent was called. Picking and reading a file are mocked,
 * while the requests go to the gateway.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { AlertButton } from 'react-native';

import { navigateScreen } from '@/core/navigation/navigation';
import { pickDocuments } from '@/platform/documentPicker';
import { field } from '@/testing/field';
import { app, currentScreen, renderScreen } from '@/testing/renderScreen';

import { known } from '../../../../../gateway/data/people';
import { proposalId } from '../../../../../gateway/data/personnelHistory';
import GuiBanChinhSua from './GuiBanChinhSua';

jest.mock('@/platform/documentPicker', () => ({ pickDocuments: jest.fn() }));
// "Tệp" among the places to take a file from.
jest.mock('@/platform/alert', () => ({
  Alert: { alert: (_title: string, _text: string, buttons: AlertButton[]) => buttons[1]?.onPress?.() },
}));
jest.mock('@/platform/formFile', () => ({
  appendFile: async (form: FormData, field: string) => form.append(field, new Blob(['%PDF']), 'signed.pdf'),
}));

beforeEach(() => {
  jest.mocked(pickDocuments).mockResolvedValue([{ uri: 'file:///a', name: 'a.pdf', type: 'application/pdf', size: 4 }]);
});
/**
 * Returns only when the file's name is shown, so that a send that follows has a document.
 */
const choose = async () => {
  fireEvent.press(screen.getByLabelText(field('Chọn file minh chứng Thêm mới')));
  await screen.findByText('a.pdf');
};
const send = () => fireEvent.press(screen.getByText('Gửi'));
/**
 * Holds the answer back and returns with the question about leaving still open. The caller answers
 * it or lets the request go on with app.gateway.release().
 */
const leaveWhileSending = async () => {
  await app.gateway.fault({ path: '*/khoa-chinh-sua/*', isHeld: true, times: 1 });
  send();
  fireEvent.press(screen.getByLabelText('Quay lại'));
  await screen.findByText('Đang gửi, chưa xong. Vẫn rời đi?');
};

// Three sends fail at three stages: without a file at the required field, then at the upload, so
// that no request to lock the proposal goes out, and at last at the proposal, because the id is
// unknown.
it('hands a proposal in only with its signed document, and goes back with the reason when it is refused', async () => {
  const onSent = jest.fn();
  await app.gateway.fault({ path: '/tavlo/file', status: 500, times: 1 });
  await renderScreen(GuiBanChinhSua, { as: 'gv001', params: { proposalId: 'gone', onSent } });

  send();
  await screen.findByText('Bắt buộc');
  await choose();
  send();
  await screen.findByText('Đã có lỗi xảy ra');
  expect(await app.gateway.requests('/khoa-chinh-sua/')).toEqual([]);

  // The button has to be enabled again first, or the press would do nothing.
  await waitFor(() => expect(screen.getByText('Gửi')).toBeEnabled());
  send();
  await screen.findByText('Không tìm thấy dữ liệu');
  fireEvent.press(screen.getByText('Đồng ý'));
  await waitFor(() => expect(currentScreen()[0]).toBe('TABMAIN'));
  expect(onSent).not.toHaveBeenCalled();
});

it('asks before it hands the same proposal in again', async () => {
  const onSent = jest.fn();
  await renderScreen(GuiBanChinhSua, { as: 'gv001', params: { proposalId: proposalId(known('gv001')), onSent } });
  await choose();
  send();
  await screen.findByText('Khoá chỉnh sửa thành công!');
  fireEvent.press(screen.getByText('Đồng ý'));
  await waitFor(() => expect(onSent).toHaveBeenCalled());

  // This press only brings up the question. As nobody agrees to it, the count of requests stays at
  // one.
  send();
  await screen.findByText('Bản chỉnh sửa này đã được gửi. Bạn có muốn gửi lại không?');
  expect(await app.gateway.requests('/khoa-chinh-sua/')).toHaveLength(1);
});

// The lost answer leaves open whether the proposal is locked. So onSent is called here, unlike
// after a plain refusal, and the screen closes.
it('leads to the record, which tells whether a proposal arrived that nobody answered for', async () => {
  const onSent = jest.fn();
  await renderScreen(GuiBanChinhSua, { as: 'gv001', params: { proposalId: proposalId(known('gv001')), onSent } });
  await choose();
  await app.gateway.fault({ path: '*/khoa-chinh-sua/*', broken: 'answer', times: 1 });
  send();
  await screen.findByText('Chưa nhận được trả lời. Hãy kiểm tra trước khi gửi lại.');
  fireEvent.press(screen.getByText('Đồng ý'));
  await waitFor(() => expect(currentScreen()[0]).toBe('TABMAIN'));
  expect(onSent).toHaveBeenCalled();
});

// The last column is how often onSent is called: a refusal gives 0, a success 1, even though the
// screen is gone by then.
it.each([
  ['a refusal', 'gone', 'Không tìm thấy dữ liệu', 0],
  ['the success', proposalId(known('gv001')), 'Khoá chỉnh sửa thành công!', 1],
])('tells somebody who has left meanwhile of %s, and closes no other screen', async (_, id, message, times) => {
  const onSent = jest.fn();
  await renderScreen(GuiBanChinhSua, { as: 'gv001', params: { proposalId: id, onSent } });
  await choose();
  await leaveWhileSending();
  fireEvent.press(screen.getByText('Đồng ý'));
  await waitFor(() => expect(currentScreen()[0]).toBe('TABMAIN'));
  navigateScreen('LOPHANHCHINHGV');

  await app.gateway.release();
  await screen.findByText(message);
  fireEvent.press(screen.getByText('Đồng ý'));
  // A screen closed by mistake would show only after a moment, and there is nothing to wait for
  // when none is closed, hence the fixed pause.
  await new Promise((resolve) => setTimeout(resolve, 500));
  expect(currentScreen()[0]).toBe('LOPHANHCHINHGV');
  expect(onSent).toHaveBeenCalledTimes(times);
});

// The question about leaving gets no answer here. The success arrives while it is open, and the
// main screen is in front nevertheless.
it('tells of the success after it let somebody go who was still being asked', async () => {
  await renderScreen(GuiBanChinhSua, { as: 'gv001', params: { proposalId: proposalId(known('gv001')) } });
  await choose();
  await leaveWhileSending();
  await app.gateway.release();
  await screen.findByText('Khoá chỉnh sửa thành công!');
  expect(currentScreen()[0]).toBe('TABMAIN');
});
