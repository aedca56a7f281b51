/*
 * Plays an inventory of one room against the test gateway, from choosing a condition to the
 * request that records it. Faults are set before the step they should hit and last for one
 * request, so the next try gets a normal answer. The bodies of the recorded requests then show
 * which rows were sent and with what condition.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { RefreshControl } from '@/platform/RefreshControl';
import { rowsOf } from '@/network/calls/answers';
import { getListTaiSanKiemKe, putKiemKeTaiSan } from '@/network/calls/assets';
import { app, currentScreen, renderScreen } from '@/testing/renderScreen';

import DanhSachTaiSanKiemKe from './DanhSachTaiSanKiemKe';

const CHECK = '/csvc/tai-san-kiem-ke/dot/round-now/kiem-ke/many';
/**
 * The total of 20 is larger than a page of 10, so the question before sending reads "10 trên 20".
 */
const data = { _id: 'round-now-0', dotKiemKeTaiSanId: 'round-now', soLuongTaiSanDaGiao: 20 };
const query = { page: 1, limit: 10, condition: { dotKiemKeTaiSanPhongId: data._id } };

/**
 * Presses send, waits for the question with the expected count and agrees. It doesn't wait for the
 * answer.
 */
async function send(count = 10) {
  fireEvent.press(await screen.findByLabelText('Gửi'));
  await screen.findByText(`Bạn có muốn kiểm kê tài sản (${count} trên 20)`);
  fireEvent.press(await screen.findByText('Đồng ý'));
}

it('shows a room’s things at once, records them when their conditions can be chosen, and keeps the picks when that fails', async () => {
  // The first request for the conditions fails. The rows must appear all the same, but without
  // selects and without the send button until the retry.
  await app.gateway.fault({ path: '/csvc/tinh-trang-su-dung/many', status: 500, times: 1 });
  // The first attempt to record is refused by the answer itself, not by its HTTP status.
  await app.gateway.fault({ path: CHECK, body: { success: false }, times: 1 });
  const onRefresh = jest.fn();
  await renderScreen(DanhSachTaiSanKiemKe, { as: 'gv001', params: { data, onRefresh } });

  const { taiSan } = (await rowsOf(getListTaiSanKiemKe(query)))![0]!;
  await screen.findAllByText(new RegExp(taiSan!.ten!));
  expect(screen.queryByText('Tình trạng hiện tại:')).toBeNull();
  expect(screen.queryByLabelText('Gửi')).toBeNull();
  fireEvent.press(screen.getByText('Thử lại'));

  fireEvent.press((await screen.findAllByText('Đang sử dụng tốt'))[0]!);
  fireEvent.press(await screen.findByText('Hỏng, chờ sửa chữa'));
  // Going back with an unsent pick asks first. "Huỷ" stays on the screen, and the pick must
  // survive that.
  fireEvent.press(screen.getByLabelText('Quay lại'));
  fireEvent.press(await screen.findByText('Huỷ'));
  await send();
  await screen.findByText('Đã có lỗi xảy ra');
  fireEvent.press(screen.getByText('Đồng ý'));
  await waitFor(() => expect(screen.queryByText('Đã có lỗi xảy ra')).not.toBeOnTheScreen());

  // Somebody else counts the same room.
  const _id = (await rowsOf(getListTaiSanKiemKe(query)))![2]!._id;
  // The third row gets another condition on the server while this screen still lists the old one.
  // It wasn't picked here, so the next send must leave it out.
  const theirs = [{ _id, maTinhTrangSuDung: 'THANH_LY', giuNguyenHienTrang: false }];
  await putKiemKeTaiSan('round-now', { danhSachKiemKe: theirs });
  // Otherwise the first request found below would be the refused one, not the second attempt.
  await app.gateway.forgetRequests();

  await send();
  // The refused attempt must not have told the opener to refresh.
  expect(onRefresh).not.toHaveBeenCalled();
  await screen.findByText('Kiểm kê thành công');
  fireEvent.press(screen.getByText('Đồng ý'));
  await waitFor(() => expect(currentScreen()[0]).toBe('TABMAIN'));
  expect(onRefresh).toHaveBeenCalled();

  const [again] = await app.gateway.requests(CHECK);
  const { danhSachKiemKe } = again!.body as { danhSachKiemKe: object[] };
  // Ten rows are listed and one of them was changed by somebody else, which leaves nine.
  expect(danhSachKiemKe).toHaveLength(9);
  expect(danhSachKiemKe).not.toContainEqual(expect.objectContaining({ _id }));
  // The first row carries the pick that was made before the refusal; the second was left alone and
  // is sent as unchanged.
  expect(danhSachKiemKe.slice(0, 2)).toMatchObject([
    { maTinhTrangSuDung: 'HONG', giuNguyenHienTrang: false },
    { giuNguyenHienTrang: true },
  ]);
});

it('records a mark whose row is no longer listed after the list was pulled down', async () => {
  await renderScreen(DanhSachTaiSanKiemKe, { as: 'gv001', params: { data, onRefresh: jest.fn() } });
  // Each row shows this label once when the conditions are loaded, so counting labels counts rows.
  const showsRows = (count: number) =>
    // Jest would write all of the rows out at each try.
    waitFor(() => expect(screen.getAllByText('Tình trạng hiện tại:').length).toBe(count));
  await showsRows(10);
  fireEvent.press(screen.getAllByText('Đang sử dụng tốt')[0]!);
  fireEvent.press(await screen.findByText('Hỏng, chờ sửa chữa'));
  const [marked, ...others] = (await rowsOf(getListTaiSanKiemKe(query)))!;
  // Answers the pull-down alone, without the marked row. Sending loads the stored list again and
  // finds the row there.
  await app.gateway.fault({ path: '/csvc/tai-san-kiem-ke/page', body: { data: { result: others } }, times: 1 });
  fireEvent(screen.UNSAFE_getByType(RefreshControl), 'refresh');
  await showsRows(9);

  await send();
  await screen.findByText('Kiểm kê thành công');
  const [{ body } = {}] = await app.gateway.requests(CHECK);
  const { danhSachKiemKe } = body as { danhSachKiemKe: object[] };
  // The nine rows still listed and the marked one, which is no longer on the screen. The question
  // counts the same ten.
  expect(danhSachKiemKe).toHaveLength(10);
  // A gift, at which nobody has looked yet.
  expect(danhSachKiemKe).toContainEqual(expect.objectContaining({ maTinhTrangSuDung: null, giuNguyenHienTrang: true }));
  expect(danhSachKiemKe).toContainEqual({ _id: marked!._id, maTinhTrangSuDung: 'HONG', giuNguyenHienTrang: false });
});
