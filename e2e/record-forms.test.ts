/*
 * Both tests use the book form of the gallery. The first adds a member while one request fails,
 * then picks that member as an author of a chapter; the second overfills a text field.
 */
import { fullName, known } from '../gateway/data/people';
import { appTest } from './support/appTest';
import { openGallery } from './support/openGallery';

const member = fullName(known('gv101'));

appTest('a member is added once the gateway knows them, and can then write a chapter', async (app) => {
  const { page, press, fill, see } = app;
  await app.signIn('gv001');
  await see('Trang chủ');
  await openGallery(app, 'recordForm', 'Sách');
  await press('Sách');
  const add = page.getByText('Thêm mới', { exact: true }).filter({ visible: true });

  await press(add.first());
  await press('Họ và tên Chọn giảng viên');
  // The name is typed in small letters but found as it is written, so case must not matter.
  await fill('Nhập họ và tên', member.toLowerCase());
  await page.keyboard.press('Enter');
  await press(member);
  await fill('Đơn vị công tác', 'Khoa Công nghệ thông tin');
  await press('Vai trò');
  await press('Người phản biện');
  await app.gateway.fault({ path: '/qlkh/quan-ly-khcn/ly-lich', status: 500, times: 1 });
  await press('Lưu');
  await see('Đã có lỗi xảy ra');
  // The chosen role is still there after the failure, so a second press is enough to save.
  await see('Người phản biện');
  await press('Lưu');
  await see('Các chương sách');

  await press(add.nth(1));
  await press('Danh sách tác giả');
  await press(`${member} (Người phản biện)`);
});

appTest('a full text field takes no more of a word that a keyboard composes', async (app) => {
  await openGallery(app, 'recordForm', 'Sách');
  // 11 characters 24 times make 264, which is 9 over the limit of 255. What stays ends with "Gi"
  // of the last repeat.
  const text = 'Giảng viên '.repeat(24);
  await app.fill('Ghi chú', text);
  await app.see('Đã đủ 255 ký tự, không nhận thêm');
  expect(await app.page.getByLabel('Ghi chú').inputValue()).toBe(text.slice(0, 255));
});
