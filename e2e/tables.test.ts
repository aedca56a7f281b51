import type { Page } from 'playwright-core';

import { appTest } from './support/appTest';
import { openGallery } from './support/openGallery';

appTest('a swipe turns the tabs and never leaves the page, and pages stay as they were left', async (app) => {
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

  const seen: (string | null)[] = [];
  // The last one leads nowhere. A browser would take it for the way back.
  for (let i = 0; i < 3; i++) {
    await swipeRight(page);
    seen.push(await page.getByRole('tab', { selected: true }).last().textContent());
  }
  expect(seen).toEqual(['Thống kê', 'Sinh viên', 'Sinh viên']);
  await app.see('B22DCCN499');
  await app.missing('B22DCCN001');
});

/** With a finger, through the middle of the window. */
async function swipeRight(page: Page) {
  const session = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', x?: number) =>
    session.send('Input.dispatchTouchEvent', { type, touchPoints: x === undefined ? [] : [{ x, y: 600 }] });
  await touch('touchStart', 60);
  for (let x = 85; x <= 310; x += 25) await touch('touchMove', x);
  await touch('touchEnd');
  await page.waitForTimeout(700);
}
