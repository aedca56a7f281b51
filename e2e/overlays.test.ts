/*
 * Tests what lies above a screen, and the sliders, on the gallery's page for overlays. Gestures go
 * through `drag`, which works with real positions in the window, and `fillsTheWidth` tells when
 * the picture has come to rest. What is gone again soon is either noted from the start or held by
 * a stopped clock.
 */
import type { Locator } from 'playwright-core';
import { appTest } from './support/appTest';
import { phone } from './support/browser';
import { noteNotices } from './support/notices';
import { openGallery } from './support/openGallery';

/** From the middle of what is dragged. */
async function drag(thing: Locator, right: number, down: number) {
  // The mouse works with positions in the window, so the thing must be in it before it is
  // measured.
  await thing.scrollIntoViewIfNeeded();
  const { x, y, width, height } = (await thing.boundingBox())!;
  const { mouse } = thing.page();
  const [startX, startY] = [x + width / 2, y + height / 2];
  await mouse.move(startX, startY);
  await mouse.down();
  // Ten moves on the way, so that the gesture is seen as a drag and not as one leap.
  await mouse.move(startX + right, startY + down, { steps: 10 });
  await mouse.up();
}

appTest('banners come one after the other', async (app) => {
  await openGallery(app, 'overlays', 'Thông báo lần lượt');
  // Begins before the press, because a banner may have gone by the time the next one is looked
  // for.
  const shown = await noteNotices(app.page);
  await app.press('Bốn thông báo');
  // `shown` is a handle to a list inside the page, so the condition sees it grow until the fourth
  // text is there.
  await app.page.waitForFunction((texts) => texts.length > 3, shown);
  const third = expect.stringMatching(/^Sắp hết hạn/);
  expect(await shown.jsonValue()).toEqual(['Đã lưu hồ sơ', 'Không gửi được đơn', third, 'Có tài liệu mới']);
  await app.missing('Có tài liệu mới');
});

appTest('a dialog can be answered while everything else has to wait', async (app) => {
  const { clock } = app.page;
  await openGallery(app, 'overlays', 'Thông báo lần lượt');
  // All of it stays until the clock goes on. It can only be stopped at a time to come.
  await clock.install({ time: 0 });
  await clock.pauseAt(60_000);
  await app.press('Lớp chờ và thông báo');
  // Lets three seconds of timers run and then stands still, so that both layers stay up while the
  // dialog is answered.
  await clock.runFor(3000);
  await app.see('Trên lớp chờ');
  await app.see('Trên cả lớp chờ');
  await app.press('Đồng ý');
  await clock.resume();
  await app.missing('Trên cả lớp chờ');
});

appTest('a picture flies back after a drag up or down, and after the back key', async (app) => {
  await openGallery(app, 'overlays', 'Thông báo lần lượt');
  const thumbnail = app.page.getByLabel('Xem chi tiết').first();
  const picture = app.page.getByRole('dialog').locator('img');
  const open = async () => {
    await app.press(thumbnail);
    await fillsTheWidth(picture);
  };

  await open();
  // Mostly sideways, so the picture has to return to its place; the drag further down goes mostly
  // upwards and closes it.
  await drag(picture, 200, 20);
  await fillsTheWidth(picture);
  await drag(picture, 20, -100);
  await picture.waitFor({ state: 'detached' });

  await open();
  await app.page.keyboard.press('Escape');
  await picture.waitFor({ state: 'detached' });
  // A trial click checks everything but doesn't click: it gets through only if nothing covers the
  // thumbnail any more.
  await thumbnail.click({ trial: true });
});

async function fillsTheWidth(picture: Locator) {
  const box = await picture.boundingBox();
  // Measures again until the picture starts at 0 and is as wide as the phone. There is no limit
  // here but that of the test.
  if (box?.x !== 0 || box.width !== phone.width) await fillsTheWidth(picture);
}

appTest('a slider keeps to its bounds', async (app) => {
  await openGallery(app, 'overlays', 'Thông báo lần lượt');
  const [score, low, high] = await app.page.getByRole('slider').all();
  await app.see('7.5; 20 - 60');
  await drag(score!, 500, 0);
  await app.see('10; 20 - 60');
  await drag(low!, -500, 0);
  await app.see('10; 0 - 60');
  // Pulled past the other handle, which stands at 60, the low one goes on to 100, and the range is
  // shown in order with a note that it is reversed. The next drag proves it: with both at 100 it
  // reads 100 - 100.
  await drag(low!, 500, 0);
  await app.see('10; 60 - 100 (ngược)');
  await drag(high!, 500, 0);
  await app.see('10; 100 - 100');
});
