import { existsSync, mkdirSync } from 'node:fs';
import { startGateway } from '../../gateway/client';
import type { DataSet } from '../../gateway/collections';
import { launchBrowser, phone } from './browser';
import { userOf } from './user';

const BUILD = 'dist/web';

/** Opens the exported app in a browser of its own, against a gateway of its own. */
export async function startApp({ dataSet, size = phone }: { dataSet?: DataSet; size?: typeof phone } = {}) {
  if (!existsSync(`${BUILD}/index.html`)) throw new Error('There is no web build yet: npm run build:web');
  const [gateway, browser] = await Promise.all([startGateway({ app: BUILD }), launchBrowser()]);
  if (dataSet) await gateway.reset(dataSet);

  const context = await browser.newContext({ viewport: size, locale: 'vi-VN', timezoneId: 'Asia/Ho_Chi_Minh' });
  context.setDefaultTimeout(15_000);
  const page = await context.newPage();
  await page.goto(gateway.address);

  onTestFailure = async (test) => {
    mkdirSync('dist/failures', { recursive: true });
    await page.screenshot({ path: `dist/failures/${test.replace(/[^\p{L}\d]+/gu, '-')}.png` });
  };

  return {
    page,
    gateway,
    ...userOf(page),
    close: async () => {
      await browser.close();
      gateway.close();
    },
  };
}

declare global {
  /** Called by the test environment while the failed test's page is still open. */
  var onTestFailure: ((test: string) => Promise<void>) | undefined;
}
