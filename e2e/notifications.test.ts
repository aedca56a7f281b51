/*
 * Sends the app the window event of a tapped notification, once while it is running and once while
 * it starts, and checks that Escape leads back to the home screen both times.
 */
import { appTest } from './support/appTest';
import type { App } from './support/startApp';

const tapNotification = ({ page }: App) =>
  page.evaluate(() =>
    window.dispatchEvent(new CustomEvent('notification-opened', { detail: { notifType: 'LICH_TUAN' } })),
  );

appTest(
  'a tapped notification opens its screen, also when it starts the app, and back leads to the tabs',
  async (app) => {
    const TITLE = 'Lịch tuần Học viện';
    await app.signIn('sv001');
    await app.see('Nguyễn Văn An');

    await tapNotification(app);
    await app.see(TITLE);
    await app.page.keyboard.press('Escape');
    await app.see('Nguyễn Văn An');

    // `commit` returns once the response has begun to arrive, so the tap below reaches an app that
    // is still starting.
    await app.page.reload({ waitUntil: 'commit' });
    // The app's name goes by itself.
    await app.see(/^(VUXA Tavlo|Trang chủ)$/);
    await tapNotification(app);
    await app.see(TITLE);
    await app.page.keyboard.press('Escape');
    await app.see('Nguyễn Văn An');
  },
);
