/*
 * Runs the event screens against a test gateway, from typing a code to reading a survey's answers.
 * Most tests render a whole screen as a signed-in student; the last one drives the list hook
 * alone. Lost answers and failing requests are staged with `fault`, which has to be set before the
 * action that should meet it. What counts is what the person sees afterwards, and in places also
 * what the gateway was sent.
 */
import { fireEvent, renderHook, screen, waitFor } from '@testing-library/react-native';

import { diemDanhSuKien } from '@/network/calls/events';
import { app, currentScreen, renderScreen } from '@/testing/renderScreen';

import { eventWith } from '../../../../../gateway/data/events';
import { inDays } from '../../../../../gateway/dates';
import { useEvents } from './EventList';
import KhaoSatSuKien from './KhaoSatSuKien';
import SuKienDaThamGia from './SuKienDaThamGia';

it('keeps a code that was refused, and opens the survey that follows the right one', async () => {
  const event = eventWith('event-open-day');
  await renderScreen(SuKienDaThamGia, { as: 'sv001', params: { isThamGia: 1 } });
  fireEvent.press(await screen.findByLabelText('Tham gia'));
  // The list's button is found by its label and the form's by its text, since both carry the same
  // words.
  const send = () => fireEvent.press(screen.getByText('Tham gia'));
  // Waits until the notice is gone, so that a later step can't press or find something in the one
  // before.
  const closeNotice = async (text: string) => {
    await screen.findByText(text);
    fireEvent.press(screen.getByText('Đồng ý'));
    await waitFor(() => expect(screen.queryByText(text)).not.toBeOnTheScreen());
  };

  fireEvent.changeText(screen.getByLabelText('Nhập mã sự kiện'), '0000');
  // Closing with a code typed in asks first. "Huỷ" keeps the form and its text, which the
  // following `send` relies on.
  fireEvent.press(screen.getByLabelText('Đóng'));
  await screen.findByText(/Vẫn rời đi/);
  fireEvent.press(screen.getByText('Huỷ'));
  send();
  await closeNotice('Không tìm thấy sự kiện');

  // The field can still be found here, which shows that the refusal left the form open.
  fireEvent.changeText(screen.getByLabelText('Nhập mã sự kiện'), event.code);
  send();
  await closeNotice('Điểm danh sự kiện thành công');
  await waitFor(() => expect(currentScreen()[0]).toBe('KHAOSATSUKIEN'));
  expect(currentScreen()[1]).toMatchObject({ idSuKien: event.id, loaiKhaoSatSuKien: 'CHECK_IN' });
  // The attendance tab sends the code alone; only a registration adds `loaiQR`.
  expect((await app.gateway.requests('/tavlo/sv-su-kien/qr')).at(-1)?.body).toEqual({ ma: event.code });
});

it('shows a check-in whose answer was lost in both lists, in place of the code that would check out', async () => {
  const event = eventWith('event-open-day');
  await renderScreen(SuKienDaThamGia, { as: 'sv001', params: { isThamGia: 1 } });
  fireEvent.press(await screen.findByLabelText('Tham gia'));
  // Makes sure that the event isn't listed beforehand, or finding it at the end would prove
  // nothing.
  expect(screen.queryByText(event.name)).toBeNull();

  fireEvent.changeText(screen.getByLabelText('Nhập mã sự kiện'), event.code);
  // Set after the screen has loaded and only for one request, so that just the sending of the code
  // loses its answer.
  await app.gateway.fault({ path: '/tavlo/sv-su-kien/qr', broken: 'answer', times: 1 });
  fireEvent.press(screen.getByText('Tham gia'));
  await screen.findByText(/chưa rõ đã thành công hay chưa/);
  fireEvent.press(screen.getByText('Đồng ý'));

  // Without an answer the form closes all the same: sending the code once more could check the
  // person out.
  await waitFor(() => expect(screen.queryByLabelText('Nhập mã sự kiện')).not.toBeOnTheScreen());
  // One in each tab: a check-in also counts as a registration, both pages are rendered from the
  // start, and `renew` reloads both lists.
  await waitFor(() => expect(screen.getAllByText(event.name).length).toBe(2));
});

