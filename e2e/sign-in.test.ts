import { startApp } from './support/startApp';

let app: Awaited<ReturnType<typeof startApp>>;
beforeEach(async () => void (app = await startApp()));
afterEach(() => app.close());

const HOME = 'Trang chủ';

test.each([
  { who: 'a student', username: 'sv001', greeting: 'Xin chào, Nguyễn Văn An!' },
  { who: 'a lecturer', username: 'gv001', greeting: 'Xin chào, Trần Thị Hương!' },
  { who: 'a parent', username: 'ph001', child: 'Nguyễn Văn An', greeting: 'Xin chào, Nguyễn Văn An!' },
])('$who stays signed in over a reload, and signed out too', async ({ username, child, greeting }) => {
  await app.signIn(username);
  if (child) await app.press(child);
  await app.see(HOME);

  await app.page.reload();
  await app.see(greeting);
  await app.see(HOME);

  await app.press('Cá nhân');
  await app.press('Đăng xuất');
  await app.press('Đồng ý');
  await app.see('Đăng nhập với VUXA Tavlo');

  await app.page.reload();
  await app.see('Đăng nhập với VUXA Tavlo');
  // The provider asks again: its session has ended too.
  await app.signIn(username);
});
