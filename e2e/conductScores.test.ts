/*
 * Declares a prize with a picture as evidence, reads the declaration again, and then looks for its
 * points on the conduct sheet. The order matters: the declaration still waits to be dealt with
 * until the gateway's time moves on.
 */
import { appTest } from './support/appTest';

appTest(
  'declared evidence can be read, and earns points on the conduct sheet once it is approved',
  async (app) => {
    const { page, press, fill, see } = app;
    await app.open('DIEMRENLUYEN');
    await press('Khai báo minh chứng');
    await press('Giải thưởng học thuật, nghiên cứu khoa học');
    await press('Thêm mới');
    await press('Cấp của giải thưởng');
    await press('Cấp quốc gia');
    await fill('Tên cuộc thi hoặc đề tài', 'Olympic Tin học sinh viên');
    await press('Vai trò');
    await press('Cá nhân');
    const [chooser] = await Promise.all([page.waitForEvent('filechooser'), press('Giấy chứng nhận Thêm mới')]);
    await chooser.setFiles({ name: 'giai.png', mimeType: 'image/png', buffer: Buffer.from('picture') });
    await see('giai.png');
    await press('Khai báo');

    await see('Chờ xử lý');
    await press('1. Nguyễn Văn An (SV001)');
    await see('Cấp quốc gia');

    // Approval comes with the passing of time at the gateway. The sheet then shows 24, of which 24
    // − 16 = 8 are new.
    await app.gateway.passTime(1);
    await app.open('DANHSACHPHIEUDIEM');
    await press('Chấm điểm ngay');
    // With the 16 that were saved earlier.
    await see('Tổng: 24');
  },
  { as: 'sv001' },
);
