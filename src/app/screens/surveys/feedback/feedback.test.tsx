/*
 * Runs the feedback screens against a test gateway that can be told to fail, hold back or replace
 * its answers by path. The cases cover topics that load slowly, a photo that can't be uploaded,
 * lost answers with and without a readable history, and the reload on a change of tab. Each one
 * signs in as `sv001`, sets a fault before the step that is to meet it, and then looks at the
 * screen, the route or the requests that the gateway recorded. The gallery and the appending of
 * files are mocked, as they would need a device.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { openGallery } from '@/core/utils/photos';
import { field } from '@/testing/field';
import { app, currentScreen, renderScreen } from '@/testing/renderScreen';

import { feedbackTopics } from '../../../../../gateway/data/feedback';
import PhanHoiM3 from './PhanHoiM3';
import ThemDonPhanHoi from './ThemDonPhanHoi';

jest.mock('@/core/utils/photos', () => ({ openGallery: jest.fn() }));
// Appends a small blob under the given field name, so an upload has a body although no picture
// exists on disk.
jest.mock('@/platform/formFile', () => ({
  appendFile: async (form: FormData, field: string) => form.append(field, new Blob(['picture']), 'den.png'),
}));

// Every opening of the gallery picks `den.png` at once: `onPicked` runs before the promise is
// returned.
beforeEach(() => {
  jest.mocked(openGallery).mockImplementation((onPicked) => {
    onPicked?.({ url: 'file:///den.png', mimetype: 'image/png', filename: 'den.png' });
    return Promise.resolve();
  });
});

const press = async (text: string) => fireEvent.press(await screen.findByText(text));
const type = async (label: string, text: string) =>
  fireEvent.changeText(await screen.findByLabelText(field(label)), text);
/**
 * Two presses, because the button only opens the confirmation and the sending starts with its
 * "Đồng ý".
 */
const send = async () => {
  await press('Gửi phản hồi');
  await press('Đồng ý');
};

it('can be written while its topics load, of which none can be chosen until then', async () => {
  // The answer is held until `release`, so the loading state lasts as long as the checks below
  // need it.
  await app.gateway.fault({ path: '/tavlo/linh-vuc-phan-hoi/many', isHeld: true, times: 1 });
  await renderScreen(ThemDonPhanHoi, { as: 'sv001' });
  await press('Đang tải');
  // Only the select waits for the topics; the screen as a whole must not show as loading.
  expect(screen.queryByTestId('loading')).toBeNull();
  const other = await screen.findByRole('radio', { name: 'Khác' });
  expect(other).toBeDisabled();
  await app.gateway.release();
  await waitFor(() => expect(other).toBeEnabled());
});

it('sends nothing without its photo, keeps what was typed, and leaves out the text of a topic given up', async () => {
  const [topic] = feedbackTopics;
  await renderScreen(ThemDonPhanHoi, { as: 'sv001' });
  await press('Chọn chủ đề');
  await press('Khác');
  await type('Nội dung chủ đề', 'Cơ sở vật chất');
  await type('Mô tả chi tiết', 'Đèn hành lang bị hỏng');
  fireEvent.press(screen.getByLabelText('Thêm ảnh'));
  // Opens the select again by the value it now shows and takes another topic. The text typed for
  // "Khác" is then left over in the form.
  await press('Khác');
  await press(topic!.tenLinhVuc!);

  // Only the first upload fails, so the second `send` below gets through with the same input.
  await app.gateway.fault({ path: '/tavlo/file', status: 500, times: 1 });
  await send();
  await screen.findByText('Đã có lỗi xảy ra');
  // The feedback carries the URL of its photo, so it must not go out when the upload has failed.
  expect(await app.gateway.requests('/tavlo/phan-hoi')).toEqual([]);
  expect(screen.getByLabelText(field('Mô tả chi tiết')).props.value).toBe('Đèn hành lang bị hỏng');

  await send();
  await waitFor(() => expect(currentScreen()[0]).toBe('PHANHOI'));
  // `toEqual` would fail on an extra `tieuDe`, which proves that the leftover text was dropped.
  // "Khác" is here the value of `loaiPhanHoi`, not the topic given up.
  expect((await app.gateway.requests('/tavlo/phan-hoi'))[0]?.body).toEqual({
    noiDungPhanHoi: 'Đèn hành lang bị hỏng',
    maDonVi: topic!.maDonVi,
    loaiPhanHoi: 'Khác',
    urlPhanAnh: expect.stringMatching(/den/),
  });
});

