import { startApp } from './support/startApp';

let app: Awaited<ReturnType<typeof startApp>>;
beforeEach(async () => void (app = await startApp()));
afterEach(() => app.close());

const tapNotification = () =>
  app.page.evaluate(() =>
    window.dispatchEvent(new CustomEvent('notification-opened', { detail: { notifType: 'LICH_TUAN' } })),
  );

test('a tapped notification opens its screen, also when it starts the app, and back leads to the tabs', async () => {
  const TITLE = 'Lịch tuần Học viện';
  await app.signIn('sv001');
  await app.see('Nguyễn Văn An');

  await tapNotification();
  await app.see(TITLE);
  await app.page.keyboard.press('Escape');
  await app.see('Nguyễn Văn An');

  await app.page.reload();
  await app.see('VUXA Tavlo');
  await tapNotification();
  await app.see(TITLE);
  await app.page.keyboard.press('Escape');
  await app.see('Nguyễn Văn An');
});
