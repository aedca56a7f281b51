import type { Browser, Page } from 'playwright-core';

import { openGallery } from '../e2e/support/openGallery';
import { inApp, type Row, scroll, slowDown, smoothness } from './measure';

/** Frames to about the middle: by then the browser has compiled what it runs, which takes room too. */
const WARM_UP = 2000;

/** Scrolls a list of a thousand news items from top to end. */
export const newsList = (browser: Browser) =>
  inApp(browser, async (page, user): Promise<Row[]> => {
    await openGallery(user, 'longList', 'Tin tức');
    await page.getByText('Bản tin số 10:').waitFor();
    await page.waitForTimeout(1000);

    await slowDown(page);
    const firstFrames = await scroll(page, WARM_UP);
    const before = await usedMemory(page);
    const frames = [...firstFrames, ...(await scroll(page))];
    await page.getByText('Bản tin số 1000:').waitFor();
    const after = await usedMemory(page);

    const megabytes = (bytes: number) => `${(bytes / 1e6).toFixed(1)} MB`;
    return [
      ...smoothness('1,000 news', frames),
      { what: '1,000 news: memory half-way', value: megabytes(before) },
      { what: '1,000 news: memory at the end', value: megabytes(after), aim: 'the same' },
    ];
  });

async function usedMemory(page: Page) {
  const session = await page.context().newCDPSession(page);
  await session.send('HeapProfiler.collectGarbage');
  const { usedSize } = await session.send('Runtime.getHeapUsage');
  return usedSize;
}
