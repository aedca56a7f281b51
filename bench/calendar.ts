import type { Browser, Page } from 'playwright-core';

import { addDays, firstOfMonth, today } from '../src/app/core/utils/days';
import { inApp, median, type Row, scroll, slowDown, smoothness } from './measure';

const ROUNDS = 5;
const A_DAY = 5;
/** From the month before this one to the end of the next. */
const DAYS = 92;

const lessons = Array.from({ length: DAYS * A_DAY }, (_, i) => {
  const day = addDays(firstOfMonth(today(), -1), Math.floor(i / A_DAY));
  const hour = 1 + 2 * (i % A_DAY);
  return {
    _id: String(i),
    thoiGianBatDau: `${day}T0${hour}:00:00.000Z`,
    thoiGianKetThuc: `${day}T0${hour}:50:00.000Z`,
    phongHoc: 'A2-305',
    lopHocPhan: { hocPhan: { ten: `Học phần số ${i + 1}` } },
  };
});

const RANGE = /thoi-khoa-bieu\/sv\/from\/(.+)\/to\/([^?]+)/;

/** Every day that is asked for is a full one. */
const giveLessons = (page: Page) =>
  page.route(RANGE, (route) => {
    const [, from = '', to = ''] = RANGE.exec(decodeURIComponent(route.request().url())) ?? [];
    const data = lessons.filter(({ thoiGianBatDau }) => from <= thoiGianBatDau && thoiGianBatDau <= to);
    return route.fulfill({ json: { data } });
  });

/** Opens the timetable from the tab bar, then its month, and scrolls through that. */
export async function calendar(browser: Browser): Promise<Row[]> {
  const first: number[] = [];
  const again: number[] = [];
  const opening: number[] = [];
  const scrolling: number[] = [];
  for (let round = 0; round < ROUNDS; round++) {
    await inApp(browser, async (page, user) => {
      await giveLessons(page);
      await user.enter('sv001');
      await page.waitForTimeout(2000);
      await slowDown(page);
      first.push(await timeToOpen(page));
      await page.keyboard.press('Escape');
      await page.waitForTimeout(1000);
      again.push(await timeToOpen(page));
      await page.waitForTimeout(1000);
      for (const label of ['Mở cả tháng', 'Tháng sau', 'Tháng trước'])
        opening.push(...(await framesAfter(page, label)));
      scrolling.push(...(await scroll(page)));
    });
  }
  const what = `timetable of ${A_DAY} lessons a day`;
  return [
    { what: `${what}: first opening`, value: `${median(first)} ms`, aim: 'at most 300 ms' },
    { what: `${what}: opened again`, value: `${median(again)} ms`, aim: 'at most 300 ms' },
    ...smoothness(`${what}, opening and turning months`, opening),
    ...smoothness(`${what}, scrolling`, scrolling),
  ];
}

/** From the tap on the tab bar to the frame with the first lesson. */
const timeToOpen = (page: Page) =>
  page.evaluate(async () => {
    // The home page below shows two of them.
    const lessons = () => document.body.textContent.split('Học phần số').length;
    const before = lessons();
    const start = performance.now();
    [...document.querySelectorAll<HTMLElement>('[aria-label="Lịch"]')].at(-1)?.click();
    while (lessons() === before) await new Promise(requestAnimationFrame);
    return Math.round(performance.now() - start);
  });

/** The time of each frame in the second after a tap. */
const framesAfter = (page: Page, label: string) =>
  page.evaluate(async (label) => {
    const frames: number[] = [];
    const start = performance.now();
    let before = start;
    [...document.querySelectorAll<HTMLElement>(`[aria-label="${label}"]`)].at(-1)?.click();
    while (before - start < 1000) {
      const now = await new Promise<number>(requestAnimationFrame);
      frames.push(now - before);
      before = now;
    }
    return frames;
  }, label);
