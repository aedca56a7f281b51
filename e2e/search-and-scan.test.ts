import { appTest } from './support/appTest';
import type { App } from './support/startApp';

const DOCUMENTS = '/tavlo/van-ban-huong-dan/page';
const LESSONS = '/qldt/diem-danh/user/qr';

appTest('the search finds functions and documents, and only the newest text counts', async (app) => {
  await app.signIn('sv001');
  await app.press('Tìm kiếm');
  await app.fill('Tìm kiếm', '   ');
  await app.missing('Không có dữ liệu');
  // The answer to the first letter comes last.
  await app.gateway.fault({ path: DOCUMENTS, isHeld: true, times: 1 });
  const late = app.page.waitForResponse((answer) => decodeURIComponent(answer.url()).includes('"đ"'));
  await app.fill('Tìm kiếm', 'đăng ký');
  // With the blank that keyboards add to a tapped suggestion.
  await app.fill('Tìm kiếm', 'LỊCH THI ');
  await app.see('Quy định về lịch thi và phòng thi');
  const asked = (await app.gateway.requests(DOCUMENTS)).map(({ query }) => decodeURIComponent(query));
  expect(asked.filter((query) => /"\$regex":"\+*"/.test(query))).toEqual([]);
  await app.gateway.release();
  await (await late).finished();
  await app.page.evaluate(() => new Promise((resolve) => requestIdleCallback(resolve)));
  await app.missing('Hướng dẫn đăng ký học phần');

  // The first press opens a result and puts the bar away; text and results stay.
  await app.press('Lịch thi');
  await app.missing('Quy định về lịch thi và phòng thi');
  await app.page.keyboard.press('Escape');
  await app.see('Quy định về lịch thi và phòng thi');

  // What is still searched for stands with the sign, and is replaced by what is typed next.
  await app.press('Tìm kiếm: LỊCH THI');
  await app.page.getByLabel('Tìm kiếm').and(app.page.locator(':focus')).waitFor();
  await app.page.keyboard.insertText('không có gì');
  await app.see('Không có dữ liệu');
  await app.press('Huỷ');
  await app.missing('Không có dữ liệu');

  // The back key works from the text field too.
  await app.press('Tìm kiếm');
  await app.fill('Tìm kiếm', 'lịch');
  await app.page.keyboard.press('Escape');
  await app.see('Chức năng');
});

async function scan({ page }: App, text: string) {
  const field = page.getByLabel('Nội dung mã QR');
  await field.fill(text);
  await field.press('Enter');
}

appTest('a code that can’t be read says so, and the next one takes a student’s attendance', async (app) => {
  await app.signIn('sv001');
  await app.press('Quét mã QR');
  await scan(app, 'x|y|CHECK_IN|{"maDiemDanh"');
  await app.see('Mã QR không hợp lệ');

  // A code stays before the camera, which first looks away for a while and then reads it only once. The screen stays
  // until there is an answer.
  await app.gateway.fault({ path: `${LESSONS}*`, isHeld: true });
  while (!(await app.gateway.requests(LESSONS)).length) await scan(app, 'x|y|TKB|INT1340/01 nhóm 2|123456');
  await app.gateway.release();
  await app.see('Điểm danh thành công');
  await app.missing('Quét mã QR');
  expect(await app.gateway.requests(LESSONS)).toHaveLength(1);
});

appTest('the library’s code lets a person in and out again', async (app) => {
  await app.signIn('sv001');
  for (const message of ['Check in thành công', 'Check out thành công']) {
    await app.press('Quét mã QR');
    await scan(app, 'TAVLO_THU_VIEN');
    await app.see(message);
    await app.missing('Quét mã QR');
  }
});

appTest('a late answer closes no other scanner than the one that read its code', async (app) => {
  await app.signIn('sv001');
  await app.press('Quét mã QR');
  await app.gateway.fault({ path: '*/ql-thu-vien/check-in', isHeld: true });
  await scan(app, 'TAVLO_THU_VIEN');
  await app.press('Quay lại');
  await app.missing('Quay lại');
  await app.press('Quét mã QR');
  await app.gateway.release();
  await app.see('Check in thành công');
  await app.page.waitForTimeout(1000);
  await scan(app, 'x|y|CHECK_IN|{"maDiemDanh"');
  await app.see('Mã QR không hợp lệ');
});

appTest('an event’s poster registers, and its check-in tells why it was refused', async (app) => {
  await app.signIn('sv001');
  await app.press('Quét mã QR');
  await scan(app, `x|y|THAM_GIA|${JSON.stringify({ maSuKien: '1001', suKien: { tenSuKien: 'Giải chạy sinh viên' } })}`);
  await app.see('Giải chạy sinh viên');
  await app.press('Đăng ký tham gia');
  await app.press('Đồng ý');
  await app.see('Đăng ký tham gia sự kiện thành công');
  await app.press('Đồng ý');
  await app.missing('Quét mã QR');
  await app.page.keyboard.press('Escape');

  await app.press('Quét mã QR');
  await scan(app, 'x|y|CHECK_IN|{"maDiemDanh":"1005"}');
  await app.see('Sự kiện đã kết thúc');
});
