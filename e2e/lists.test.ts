/*
 * Drives scrolling lists with wheel, keyboard and script events and checks that they load further
 * pages, keep their place, and go back to the top once other content is chosen. The first test
 * works in the gallery; the others open a screen by its key, and most of them shape the gateway's
 * answers with `fault`. A fault has to be set before the request it is meant for. Much of the
 * waiting is a loop that scrolls or looks again until a row shows, so a list that gets stuck there
 * ends in the time limit of the test.
 */
import { articlesAt } from '../gateway/data/articles';
import { appTest } from './support/appTest';
import { comeBackAfter } from './support/clock';
import { openGallery } from './support/openGallery';

appTest('a list loads page after page by scrolling, and is searched as one types', async (app) => {
  const { page } = app;
  // The anchor and the closing space keep `news(1)` from matching number 10 or 12 as well.
  const news = (number: number) => new RegExp(`^Bản tin số ${number} `);
  await openGallery(app, 'lists', 'Đang diễn ra');
  await app.see(news(1));

  await page.mouse.move(180, 600);
  // Further rows only exist once their page has come, hence many small turns with a pause. The
  // limit of 200 turns, at least 20 seconds, hands a stuck list over to the `see` below, which
  // then reports it.
  for (let turn = 0; turn < 200 && !(await page.getByText(news(70)).isVisible()); turn++) {
    await page.mouse.wheel(0, 600);
    await page.waitForTimeout(100);
  }
  await app.see(news(70));

  // Covered before it has come to rest, it stands there again as it was left.
  await page.evaluate(() => {
    // The timeout lets the scroll event finish first, so that the other screen opens just after
    // the list has begun to move.
    const cover = () => setTimeout(() => window.tavlo?.open('GALLERY'));
    // Scroll events of an element don't bubble, so the document hears them only while capturing.
    // With `once`, later scrolling opens nothing more.
    document.addEventListener('scroll', cover, { capture: true, once: true });
  });
  await page.mouse.wheel(0, -100);
  // Without this wait Escape could come before the list is covered, and the last check would pass
  // though nothing had happened.
  await page.getByText(news(70)).waitFor({ state: 'hidden' });
  await page.waitForTimeout(200);
  await page.keyboard.press('Escape');
  await page.waitForTimeout(200);
  await app.see(news(70));

  await app.press('Tìm kiếm');
  // The keyboard types into whatever has the focus, so the field must have it first.
  await page.getByPlaceholder('Tên bản tin').and(page.locator(':focus')).waitFor();
  await page.keyboard.type('số 12', { delay: 20 });
  await page.getByText(news(1)).waitFor({ state: 'hidden' });
  await app.see(news(12));

  await app.press('Huỷ');
  await app.see(news(1));
  await app.press('Không có tin');
  await app.see('Không có dữ liệu');
  await app.press('Lỗi mạng');
  await app.see('Thử lại');
});

appTest('a list goes on for whoever is at its end before it has settled', async (app) => {
  const { page } = app;
  // As on a busy machine: the browser has no time to spare, and does what can't wait for that late.
  await page.addInitScript(() => {
    // Work without a timeout is dropped, and work with one comes 300 ms after its deadline: a
    // timeout of 500 runs after 800.
    window.requestIdleCallback = (work, { timeout } = {}) =>
      timeout ? window.setTimeout(work, timeout + 300, { didTimeout: true, timeRemaining: () => 0 }) : 0;
  });
  // An init script takes effect from the next load on, so the page that is already open has to
  // load again.
  await page.reload();
  await app.enter('sv001');
  await app.open('TINTUC');
  await app.see(/^\d+ tin tức$/);
  const articles = articlesAt('').map(({ tieuDe }) => tieuDe);
  // Goes to the end of each ten and then to the last row: with 23 articles `seen` is 10, 20 and
  // 30, which gives rows 10, 20 and 23. Each step waits for its row to exist, and so for the page
  // that brings it.
  for (let seen = 10; seen < articles.length + 10; seen += 10) {
    // oxlint-disable-next-line no-await-in-loop -- one page follows the other
    await page
      .getByText(articles[Math.min(seen, articles.length) - 1]!)
      .last()
      .evaluate((row) => row.scrollIntoView({ block: 'end' }));
  }
});

