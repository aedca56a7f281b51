import type { Browser, Page } from 'playwright-core';

import { phone } from '../e2e/support/browser';
import { type User, userOf } from '../e2e/support/user';
import { type StartedGateway, startGateway } from '../gateway/client';

/** What a part of the measurements found. */
export type Row = { what: string; value: string; aim?: string };

/** Opens the app as if for the first time, against a gateway of its own, and closes both after the measuring. */
export async function inApp<Found>(
  browser: Browser,
  measure: (page: Page, user: User, gateway: StartedGateway) => Promise<Found>,
): Promise<Found> {
  const gateway = await startGateway({ app: 'dist/web' });
  const context = await browser.newContext({ viewport: phone });
  const page = await context.newPage();
  // tsx marks functions by it, also those that run in the page.
  await page.addInitScript('globalThis.__name = (marked) => marked');
  await page.goto(gateway.address);
  const found = await measure(page, userOf(page), gateway);
  await context.close();
  gateway.close();
  return found;
}

/** Phones are slower than this machine: the browser gets a quarter of its speed. */
export async function slowDown(page: Page) {
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: 4 });
}

export const median = (values: number[]) => values.sort((a, b) => a - b)[Math.floor(values.length / 2)] ?? Number.NaN;

/** Points that each frame moves: two windows a second, faster than anyone reads. */
const STEP = 30;
const LONG_FRAME = 50;

/** Scrolls the list in front so many frames, or to its end. Gives the time that each took. */
export const scroll = (page: Page, most = Infinity) =>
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

export const smoothness = (what: string, frames: number[]): Row[] => [
  {
    what: `${what}: frames over ${LONG_FRAME} ms, of ${frames.length}`,
    value: String(frames.filter((time) => Math.round(time) > LONG_FRAME).length),
    aim: '0',
  },
  { what: `${what}: longest frame`, value: `${Math.round(Math.max(...frames))} ms`, aim: `${LONG_FRAME} ms` },
];
