import type { Browser, Page } from 'playwright-core';

import { openGallery } from '../e2e/support/openGallery';
import { inApp, median, type Row, slowDown } from './measure';

const ROUNDS = 5;
const aims = { 30: 300, 60: 500 };

/** Shows forms that the server describes, with an answer in each field. */
export async function longForm(browser: Browser): Promise<Row[]> {
  const times = Object.entries(aims).map(([count, aim]) => ({ count, aim, values: [] as number[] }));
  for (let round = 0; round < ROUNDS; round++) {
    for (const { count, values } of times) {
      // A person opens a form once, so nothing has run before.
      await inApp(browser, async (page, user) => {
        await openGallery(user, 'longForm', `${count} ô`);
        await slowDown(page);
        await page.waitForTimeout(1000);
        values.push(await timeToShow(page, count));
      });
    }
  }
  return times.map(({ count, aim, values }) => ({
    what: `form of ${count} fields: until it shows`,
    value: `${median(values)} ms`,
    aim: `at most ${aim} ms`,
  }));
}

/** From the press to the frame with the last field. */
const timeToShow = (page: Page, count: string) =>
  page.evaluate(async (count) => {
    const last = `Ô số ${count}`;
    const before = document.body.textContent.split(last).length;
    const buttons = [...document.querySelectorAll<HTMLElement>('[role=button]')];
    const start = performance.now();
    buttons.findLast(({ textContent }) => textContent === `${count} ô`)?.click();
    while (document.body.textContent.split(last).length === before) await new Promise(requestAnimationFrame);
    return Math.round(performance.now() - start);
  }, count);