it('shows the event of a registration that was refused as the second one', async () => {
  const event = eventWith('event-job-fair');
  await renderScreen(SuKienDaThamGia, { as: 'sv002', params: { isThamGia: 0 } });
  // Both lists must have loaded before the registration below. Otherwise the event could already
  // be in a first page, and the test would pass without any renewal.
  await waitFor(async () => expect(await app.gateway.requests('/tavlo/sv-su-kien/me/page')).toHaveLength(2));
  // Registers past the screen, as another device would, so the lists shown know nothing of it.
  await diemDanhSuKien({ ma: event.code, loaiQR: 'Đăng ký' });

  fireEvent.press(await screen.findByLabelText('Đăng ký'));
  fireEvent.changeText(screen.getByLabelText('Nhập mã sự kiện'), event.code);
  fireEvent.press(screen.getByText('Đăng ký'));
  await screen.findByText('Bạn đã đăng ký sự kiện này');
  fireEvent.press(screen.getByText('Đồng ý'));
  // The refusal itself renews the lists, which is how the earlier registration comes into view.
  await screen.findByText(event.name);
});

it('shows the answers of an event’s survey that were given on another device, to be read', async () => {
  const { id, forms } = eventWith('event-safety');
  // `disable` is left out on purpose: the form must lock because of the answers found, not because
  // the caller asked for it.
  const params = { idKhaoSat: forms.DANG_KY!, idSuKien: id, loaiKhaoSatSuKien: 'DANG_KY' } as const;
  await renderScreen(KhaoSatSuKien, { as: 'sv001', params });
  await screen.findAllByRole('radio', { checked: true });
  // The checked options show that the answers arrived, and the unchecked ones must refuse a press,
  // so no answer can be changed.
  for (const other of screen.getAllByRole('radio', { checked: false })) expect(other).toBeDisabled();
});

// With a 500 a form to be filled in falls back to no earlier answers and can be sent. A 503 leaves
// open whether there are any, so it offers another try. For reading, a 500 is enough to ask for
// that, because there would be nothing to read.
it.each([
  ['to be answered', 500, 'Gửi', false],
  ['to be answered', 503, 'Thử lại', false],
  ['to be read', 500, 'Thử lại', true],
])('where asking for earlier answers fails, a survey %s shows after a %d "%s"', async (_, status, shown, disable) => {
  const { id, forms } = eventWith('event-job-fair');
  const params = { idKhaoSat: forms.DANG_KY!, idSuKien: id, loaiKhaoSatSuKien: 'DANG_KY', disable } as const;
  await app.gateway.fault({ path: '/tavlo/cau-tra-loi-khao-sat/khao-sat/*', status });
  await renderScreen(KhaoSatSuKien, { as: 'sv001', params });
  expect(await screen.findByText(shown)).toBeTruthy();
});

it('keeps each visit to an event, though a row that comes again with the next page is left out', async () => {
  const path = '/tavlo/sv-su-kien/me/page';
  // Eleven visits to one event, each on another day and without `_id`, so only the time tells
  // their keys apart.
  const visits = Array.from({ length: 11 }, (_, i) => ({ idSuKien: 'event-books', thoiGian: inDays(-i) }));
  await app.signIn('sv001');
  await app.gateway.fault({ path, body: { data: { result: visits.slice(0, 10) } }, times: 1 });
  const { result } = renderHook(() => useEvents('Tham gia'));
  await waitFor(() => expect(result.current.data).toHaveLength(10));
  // The first page held visits 0 to 9 and this one holds 9 and 10. Visit 9 comes twice and must be
  // kept once, which makes 11 rows and not 12.
  await app.gateway.fault({ path, body: { data: { result: visits.slice(9) } }, times: 1 });
  await result.current.loadMore();
  await waitFor(() => expect(result.current.data).toEqual(visits));
});
