/*
 * Covers the home screen for students, lecturers, parents and people with two portals, from
 * signing in to what each of them finds there. Expected averages and courses are worked out from
 * the gateway's data instead of being written down, so they follow that data. The gateway also
 * plays the faulty or slow server: tests make it fail, hold back an answer or tell which requests
 * it got. Faults are set before the sign-in or reload that is to meet them.
 */
import { studiedBy } from '../gateway/data/classes';
import { standingOf } from '../gateway/data/grades';
import { known } from '../gateway/data/people';
import { inDays } from '../gateway/dates';
import { type App } from './support/startApp';
import { appTest } from './support/appTest';
import { stopClock } from './support/clock';
import { userOf } from './support/user';

const averageOf = (username: string) => `${standingOf(known(username)).average}/4`;
/** What can come next in a student's calendar: a lesson or, before a free day, something that many go to. */
const nextOf = (username: string) => {
  // Any of the student's courses will do, since which one comes next depends on the day of the
  // run.
  const courses = studiedBy(known(username), 0).map(({ course }) => course.name);
  return new RegExp([...courses, 'Sinh hoạt lớp', 'Ngày hội việc làm'].join('|'));
};

const LAST_FUNCTION = 'Câu hỏi thường gặp';

appTest('a student sees average, lessons and news at home, and the tabs keep what was done in them', async (app) => {
  await app.signIn('sv001');
  await app.see('Nguyễn Văn An');
  // Closed first: what the page still asks for isn't meant.
  await app.page.goto('about:blank');
  // From here on the log holds a single visit, so the check at the end of this test sees no
  // requests from the sign-in.
  await app.gateway.forgetRequests();

  await app.page.goto(app.gateway.address);
  await stopClock(app.page);
  await app.see(averageOf('sv001'));
  await app.see(nextOf('sv001'));
  await app.see('Mở đăng ký học phần học kỳ tới');

  await app.press('Xem thêm: Chức năng');
  await app.see(LAST_FUNCTION);
  await app.press('Học tập');
  await app.see('Tiến trình học tập');
  await app.missing('Mở đăng ký học phần học kỳ tới');

  // Back in the browser leads from the tab to home. Escape at home has nowhere left to go, and
  // asks whether to leave.
  await app.page.goBack();
  await app.see(averageOf('sv001'));
  await app.page.keyboard.press('Escape');
  await app.see('Bạn có muốn thoát ứng dụng?');
  // The visit went to the functions, to another tab and back, and still nothing may have been
  // fetched twice.
  expect(await repeatedRequests(app)).toEqual([]);
});

appTest('the functions stay where they are when the first schedule comes', async (app) => {
  // Names of one line, as most courses have, and before all else that the day holds.
  const lessons = ['Giải tích 1', 'Giải tích 2'].map((ten) => ({
    _id: ten,
    thoiGianBatDau: inDays(0),
    thoiGianKetThuc: inDays(0, 23),
    phongHoc: 'A2-305',
    lopHocPhan: { hocPhan: { ten } },
  }));
  // The answer is held until release(), which gives time to measure the page without lessons.
  await app.gateway.fault({ path: '/qldt/thoi-khoa-bieu/*', isHeld: true, body: { data: lessons } });
  await app.signIn('sv001');
  await app.see(averageOf('sv001'));
  const functions = app.page.getByText('Chức năng', { exact: true });
  const before = await functions.boundingBox();
  await app.gateway.release();
  await app.see('Giải tích 2');
  // Whatever unfolds has come to rest.
  await app.page.waitForTimeout(600);
  // Both position and size are compared, so a shift by a single pixel fails.
  expect(await functions.boundingBox()).toEqual(before);
});

appTest('a lecturer has a position, a job tab and the weekly duties', async (app) => {
  await app.signIn('gv001');
  await app.see('Chức vụ: Trưởng bộ môn');
  // The line with a student's number must not appear with a lecturer's name in it.
  await app.missing('MSV: GV001');
  await app.press('Công việc');
  await app.see('Kết quả khoa học và công nghệ');
});

appTest('who has two portals chooses one, and each has functions of its own', async (app) => {
  await app.signIn('cb001');
  await app.press('Cổng cán bộ');
  await app.see('Lê Minh Quân');
  await app.see('Tổ chức nhân sự');
});

