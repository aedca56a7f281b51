/*
 * Follows a declaration of assets from its first entry to its sending. The steps build on one
 * another: the entry is found again by the address typed before, and after sending by its changed
 * one.
 */
import { appTest } from './support/appTest';

appTest(
  'an asset is added to the declaration, changed, and sent with it',
  async (app) => {
    const { page, press, fill, see } = app;
    await app.open('KEKHAITAISAN');
    await see('Chưa kê khai');
    await press('Chưa kê khai');
    await press('Thông tin mô tả về tài sản');
    await press(page.getByText('Thêm mới', { exact: true }).filter({ visible: true }).first());
    // Saving the empty form must be refused and leave it open, as the fields below are filled in
    // the same form.
    await press('Lưu');
    await see('Bắt buộc');
    await press('Loại');
    await press('Loại đất khác');
    await fill('Loại đất', 'Đất trồng cây');
    await fill('Địa chỉ', 'Huyện Nam Đàn');
    await fill('Diện tích (m2)', '42,5');
    await fill('Giá trị', '300000000');
    await fill('Giấy chứng nhận quyền sử dụng', 'BK 1');
    await press('Lưu');

    await press('Huyện Nam Đàn');
    await fill('Địa chỉ', 'Huyện Đô Lương');
    await press('Lưu');
    await see('Huyện Đô Lương');
    await see('42,5');
    await press('Chức năng khác');
    await press('Gửi ngay');
    await press('Đồng ý');
    // The declaration is opened anew under its next state, which shows that the change was sent
    // along.
    await press('Chưa duyệt');
    await press('Thông tin mô tả về tài sản');
    await see('Huyện Đô Lương');
  },
  { as: 'gv001' },
);
