import { startGateway } from '../../gateway/client';
import { launchBrowser, phone } from './browser';
import { testClock } from './clock';
import { userOf } from './user';

const BUILD = 'dist/web';
const CLOSING = 5000;

export type AppOptions = { size?: typeof phone };
export type App = Awaited<ReturnType<typeof startApp>>;

/** Opens the exported app in a browser of its own, against a gateway of its own. */
export async function startApp({ size = phone }: AppOptions = {}) {
  const [gateway, browser] = await Promise.all([startGateway({ app: BUILD }), launchBrowser()]);

  const context = await browser.newContext({ viewport: size, locale: 'vi-VN', timezoneId: 'Asia/Ho_Chi_Minh' });
  context.setDefaultTimeout(15_000);
  await context.addInitScript(testClock);
  const page = await context.newPage();
  await page.goto(gateway.address);

  return {
    page,
    gateway,
    ...userOf(page),
    close: async () => {
      // A browser that doesn't answer any more mustn't hold up the tests: it ends with them.
      await Promise.race([browser.close(), new Promise((resolve) => setTimeout(resolve, CLOSING).unref())]);
      gateway.close();
    },
  };
}
