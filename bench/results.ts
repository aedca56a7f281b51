/*
 * Times how long the agenda of a large course registration takes to show, then how smoothly it
 * scrolls, in a slowed browser. The made-up classes are handed straight to the screen as it opens,
 * so its sessions need no answer from the gateway. One page serves all rounds, each going back
 * before it opens the agenda again.
 */
import type { Browser, Page } from 'playwright-core';

import { addDays } from '../src/app/core/utils/days';
import type { ClassRegistration } from '../src/app/network/records/courseRegistration';
import { inApp, median, type Row, scroll, slowDown, smoothness } from './measure';

const ROUNDS = 5;
/**
 * Tied to two other places: the class's index is the single digit of the hour in `T0${i}`, and
 * timeToOpen waits for the name of class 6.
 */
const CLASSES = 6;
const DAYS = 100;

/** Classes that all meet on each day of a semester: 600 sessions. */
const classes = Array.from({ length: CLASSES }, (_, i): ClassRegistration => ({
  lopHocPhanId: String(i),
  lopHocPhan: {
    _id: String(i),
    hocPhan: { ten: `Học phần số ${i + 1}`, ma: `HP${i + 1}` },
    thoiKhoaBieuList: Array.from({ length: DAYS }, (_, day) => {
      const date = addDays('2026-09-07', day);
      return {
        _id: `${i} ${day}`,
        thoiGianBatDau: `${date}T0${i}:00:00.000Z`,
        thoiGianKetThuc: `${date}T0${i}:50:00.000Z`,
      };
    }),
  },
}));

/** Opens the agenda of a semester's classes and scrolls through it. */
export const results = (browser: Browser) =>
  inApp(browser, async (page, user): Promise<Row[]> => {
    await user.enter('sv001');
    // The code is there from the second time on.
    await timeToOpen(page);
    await slowDown(page);

    const times: number[] = [];
    for (let round = 0; round < ROUNDS; round++) {
      // The agenda must be gone before the next opening: timeToOpen only looks whether the text is
      // there, and would stop at once if it still were.
      await page.goBack();
      await page.waitForTimeout(1000);
      times.push(await timeToOpen(page));
    }
    await page.waitForTimeout(1000);
    const frames = await scroll(page);
    return [
      { what: '600 registered sessions: until they show', value: `${median(times)} ms`, aim: 'at most 300 ms' },
      ...smoothness('600 registered sessions', frames),
    ];
  });

const timeToOpen = (page: Page) =>
  page.evaluate(async (listMonHoc) => {
    const start = performance.now();
    window.tavlo?.open('LICHHOCTINCHI', { listMonHoc });
    while (!document.body.textContent.includes('Học phần số 6')) await new Promise(requestAnimationFrame);
    return Math.round(performance.now() - start);
  }, classes);