appTest('a parent sees the data of the chosen child, and of the other one after a change', async (app) => {
  await app.signIn('ph001');
  await app.see('Chào mừng phụ huynh Nguyễn Văn Hùng đến với');
  await app.press('Nguyễn Văn An');
  await app.see(averageOf('sv001'));

  // Whoever leaves the choice without choosing comes back to it.
  await app.press('Cá nhân');
  await app.press('Đổi tư cách');
  await app.see('Nguyễn Thị Bình');
  await app.page.reload();
  await app.press('Nguyễn Thị Bình');
  await app.see(averageOf('sv002'));
  await app.see('MSV: SV002');
  await app.see(nextOf('sv002'));

  // Nothing of the child goes out with the calls of the next person.
  await app.signOut();
  await app.see('Đăng nhập với VUXA Tavlo');
  await app.enter('gv001');
  await app.see('Chức vụ: Trưởng bộ môn');
  // The parent's calls are in this log too, so the last one is taken, which belongs to the
  // lecturer.
  const calls = await app.gateway.requests('/tavlo/user/me');
  expect(calls.at(-1)?.headers['x-child-sso-id']).toBeUndefined();
});

appTest('a parent’s tabs all act for the child that was chosen last', async (app) => {
  await app.signIn('ph001');
  await app.press('Nguyễn Văn An');
  await app.see('MSV: SV001');
  // A page of the same context shares its storage, as a second tab does. The last line looks at
  // the first tab, which must follow the change without a reload.
  const other = await app.page.context().newPage();
  await other.goto(app.gateway.address);
  const parent = userOf(other);
  await parent.press('Cá nhân');
  await parent.press('Đổi tư cách');
  await parent.press('Nguyễn Thị Bình');
  await app.see('MSV: SV002');
});

appTest('a parent can ask again for the children, and leave when there are none', async (app) => {
  const CHILDREN = '/qldt/phu-huynh-sinh-vien/my/all';
  // The first fault answers once and is then used up, so the retry meets the second one: a good
  // answer without children.
  await app.gateway.fault({ path: CHILDREN, status: 500, times: 1 });
  await app.gateway.fault({ path: CHILDREN, body: { data: [] } });
  await app.signIn('ph001');
  await app.press('Thử lại');
  await app.see('Không có dữ liệu');
  await app.press('Đăng xuất');
  await app.see('Đăng nhập với VUXA Tavlo');
});

appTest('home stands when every call fails, and fills when it is pulled down later', async (app) => {
  await app.signIn('sv001');
  await app.see(averageOf('sv001'));
  for (const part of ['tavlo', 'qldt', 'khao-thi', 'notification']) {
    await app.gateway.fault({ path: `/${part}/*`, status: 500 });
  }
  // The reload makes home start with the faults in place. The average becomes dashes, while the
  // name and the functions have to stay.
  await app.page.reload();
  await app.see('--/4');
  await app.see('Nguyễn Văn An');
  await app.see('Thử lại');
  await app.see('Lớp tín chỉ');

  // Nothing is reloaded after this: the pull itself has to fetch the data again.
  await app.gateway.clearFaults();
  const average = app.page.getByText(averageOf('sv001')).first();
  const { mouse } = app.page;
  // The wheel acts on what lies under the pointer, so that has to be over the page's content.
  // Negative steps pull towards the top, and isVisible answers at once, which keeps the loop
  // turning until the average shows.
  await mouse.move(180, 400);
  // On a busy machine, turns that wait for one another would be pauses.
  while (!(await average.isVisible())) await Promise.all([mouse.wheel(0, -300), mouse.wheel(0, -300)]);
  await app.see('Mở đăng ký học phần học kỳ tới');
});

/** What has been asked for more than once; pictures are the browser's own matter. */
async function repeatedRequests(app: App) {
  // The query is part of the key, so two pages of one list are no repetition.
  const paths = (await app.gateway.requests())
    .filter(({ method, path }) => method === 'GET' && !/^\/(pictures|assets|_expo)\//.test(path))
    .map(({ path, query }) => `${path}?${query}`);
  // Keeps each occurrence after the first: of a, b, a the second a is left. Something asked for
  // three times is listed twice.
  return paths.filter((path, index) => paths.indexOf(path) !== index);
}
