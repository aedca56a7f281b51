/*
 * Opens the article screen from a notification and checks what it shows for each answer of the
 * gateway. A found article shows its own title. One that no longer exists gives way to the
 * notification's text, and a broken request adds a way to try again.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { app, renderScreen } from '@/testing/renderScreen';

import ChiTietTinTuc from './ChiTietTinTuc';

const article = { _id: 'news-1', tieuDe: 'Ngày hội việc làm' };
const notice = { _id: 'n1', title: 'Tin mới', description: 'Ba mươi doanh nghiệp đến trường.' };

// The article may come among others, where its _id picks it out, or as a single object. An empty
// list and a 404 both count as gone, while a 503 offers the retry button.
it.each([
  ['in a list', { body: { data: [{ _id: 'news-2' }, article] } }, article.tieuDe],
  ['by itself', { body: { data: article } }, article.tieuDe],
  ['no more', { body: { data: [] } }, notice.description],
  ['no more, as the gateway says', { status: 404 }, notice.description],
  ['not now', { status: 503 }, 'Thử lại'],
])('shows an announced article that comes %s', async (_, answer, text) => {
  await app.gateway.fault({ path: '/sotay/tintuc', ...answer });
  const params = { isFromNoticeScreen: true as const, idTinTuc: article._id, notice };
  await renderScreen(ChiTietTinTuc, { as: 'sv001', params });
  expect(await screen.findByText(text)).toBeTruthy();
});

it('keeps to the notification while its article is broken, until a further try brings it', async () => {
  const path = '/sotay/tintuc';
  await app.gateway.fault({ path, status: 500, times: 1 });
  // Takes over once the single 500 is used up, and holds the second answer back until release.
  await app.gateway.fault({ path, body: { data: article }, isHeld: true });
  const params = { isFromNoticeScreen: true as const, idTinTuc: article._id, notice };
  await renderScreen(ChiTietTinTuc, { as: 'sv001', params });
  await screen.findByText('Chưa tải được: Bài viết');
  fireEvent.press(screen.getByText('Thử lại'));
  await waitFor(async () => expect(await app.gateway.requests(path)).toHaveLength(2));
  // The second request is under way but unanswered, and the notification's text must stay readable
  // meanwhile.
  expect(screen.getByText(notice.description)).toBeOnTheScreen();
  await app.gateway.release();
  expect(await screen.findByText(article.tieuDe)).toBeOnTheScreen();
});