it('isn’t sent again when only the answer was lost, but stays when it didn’t arrive', async () => {
  const [topic] = feedbackTopics;
  await renderScreen(ThemDonPhanHoi, { as: 'sv001' });
  // The gateway's clock is behind the phone's.
  await app.gateway.passTime(-50);
  await press('Chọn chủ đề');
  await press(topic!.tenLinhVuc!);
  await type('Mô tả chi tiết', 'Máy chiếu bị hỏng');

  // They have sent the same some hours before.
  const createdAt = new Date(Date.now() - 20 * 3_600_000).toISOString();
  // The same text and unit as the new feedback, but 20 × 3,600,000 ms = 20 hours old. If content
  // alone were compared, this entry would pass for the new one and the feedback would be reported
  // as sent though it never arrived.
  const earlier = { noiDungPhanHoi: 'Máy chiếu bị hỏng', maDonVi: topic!.maDonVi, createdAt };
  // Replaces the history once, for the look that follows the broken connection.
  await app.gateway.fault({ path: '/tavlo/phan-hoi/me', body: { data: { result: [earlier] } }, times: 1 });
  await app.gateway.fault({ path: '/tavlo/phan-hoi', broken: 'connection', times: 1 });
  await send();
  await screen.findByText('Chưa nhận được trả lời. Hãy kiểm tra trước khi gửi lại.');
  // The button is busy until the first try is over; a press before that wouldn't count as a second
  // try.
  await waitFor(() => expect(screen.getByRole('button', { name: 'Gửi phản hồi' })).toBeEnabled());
  expect(screen.getByLabelText(field('Mô tả chi tiết')).props.value).toBe('Máy chiếu bị hỏng');

  // This time the feedback arrives and only the reply is lost. The history is the gateway's own
  // again and contains it, so the screen moves on as after a success.
  await app.gateway.fault({ path: '/tavlo/phan-hoi', broken: 'answer', times: 1 });
  await send();
  await waitFor(() => expect(currentScreen()[0]).toBe('PHANHOI'));
});

it('isn’t sent again when the history couldn’t tell at first whether it had arrived', async () => {
  await renderScreen(ThemDonPhanHoi, { as: 'sv001' });
  await press('Chọn chủ đề');
  await press(feedbackTopics[0]!.tenLinhVuc!);
  await type('Mô tả chi tiết', 'Cửa sổ bị vỡ');
  // `urlPhanAnh` is one of the compared fields, so with a photo the second try must also match by
  // its URL to be recognised.
  fireEvent.press(screen.getByLabelText('Thêm ảnh'));

  // The feedback arrives, but neither its reply nor the first look at the history gets through, so
  // the app can't know and has to say so.
  await app.gateway.fault({ path: '/tavlo/phan-hoi', broken: 'answer', times: 1 });
  await app.gateway.fault({ path: '/tavlo/phan-hoi/me', status: 503, times: 1 });
  await send();
  await screen.findByText('Chưa nhận được trả lời. Hãy kiểm tra trước khi gửi lại.');
  await waitFor(() => expect(screen.getByRole('button', { name: 'Gửi phản hồi' })).toBeEnabled());
  await send();
  await waitFor(() => expect(currentScreen()[0]).toBe('PHANHOI'));
  // Other requests to this path may be recorded as well, so only the POSTs are counted. One means
  // that the second `send` found the feedback in the history.
  expect((await app.gateway.requests('/tavlo/phan-hoi')).filter(({ method }) => method === 'POST')).toHaveLength(1);
});

it('asks anew with each change of tab: a question may have been answered', async () => {
  const result = [{ noiDungPhanHoi: 'Em làm mất thẻ', daTraLoiPhanHoi: false }];
  // Applies to the first load only. Neither text awaited after the changes of tab is in this
  // answer, so both must come from later loads.
  await app.gateway.fault({ path: '/tavlo/phan-hoi/me', body: { data: { result } }, times: 1 });
  await renderScreen(PhanHoiM3, { as: 'sv001' });
  await screen.findByText('Em làm mất thẻ');
  fireEvent.press(screen.getByRole('tab', { name: 'Đã trả lời' }));
  await screen.findAllByText('Nhà để xe đông vào giờ cao điểm.');
  fireEvent.press(screen.getByRole('tab', { name: 'Tất cả' }));
  expect(await screen.findAllByText('Mạng không dây ở giảng đường lớn rất yếu.')).not.toHaveLength(0);
});
