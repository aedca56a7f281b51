/*
 * Edits a lecturer's personnel record, hands it in and sees it approved, and in a second test
 * downloads it. `choose` and `call` wrap the file chooser and the menu of further functions. The
 * first test is one long chain: changes collect over several tabs, the bodies sent to the gateway
 * are compared, and the page is read before and after approval.
 */
import type { App } from './support/startApp';
import { appTest } from './support/appTest';

const pixel = 'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==';
const photo = { name: 'chan-dung.png', mimeType: 'image/png', buffer: Buffer.from(pixel, 'base64') };
const signed = { name: 'ban-da-ky.pdf', mimeType: 'application/pdf', buffer: Buffer.from('%PDF-1.4') };

async function choose({ page, press }: App, text: string, file: typeof photo) {
  const [chooser] = await Promise.all([page.waitForEvent('filechooser'), press(text)]);
  await chooser.setFiles(file);
}

async function call({ page, press }: App, title: string) {
  // The entries exist only while the menu is open. Role and exact name keep other texts that
  // contain the title from being pressed.
  await press('Chức năng khác');
  await press(page.getByRole('menuitem', { name: title, exact: true }));
}

appTest(
  'a record is edited over three tabs with a new portrait in the middle, and handed in: nothing else changes, and it holds once it is approved',
  async (app) => {
    const { press, fill, see, gateway } = app;
    // The bodies in the order in which they were sent, each time read afresh from the gateway's
    // log.
    const sent = async () => (await gateway.requests('/update-ban-chinh-sua/')).map(({ body }) => body as object);
    await app.open('HOSONHANSU');
    await see('Trạng thái hồ sơ: Chưa gửi');
    await call(app, 'Chỉnh sửa');

    // Typed before the portrait is saved, but not handed in yet: the number has to outlast that
    // save and turn up in the later body.
    await fill('Số điện thoại', '0988 000 111');
    await choose(app, 'Đổi ảnh chân dung', photo);
    await see('Cập nhật thành công');
    await press('Thông tin cơ bản');
    await press('Tình trạng hôn nhân');
    await press('Ly hôn');
    await press('Tuyển dụng, quá trình công tác');
    await press('Đơn vị tuyển dụng');
    await press('Khoa Khoa học cơ bản (CB)');
    await press('Quan hệ gia đình');
    await press('Nguyễn Gia Bảo');
    await fill('Họ và tên', 'Nguyễn Gia Bách');
    await press('Cập nhật');
    await see('Nguyễn Gia Bách');
    await call(app, 'Gửi ngay');
    await press('Đồng ý');

    await see('Gửi bản chỉnh sửa');
    // The first body comes from saving the portrait, the second from handing in.
    const [withPortrait, whole] = await sent();
    expect(withPortrait).toMatchObject({ urlAnhDaiDien: expect.stringContaining('/files/'), tenGoiKhac: null });
    // Spreading the first body makes every field count: one that changed without being listed here
    // fails the test. Choosing another recruiting unit leaves `donViViTriTuyenDungId` null. The
    // renamed relative doesn't appear, so that change doesn't travel in this body.
    expect(whole).toEqual({
      ...withPortrait,
      updatedAt: expect.any(String),
      sdtCaNhan: '0988 000 111',
      tinhTrangHonNhanId: 'tinh-trang-hon-nhan-3',
      donViTuyenDungId: 'don-vi-CB',
      donViViTriTuyenDungId: null,
    });

    await choose(app, 'Chọn file minh chứng Thêm mới', signed);
    await see(signed.name);
    await press('Gửi');
    await see('Khoá chỉnh sửa thành công!');
    await press('Đồng ý');
    await press('Quay lại');
    await see('Trạng thái hồ sơ: Chờ duyệt');
    await see('0988 000 111');
    await press('Quan hệ gia đình');
    // While approval is pending, the family list still shows the old name, though the phone number
    // is already the new one.
    await see('Nguyễn Gia Bảo');

    // The gateway approves the edit as time passes. The screen is then left and opened again, so
    // that it reads the record anew.
    await gateway.passTime(1);
    await press('Quay lại');
    await app.open('HOSONHANSU');
    await press('Quan hệ gia đình');
    await see('Nguyễn Gia Bách');
  },
  { as: 'gv001' },
);

appTest(
  'the record is taken home as a document',
  async (app) => {
    await app.open('HOSONHANSU');
    await app.see('Trạng thái hồ sơ: Chưa gửi');
    // Listening starts before the menu is used, or a quick download could be missed.
    const [download] = await Promise.all([app.page.waitForEvent('download'), call(app, 'Tải xuống hồ sơ')]);
    // The name ends in digits, as in `ho so nhan su_123.docx`, so only its pattern can be checked.
    expect(download.suggestedFilename()).toMatch(/^ho so nhan su_\d+\.docx$/);
    await app.see('Lưu file thành công!');
  },
  { as: 'gv001' },
);
