import type { Browser, Page } from 'playwright-core';

import { phone } from '../e2e/support/browser';
import { openGallery } from '../e2e/support/openGallery';
import { userOf } from '../e2e/support/user';
import { startGateway } from '../gateway/client';
import { type Row, slowDown } from './measure';

/** Points that each frame moves: two windows a second, faster than anyone reads. */
const STEP = 30;
const LONG_FRAME = 50;
/** Frames until the code has been compiled and a window of cards stands on either side. */
const WARM_UP = 360;

/** Scrolls a list of a thousand news items from top to end. */
export async function newsList(browser: Browser): Promise<Row[]> {
  const gateway = await startGateway({ app: 'dist/web' });
  const context = await browser.newContext({ viewport: phone });
  const page = await context.newPage();
  await page.goto(gateway.address);
  await openGallery(userOf(page), 'longList', 'Tin tức');
  await page.getByText('Bản tin số 10:').waitFor();
  await page.waitForTimeout(1000);

  await slowDown(page);
  const firstFrames = await scroll(page, WARM_UP);
  const before = await usedMemory(page);
  const frames = [...firstFrames, ...(await scroll(page))];
  await page.getByText('Bản tin số 1000:').waitFor();
  const after = await usedMemory(page);
  await context.close();
  gateway.close();

  const long = frames.filter((time) => Math.round(time) > LONG_FRAME);
  const megabytes = (bytes: number) => `${(bytes / 1e6).toFixed(1)} MB`;
  return [
    { what: `1,000 news: frames over ${LONG_FRAME} ms, of ${frames.length}`, value: String(long.length), aim: '0' },
    { what: '1,000 news: longest frame', value: `${Math.round(Math.max(...frames))} ms`, aim: `${LONG_FRAME} ms` },
    { what: '1,000 news: memory near the top', value: megabytes(before) },
    { what: '1,000 news: memory at the end', value: megabytes(after), aim: 'the same' },
  ];
}

/** Scrolls so many frames, or to the end. Gives the time that each took. */
const scroll = (page: Page, most = Infinity) =>
  page.evaluate(
    async ([step, most]) => {
      const list = [...document.querySelectorAll('*')].findLast(
        (element) => element.scrollHeight > element.clientHeight && getComputedStyle(element).overflowY === 'auto',
      )!;
      const frames: number[] = [];
      let before = performance.now();
      let place = -1;
      // Asking for the place costs a layout, so it is done about once a second.
      while (frames.length < most && (frames.length % 60 || place !== (place = list.scrollTop))) {
        const now = await new Promise<number>(requestAnimationFrame);
        frames.push(now - before);
        before = now;
        list.scrollBy(0, step);
      }
      return frames;
    },
    [STEP, most] as const,
  );

async function usedMemory(page: Page) {
  const session = await page.context().newCDPSession(page);
  await session.send('HeapProfiler.collectGarbage');
  const { usedSize } = await session.send('Runtime.getHeapUsage');
  return usedSize;
}
