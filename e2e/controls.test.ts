/*
 * Tries the shared drop-downs and code boxes on pages of the gallery, by pointer and by keyboard.
 * The gallery prints what a control reports as text, so the tests read results from the page.
 */
import type { Locator } from 'playwright-core';
import { appTest } from './support/appTest';
import { openGallery } from './support/openGallery';

appTest('a drop-down takes, counts and gives back choices', async (app) => {
  await openGallery(app, 'controls', 'Danh sách chọn');
  const option = (name: string) => app.page.getByRole('dialog').getByText(name, { exact: true });

  await app.press('Buổi');
  await app.press(option('Chiều'));
  // Each pair is a text with its position. Choosing the same entry again takes it back, which adds
  // another ["",-1].
  await app.see('["",-1] ["Chiều",2]');
  // A list for one choice closes by itself, and has to be gone before the field is pressed again.
  // The list for several stays open until Escape.
  await option('Sáng').waitFor({ state: 'hidden' });
  await app.press('Buổi');
  await app.press(option('Chiều'));
  await app.see('["",-1] ["Chiều",2] ["",-1]');

  await app.press('Các buổi');
  await app.press(option('Chiều'));
  // One press leads to a count of 2, so one choice was there from the start.
  await app.see('2 - Đã chọn');
  await app.press(option('Sáng'));
  await app.page.keyboard.press('Escape');
  await option('Sáng').waitFor({ state: 'hidden' });
  await app.see('Chiều');
});

appTest('a drop-down low on the screen opens upwards the first time', async (app) => {
  await openGallery(app, 'controls', 'Danh sách chọn');
  const field = app.page.getByLabel('Năm học ở cuối');
  await field.scrollIntoViewIfNeeded();
  const below = await field.boundingBox();
  await app.press(field);
  const first = app.page.getByRole('radio', { name: 'Năm học 2025 - 2026' });
  // A trial click does the checks before a click, such as that the element has stopped moving, but
  // doesn't press. The box is thus measured at rest.
  await first.click({ trial: true });
  const list = await first.boundingBox();
  // With the field at y = 700, the first year has to lie above 500.
  expect(list!.y).toBeLessThan(below!.y - 200);
});

appTest('a choice can be made with the keyboard, which then goes on from the field', async (app) => {
  await openGallery(app, 'kit', 'Ô nhập');
  const field = app.page.getByRole('combobox', { name: 'Học kỳ' });
  const second = app.page.getByRole('radio', { name: 'Học kỳ 2 năm học 2025' });
  const has = (thing: Locator) => thing.and(app.page.locator(':focus')).waitFor();
  await field.focus();
  await app.page.keyboard.press('Space');
  await has(app.page.getByRole('dialog'));
  await app.page.keyboard.press('Tab');
  await app.page.keyboard.press('Tab');
  await has(second);
  await app.page.keyboard.press('Space');
  // The focus must be back on the field, and the field must show the choice.
  await has(field.filter({ hasText: 'Học kỳ 2 năm học 2025' }));
});

appTest('code boxes take a pasted code', async (app) => {
  await openGallery(app, 'controls', 'Danh sách chọn');
  await app.see('Chưa đủ mã');
  await app.page.getByRole('textbox', { name: 'Mã xác nhận' }).focus();
  // The text comes in one piece, as from a paste, with blanks around it that must not take up
  // boxes.
  await app.page.keyboard.insertText(' 123456 ');
  await app.see('Đã đủ mã');
});
