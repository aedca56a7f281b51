/*
 * Times how long a gallery page with a long table takes to open, and how long one letter typed
 * into its search takes to be drawn, in a slowed browser. The rounds share one page: each opens
 * the tables anew, then types into the newest search field. The medians become the rows of the
 * report.
 */
import type { Browser, Page } from 'playwright-core';

import { openGallery } from '../e2e/support/openGallery';
import { inApp, median, type Row, slowDown } from './measure';

const ROUNDS = 5;

/** Shows a table of 500 rows and searches it letter by letter. */
export const longTable = (browser: Browser) =>
  inApp(browser, async (page, user): Promise<Row[]> => {
    // The code is there from the second time on.
    await openGallery(user, 'tables', 'B22DCCN002');
    await slowDown(page);

    const shown: number[] = [];
    const typed: number[] = [];
    for (let round = 0; round < ROUNDS; round++) {
      await page.waitForTimeout(1000);
      shown.push(await timeToOpen(page));
      await page.waitForTimeout(1000);
      // The newest table's field comes last. It needs the focus, because timeOfLetter types into
      // whatever has it.
      await page.getByLabel('Tìm sinh viên').last().focus();
      typed.push(await timeOfLetter(page));
    }
    return [
      { what: '500 rows: until they show', value: `${median(shown)} ms`, aim: '300 ms' },
      { what: '500 rows: a letter of a search', value: `${median(typed)} ms`, aim: '100 ms' },
    ];
  });

const timeToOpen = (page: Page) =>
  page.evaluate(async () => {
    // Pieces after a split, so one more than the occurrences. Earlier tables may still be in the
    // page, so timeToOpen waits for the number to change, not for the text to exist.
    const tables = () => document.body.textContent.split('B22DCCN002').length;
    const before = tables();
    const start = performance.now();
    window.tavlo?.open('GALLERY', { page: 'tables' });
    while (tables() === before) await new Promise(requestAnimationFrame);
    return Math.round(performance.now() - start);
  });

/** Until the browser has drawn what the letter leaves. */
const timeOfLetter = (page: Page) =>
  page.evaluate(async () => {
    const start = performance.now();
    document.execCommand('insertText', false, 'b');
    // A frame callback runs before the browser paints; the timeout set inside it fires after that
    // frame's work.
    await new Promise((resolve) => {
      requestAnimationFrame(() => setTimeout(resolve));
    });
    return Math.round(performance.now() - start);
  });
