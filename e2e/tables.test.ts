/*
 * Checks that tabbed pages keep what was entered, here a search and a note, through presses and
 * swipes. `swipeTo` sends touch events over the browser's debugging protocol and returns once the
 * tab is selected and its page has stopped moving.
 */
import type { Page } from 'playwright-core';

import { appTest } from './support/appTest';
import { openGallery } from './support/openGallery';

appTest('a swipe turns the tabs, and pages stay as they were left', async (app) => {
  const { page } = app;
  await openGallery(app, 'tables', 'Lớp tín chỉ');
  await app.fill('Tìm sinh viên', '499');
  await app.see('B22DCCN499');

  await app.press('Đợt thanh toán');
  await app.press('Lần 2');
  await app.fill('Ghi chú', 'nộp sau');
  await app.press('Lần 2');
  await app.press('Lần 2');
  expect(await page.getByLabel('Ghi chú').inputValue()).toBe('nộp sau');

  await swipeTo(page, 'Thống kê');
  await swipeTo(page, 'Sinh viên');
  await app.see('B22DCCN499');
  await app.missing('B22DCCN001');
});

/** Swipes to the right with a finger, through the middle of the window, and waits until that tab's page is at rest. */
async function swipeTo(page: Page, tab: string) {
  // Climbs from the element under the finger to the row that snaps sideways. The handle is kept
  // for the wait at the end.
  const row = await page.evaluateHandle(() => {
    let element = document.elementFromPoint(187, 600)!;
    while (getComputedStyle(element).scrollSnapType !== 'x mandatory') element = element.parentElement!;
    return element;
  });
  const session = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', x?: number) =>
    session.send('Input.dispatchTouchEvent', { type, touchPoints: x === undefined ? [] : [{ x, y: 600 }] });
  await touch('touchStart', 60);
  // Ten moves of 25 pixels, from 60 to 310: the finger goes right, which brings in the page on the
  // left.
  for (let x = 85; x <= 310; x += 25) await touch('touchMove', x);
  await touch('touchEnd');
  await page.getByRole('tab', { selected: true, name: tab }).last().waitFor();
  // With pages 390 wide, a scroll position of 780 is at rest and one of 500 is still between two
  // pages.
  await page.waitForFunction(({ scrollLeft, clientWidth }) => scrollLeft % clientWidth === 0, row);
}
