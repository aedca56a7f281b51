/*
 * Measures how soon a mark for a student shows as being sent, in the largest class that the
 * lecturer gv001 teaches. The screen is opened and left to settle before the page is slowed down,
 * so that the opening is no part of the figures. The presses then follow one another on the same
 * page, each on the next student without a mark, and the median and the slowest become rows.
 */
import type { Browser, Page } from 'playwright-core';

import { taughtBy } from '../gateway/data/classes';
import { known } from '../gateway/data/people';
import { session } from '../gateway/data/records';
import { lessonsOf } from '../gateway/data/timetable';
import { inApp, median, type Row, slowDown } from './measure';

const PRESSES = 20;
const AIM = 'at most 100 ms';

/** Marks students one after the other, while the list is read anew after each. */
export const teaching = (browser: Browser) =>
  inApp(browser, async (page, user, gateway): Promise<Row[]> => {
    await user.enter('gv001');

    // toSorted leaves the list from the data as it is, which a plain sort would reorder for
    // others.
    const largest = taughtBy(known('gv001'), 0).toSorted((a, b) => b.students.length - a.students.length)[0]!;
    const lesson = lessonsOf(largest).find(({ day }) => day >= 0)!;
    await user.open('BUOIHOCGIANGVIEN', { infoCard: session(lesson, gateway.address), title: '' });
    await page.getByRole('radio').first().waitFor();
    await page.waitForTimeout(1000);
    await slowDown(page);

    const times: number[] = [];
    // Each press uses up one student, so the class needs at least 20 without a mark. With fewer,
    // no group is found and the evaluation fails.
    for (let i = 0; i < PRESSES; i++) times.push(await timeOfMark(page));

    const what = `class of ${largest.students.length}: a state shows that it is being sent`;
    return [
      { what, value: `${median(times)} ms`, aim: AIM },
      { what: `${what}, slowest of ${PRESSES}`, value: `${Math.max(...times)} ms`, aim: AIM },
    ];
  });

/** Milliseconds from a press for the next student to the frame that shows it as busy. */
const timeOfMark = (page: Page) =>
  page.evaluate(
    () =>
      new Promise<number>((resolve) => {
        // Busy counts as marked: a student whose mark is still on its way isn't taken twice.
        const isUnmarked = (group: Element) => !group.querySelector('[aria-checked=true], [aria-busy=true]');
        const next = [...document.querySelectorAll('[role=radiogroup]')].find(isUnmarked)!;
        const button = next.querySelector<HTMLElement>('[role=radio]')!;
        button.scrollIntoView({ block: 'center' });
        // As quick as somebody who knows the class.
        setTimeout(() => {
          // The clock starts after the scroll and the pause, so those 300 ms aren't counted. The
          // state is looked at once per frame, which makes a frame the finest step of the result.
          const start = performance.now();
          const check = () => {
            if (button.ariaBusy === 'true') resolve(Math.round(performance.now() - start));
            else requestAnimationFrame(check);
          };
          button.click();
          requestAnimationFrame(check);
        }, 300);
      }),
  );