appTest(
  'rows that are out of reach until newer ones have come can be scrolled',
  async (app) => {
    const { page, press } = app;
    await app.open('THONGBAO');
    await page.getByLabel('Chưa đọc').first().waitFor();
    // Set after the first rows have come, so that these load as usual and only what is chosen next
    // is held back.
    await app.gateway.fault({ path: '/notification/notification/me/page', isHeld: true });
    await press('Tất cả thông báo');
    await press('Thông báo tháng này');
    // The page itself is out of reach as well, and takes no wheel, until the choice has gone.
    const rows = page.locator('[inert]', { has: page.getByLabel('Chưa đọc') }).last();
    await page.mouse.move(180, 500);
    // The position counts from the top of the window, so it falls below 0 once the rows have
    // moved. While there is no box it counts as 0 and the wheel goes on.
    while (((await rows.boundingBox())?.y ?? 0) >= 0) await page.mouse.wheel(0, 400);
  },
  { as: 'sv001' },
);

appTest(
  'a list that was left at its end starts at its top, and with few pages, once another tab is chosen',
  async (app) => {
    const { page } = app;
    // Whatever page is asked for, the answer is the same full ten, so no shorter page tells the
    // list that it has reached its end.
    const result = Array.from({ length: 10 }, (_, i) => ({ noiDungPhanHoi: `Câu hỏi ${i}` }));
    await app.gateway.fault({ path: '/tavlo/phan-hoi/me', body: { data: { result } } });
    await app.open('PHANHOI');
    await app.see('Câu hỏi 0');
    const pages = async () =>
      (await app.gateway.requests('/tavlo/phan-hoi/me')).map(({ query }) => new URLSearchParams(query).get('page'));
    await page.mouse.move(180, 600);
    while (!(await pages()).includes('4')) {
      await page.mouse.wheel(0, 600);
      await page.waitForTimeout(100);
    }

    // Drops what the first tab asked for; from here on the log belongs to the new choice.
    await app.gateway.forgetRequests();
    await app.press('Đã trả lời');
    // Nothing announces that no more requests will follow, so a fixed time has to pass. A list
    // still standing at its old place would go on to page 3 in it.
    await page.waitForTimeout(3000);
    expect(await pages()).not.toContain('3');
  },
  { as: 'sv001' },
);

appTest(
  'a list that the phone itself searches shows its first hits, however far down it was',
  async (app) => {
    const { page } = app;
    const questions = Array.from({ length: 60 }, (_, i) => ({ _id: String(i), cauHoi: `Câu hỏi số ${i + 1}.` }));
    await app.gateway.fault({ path: '/tavlo/cau-hoi-thuong-gap/many', body: { data: questions } });
    await app.open('CAUHOITHUONGGAP');
    // The full stop is part of the search, or numbers 10 to 19 would match too.
    const first = page.getByText('Câu hỏi số 1.');
    const isInView = async () => ((await first.boundingBox())?.y ?? -1) > 0;
    await first.waitFor();
    await page.mouse.move(180, 600);
    while (await isInView()) await page.mouse.wheel(0, 300);
    await app.press('Tìm kiếm');
    await page.locator('input:focus').waitFor();
    // All 60 questions contain this word, so the search takes none away: the first comes into view
    // only if the list goes back to its top.
    await page.keyboard.type('số');
    while (!(await isInView())) await page.waitForTimeout(50);
  },
  { as: 'sv001' },
);

appTest(
  'a list that stays open overnight is renewed, and keeps its place and what is unfolded in it',
  async ({ page, gateway, open, press, see }) => {
    // Ids and questions count up from `first`. The second offer begins at 8 instead of 10, so two
    // new rows stand before question 30, which moves from index 20 to 22.
    const offer = (first: number, cauTraLoi: string) => {
      const data = Array.from({ length: 60 }, (_, i) => ({
        _id: `${first + i}`,
        cauHoi: `Câu ${first + i}.`,
        cauTraLoi,
      }));
      return gateway.fault({ path: '/tavlo/cau-hoi-thuong-gap/many', body: { data }, times: 1 });
    };
    await offer(10, 'Đến phòng 101');
    await open('CAUHOITHUONGGAP');
    const question = page.getByText('Câu 30.');
    await page.mouse.move(180, 600);
    while (!(await question.isVisible())) await page.mouse.wheel(0, 300);
    await press(question);
    await see('Đến phòng 101');
    const placeNow = async () => (await question.boundingBox())!.y;
    const place = await placeNow();

    await offer(8, 'Đến phòng 202');
    await comeBackAfter(page, 12);
    // The new answer shows two things at once: the data is renewed, and the question is still
    // unfolded.
    await see('Đến phòng 202');
    // Had the list kept its scroll offset instead of its row, the two rows added above would have
    // pushed the question down by more than these few pixels.
    expect(Math.abs((await placeNow()) - place)).toBeLessThan(5);
  },
  { as: 'sv001' },
);
