/*
 * Checks the personal pages: changing a photo, being refused while no period is open, and
 * switching between two portals. Expected birthdays and classes are worked out from the gateway's
 * data. Each test signs in afresh and sets its faults before the request they concern.
 */
import { groupCode } from '../gateway/data/groups';
import { birthday, known, type Study } from '../gateway/data/people';
import type { App } from './support/startApp';
import { appTest } from './support/appTest';

/**
 * Only for people who study: the cast doesn't check it.
 */
const classOf = (username: string) => groupCode((known(username).study as Study).group);

const pixel = 'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==';
const photo = { name: 'chan-dung.png', mimeType: 'image/png', buffer: Buffer.from(pixel, 'base64') };

/** The address of the photo that the topmost screen shows of the person. */
const shownPhoto = ({ page }: App) =>
  page.getByLabel('Ảnh đại diện', { exact: true }).filter({ visible: true }).locator('img').last().getAttribute('src');

async function changePhoto(app: App) {
  await app.press('Chỉnh sửa: Ảnh đại diện');
  // The wait for the chooser has to begin before the press that opens it.
  const [chooser] = await Promise.all([app.page.waitForEvent('filechooser'), app.press('Lấy từ thư viện ảnh')]);
  await chooser.setFiles(photo);
}

appTest('a student’s new photo shows wherever they are shown; a failed upload changes nothing', async (app) => {
  await app.signIn('sv001');
  await app.press('Cá nhân');
  await app.press('Thông tin cá nhân');
  // A birthday such as 2004-05-17 is looked for as 17/05/2004.
  await app.see(birthday(known('sv001')).split('-').reverse().join('/'));

  const before = await shownPhoto(app);
  // Holds for one request, so the first upload fails and the second, further down, gets through.
  await app.gateway.fault({ path: '/tavlo/file', status: 500, times: 1 });
  await changePhoto(app);
  await app.see('Thay ảnh đại diện thất bại!');
  // The photo is uploaded first and the record written afterwards; after a failed upload no PUT
  // may have gone out.
  expect(await app.gateway.requests('/qldt/sinh-vien/me')).not.toContainEqual(
    expect.objectContaining({ method: 'PUT' }),
  );
  expect(await shownPhoto(app)).toBe(before);

  await changePhoto(app);
  await app.see('Thay ảnh đại diện thành công!');
  const newPhoto = app.page.locator('img[src*="/files/"]').filter({ visible: true }).first();
  await newPhoto.waitFor();
  await app.press('Quay lại');
  await app.see(`Lớp: ${classOf('sv001')}`);
  // The locator is looked up anew, so this finds the photo on the screen beneath, not the one just
  // left.
  await newPhoto.waitFor();
});

appTest('photos stay as they are while no period for changes is open', async (app) => {
  // The period is switched on but ended in February 2020, so it is the dates alone that have to
  // keep changes out.
  const past = { kichHoat: true, thoiGianBatDau: '2020-01-01T00:00:00Z', thoiGianKetThuc: '2020-02-01T00:00:00Z' };
  await app.gateway.fault({ path: '/qldt/dot-cap-nhat-ho-so/many', body: { data: [past] } });
  await app.signIn('sv001');
  await app.press('Cá nhân');
  await app.press('Thông tin cá nhân');
  await app.press('Chỉnh sửa: Ảnh nhận diện khuôn mặt');
  await app.see('Chưa đến thời gian cập nhật!');
});

appTest('who has two portals changes from one to the other, and each shows its own record', async (app) => {
  await app.signIn('cb001');
  await app.press('Cổng cán bộ');
  await app.press('Cá nhân');
  await app.see('Chức vụ: Chuyên viên');
  await app.see('Hồ sơ nhân sự');

  await app.press('Đổi vai trò');
  await app.press('Cổng học viên');
  await app.press('Cá nhân');
  await app.see('Thông tin cá nhân');
  await app.see(`Lớp: ${classOf('cb001')}`);
  // The personnel record belongs to the staff portal, and must not linger after the change of
  // role.
  await app.missing('Hồ sơ nhân sự');
});
