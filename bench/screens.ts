/*
 * Times the way from a tap to finished content for the tabs and for some functions of the home
 * page, in a slowed browser. Each round starts a fresh app, signs in and takes the same walk,
 * handing each step to a callback that files its time under the step's description. The medians
 * over the rounds become the rows of the report.
 */
import type { Browser, Page } from 'playwright-core';

import { inApp, median, type Row, slowDown } from './measure';

const ROUNDS = 5;
const SEEN = 'at most 100 ms';
const NEW = 'at most 300 ms';

/** What is tapped, and the heading that tells that it is there. */
const tabs = { 'Học tập': 'Góc học tập', 'Tiện ích': 'Tiện ích', 'Cá nhân': 'Nguyễn Văn An' };
/**
 * Each name is both the label to tap and the heading to wait for.
 */
const functions = ['Lớp tín chỉ', 'Lớp hành chính', 'Dịch vụ một cửa', 'Công nợ', 'Kết quả học tập'];

type Measure = (what: string, tapped: string, heading: string, aim: string) => Promise<void>;

/** From a tap to the content, with a gateway that answers at once. */
export async function screens(browser: Browser): Promise<Row[]> {
  // Keyed by description, so a step's times from all rounds meet in one list. A Map keeps the
  // order of insertion, so the rows follow the walk.
  const times = new Map<string, { aim: string; values: number[] }>();
  for (let round = 0; round < ROUNDS; round++) {
    await inApp(browser, async (page, user) => {
      await user.signIn('sv001');
      // Waits for a grade such as "3.25/4", so that the home page has its data before anything is
      // timed.
      await page.getByText(/^\d\.\d+\/4$/).waitFor();
      await slowDown(page);
      await walk(page, async (what, tapped, heading, aim) => {
        const { values } = times.get(what) ?? times.set(what, { aim, values: [] }).get(what)!;
        values.push(await timeOf(page, tapped, heading));
      });
    });
  }
  return [...times].map(([what, { aim, values }]) => ({ what, value: `${median(values)} ms`, aim }));
}

/**
 * The order matters: the first pass over the tabs is what makes the second one "seen before".
 * Signing in has already shown the home page.
 */
async function walk(page: Page, measure: Measure) {
  for (const [tab, heading] of Object.entries(tabs)) await measure(`tab "${tab}", first time`, tab, heading, NEW);
  await measure('tab "Trang chủ", seen before', 'Trang chủ', 'Chức năng', SEEN);
  for (const [tab, heading] of Object.entries(tabs)) await measure(`tab "${tab}", seen before`, tab, heading, SEEN);
  // Not recorded: it only goes back to the home page, where the functions are tapped.
  await timeOf(page, 'Trang chủ', 'Chức năng');
  for (const name of functions) {
    await measure(`home function "${name}"`, name, name, NEW);
    await page.keyboard.press('Escape');
  }
}

/** Milliseconds from the tap to the frame that shows the heading and nothing that still loads. Taken inside the page. */
async function timeOf(page: Page, tapped: string, heading: string) {
  // Lets the screen before settle, so that its remaining work doesn't count.
  await page.waitForTimeout(400);
  return page.evaluate(
    ([label, title]) =>
      new Promise<number>((resolve, reject) => {
        // Ends the wait when the heading never comes. After a success it still fires, but a
        // settled promise ignores it.
        setTimeout(() => reject(new Error(`"${title}" does not show after a tap on "${label}"`)), 10_000);
        const shown = (selector: string) =>
          [...document.querySelectorAll<HTMLElement>(selector)].filter((element) =>
            element.checkVisibility({ visibilityProperty: true }),
          );
        const start = performance.now();
        const check = () => {
          const isThere = shown('h1, [role=heading]').some(({ textContent }) => textContent === title);
          // A heading alone isn't enough: while any progress bar is visible, the next frame checks
          // again.
          if (isThere && !shown('[role=progressbar]').length) resolve(Math.round(performance.now() - start));
          else requestAnimationFrame(check);
        };
        shown(`[aria-label="${label}"]`).at(-1)?.click();
        requestAnimationFrame(check);
      }),
    [tapped, heading] as const,
  );
}
