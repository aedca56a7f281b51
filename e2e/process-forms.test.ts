/*
 * Fills in one form of the gallery: first it is sent empty, then a row with a file is added while
 * the file store fails once.
 */
import { appTest } from './support/appTest';
import { openGallery } from './support/openGallery';

const pdf = { name: 'diem.pdf', mimeType: 'application/pdf', buffer: Buffer.from('%PDF-1.4') };

appTest('a form shows the first answer that is missing, and a row stays open until its file is stored', async (app) => {
  const { page, press, fill, see } = app;
  await app.signIn('sv001');
  await see('Trang chủ');
  await openGallery(app, 'processForm', 'Số điện thoại liên hệ');
  await press('Khai báo');
  // Waits out the scrolling until the missing field's top lies between 100 and 300 pixels.
  await page.waitForFunction(() => {
    const { top } = document.querySelector('[aria-label="Số điện thoại liên hệ"]')!.getBoundingClientRect();
    return top > 100 && top < 300;
  });

  // The locator is looked up anew at each use. With the row open, the first match picks the file
  // and the last one stores the row.
  const add = page.getByLabel('Thêm mới').filter({ visible: true });
  await press(add.first());
  await fill('Tên học phần', 'Giải tích 2');
  await fill('Số tín chỉ', '4');
  await press('Không');
  await press('Giảng viên phụ trách Chọn giảng viên');
  await fill('Nhập họ và tên', 'hương');
  await page.keyboard.press('Enter');
  await press('Trần Thị Hương');
  const [chooser] = await Promise.all([page.waitForEvent('filechooser'), press(add.first())]);
  await chooser.setFiles(pdf);
  await see('diem.pdf');

  await app.gateway.fault({ path: '/tavlo/file', status: 500, times: 1 });
  // The upload fails here, so the row and its file must stay for the second press.
  await press(add.last());
  await see('Đã có lỗi xảy ra');
  await see('diem.pdf');
  await press(add.last());
  await see('Giải tích 2');
  await see('Khai báo');
});
