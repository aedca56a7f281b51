/*
 * Follows news and class notices from the lists into the articles, and checks how an article's own
 * HTML is laid out and read out. The data modules of the gateway supply class, course and long
 * articles, so the tests look for what the gateway really serves. Some articles are reached by
 * pressing through the lists, others are handed to the article screen as `content`. In the first
 * test the order counts: the lecturer has to send the notice and sign out before the student
 * enters.
 */
import { articlesAt } from '../gateway/data/articles';
import { taughtBy } from '../gateway/data/classes';
import { known } from '../gateway/data/people';
import { appTest } from './support/appTest';

/**
 * The first class of this lecturer. If there were none, the next line would throw while the file
 * loads, before a test has run.
 */
const [held] = taughtBy(known('gv001'), 0);
const { course } = held!;

appTest('what a lecturer writes to a class reaches its students, and leads them to the class', async (app) => {
  await app.enter('gv001');
  await app.open('THONGBAOGV', { loaiLop: 'LOP_TIN_CHI', infoClass: { _id: held!.id } });
  await app.press('Tạo thông báo');
  await app.fill('Nhập tiêu đề', 'Nghỉ học ngày mai');
  await app.press('Gửi thông báo');
  await app.see('Thêm mới thành công');
  // Waits until the form has gone; the title looked for next must stand in the list, not in the
  // field it was typed into.
  await app.missing('Tệp đính kèm');
  await app.see('Nghỉ học ngày mai');
  await app.page.keyboard.press('Escape');
  await app.signOut();
  await app.see('Đăng nhập với VUXA Tavlo');

  await app.enter('sv001');
  await app.press('Thông báo');
  // The student finds the notice under the name of the course, a colon and the title that the
  // lecturer typed.
  await app.press(`${course.name}: Nghỉ học ngày mai`);
  await app.press('Xem chi tiết');
  await app.see('Tiến trình môn học');
  await app.page.goBack();
  await app.see('Người gửi: Trần Thị Hương');
});

appTest(
  'news don’t come in a second time when somebody returns to them',
  async (app) => {
    // Runs inside the page, so it can use nothing from the test around it. `getAnimations` lists
    // transitions too, and the filter leaves those out.
    const entering = () => document.getAnimations().filter((motion) => motion instanceof CSSAnimation).length;
    await app.press('Xem thêm: Tin tức');
    await app.see('Thư viện mở cửa đến 22 giờ trong mùa thi');
    // The first entrance has to be over, or its animations could be counted as those of the
    // return.
    await app.page.waitForFunction(() => !document.getAnimations().length);
    await app.press('Thư viện mở cửa đến 22 giờ trong mùa thi');
    await app.see('Người gửi: Trung tâm Thông tin - Thư viện');
    await app.page.keyboard.press('Escape');
    await app.see('Tất cả');
    // Counted as soon as the list is back, while an entrance would still be running.
    expect(await app.page.evaluate(entering)).toBe(0);
  },
  { as: 'sv001' },
);

appTest(
  'news of a topic open as articles, and hot news take their place',
  async (app) => {
    await app.press('Xem thêm: Tin tức');
    await app.press('Đời sống sinh viên');
    await app.press('Thư viện mở cửa đến 22 giờ trong mùa thi');
    await app.see('Người gửi: Trung tâm Thông tin - Thư viện');
    // Pressed inside the open article. One step back then leads to the list with its topics, not
    // to the library article, so the second article has taken the place of the first in the
    // history.
    await app.press('Mở đăng ký học phần học kỳ tới');
    await app.see('Khung giờ đăng ký');

    await app.page.goBack();
    await app.see('Việc làm');
  },
  { as: 'sv001' },
);

appTest(
  'an article holds its long list to the last row, and opens addresses that were only typed',
  async ({ page, open, see, press }) => {
    const articles = articlesAt('https://files.example');
    const titled = (title: string) => articles.find(({ tieuDe }) => tieuDe.startsWith(title));
    await open('CHITIETTINTUC', { content: titled('Danh sách 200 sinh viên') });
    await see('Lưu ý:');
    // Exact, because the title of the article contains 200 as well; only the number in the last
    // row is meant.
    await page.getByText('200', { exact: true }).scrollIntoViewIfNeeded();
    await page.keyboard.press('Escape');

    // The route is set on the context because the link opens a page of its own, which a route of
    // `page` wouldn't cover.
    await page.context().route('https://forms.example/**', (route) => route.fulfill({ body: 'Đăng ký' }));
    await open('CHITIETTINTUC', { content: titled('Mùa hè xanh') });
    // The wait begins before the press, or the popup could open while nobody listens for it.
    const [opened] = await Promise.all([
      page.waitForEvent('popup'),
      press(page.getByRole('link', { name: /^https:/ })),
    ]);
    expect(opened.url()).toMatch(/^https:\/\/forms\.example/);
  },
  { as: 'sv001' },
);

appTest(
  'a cell that reaches over rows stays within them, and screen readers know the table',
  async ({ page, open, see }) => {
    // Four lines in a cell over two rows whose other cells have one line each: it is this cell
    // that needs the height.
    const cells = '<td rowspan="2">Giải tích<br>A2-305<br>Trần Thị Hương<br>Buổi sáng</td><td>Tiết 1</td>';
    const head = '<tr><th>Thứ 2</th><th>Tiết</th></tr>';
    const noiDung = `<table border="1">${head}<tr>${cells}</tr><tr><td>Tiết 2</td></tr></table><p>Áp dụng từ tuần sau</p>`;
    await open('CHITIETTINTUC', { content: { _id: 'sheet', tieuDe: 'Thời khoá biểu', noiDung } });
    await see('Áp dụng từ tuần sau');
    const boxOf = async (text: string | RegExp) => (await page.getByText(text).last().boundingBox())!;
    const [cell, first, second, below] = await Promise.all(
      [/^Giải tích/, 'Tiết 1', 'Tiết 2', 'Áp dụng từ tuần sau'].map(boxOf),
    );
    // Its lower edge lies above the paragraph after the table, so the four lines don't hang out of
    // the two rows.
    expect(cell!.y + cell!.height).toBeLessThan(below!.y);
    // The first row is no higher for it.
    expect(second!.y - first!.y).toBeLessThan(cell!.height / 2);

    // These look for roles, as a screen reader does, and fail by running out of time if the table
    // has lost them.
    await page.getByRole('table').getByRole('columnheader', { name: 'Thứ 2' }).waitFor();
    await page.getByRole('row').getByRole('cell', { name: 'Tiết 1' }).waitFor();
  },
  { as: 'sv001' },
);

appTest(
  'a saved document that is gone keeps its place beside the others',
  async ({ page, open, press }) => {
    await open('DALUU');
    await press('Văn bản hướng dẫn');
    const gone = page.getByText('Nội dung này không còn nữa');
    await gone.waitFor();
    const { x, width } = (await gone.locator('..').boundingBox())!;
    // The box around the message ends before the right edge of the window, which leaves the next
    // document in sight beside it.
    expect(x + width).toBeLessThan(page.viewportSize()!.width);
  },
  { as: 'sv001' },
);
